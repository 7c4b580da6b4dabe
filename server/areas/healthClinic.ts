/*
 * Hands out links to a partner's pages and reports all its access rights as granted.
 */
import { type Area, ok } from '../area'

/**
 * Expects the page with its query already attached. The callers replace a missing code with
 * nothing, so the link keeps its parameter name and still opens without one.
 */
const clinic = (page: string) => `https://clinic.example/${page}`

/** A partner that examines friends' holdings and insurance. Its pages are below "/sites". */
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
