import { requestData } from './requestData'

/** The partner's page that diagnoses what the advisor's friends hold. */
export function queryVqHealthClinicDiagnosisUrl(promoCode: string) {
  return requestData<{ positionDiagnosisUrl?: string }>('/vq/healthClinic/getNeritaPositionDiagnosisUrl', { promoCode })
}
