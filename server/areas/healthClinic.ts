import { type Area, ok } from '../area'

const clinic = (page: string) => `https://clinic.example/${page}`

/** The partner that examines what friends hold and how they are insured; its pages are played below "/sites". */
export const area: Area = {
  rest: {
    '/vq/healthClinic/getServerAuth': () => ok({ hasNeritaAuth: true, hasNeritaQuota: true, hasUQAuth: true }),
    '/vq/healthClinic/getNeritaPositionDiagnosisUrl': ({ params }) =>
      ok({ positionDiagnosisUrl: clinic(`holdings?promoCode=${params.promoCode ?? ''}`) }),
    '/vq/healthClinic/getNeritaFundSearchUrl': () => ok({ fundSearchUrl: clinic('funds') }),
    '/vq/healthClinic/getPublicAnalysisIndex': ({ params }) =>
      ok({ publicAnalysisUrl: clinic(`funds?code=${params.productCode ?? ''}`) }),
    '/vq/healthClinic/getUQJumpUrl': ({ params }) =>
      ok({ pageUrl: clinic(`policy?promoCode=${params.promoCode ?? ''}`) }),
  },
}
