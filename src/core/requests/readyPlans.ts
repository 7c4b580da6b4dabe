import { requestRecord } from './requestData'

type Profile = {
  userName: string
  /** "0" female, "1" male. */
  sex: string
  /** "0" education, "1" security, "2" pension, "3" freedom: not the numbers that the app gives the kinds. */
  type: '0' | '1' | '2' | '3'
}

/**
 * A plan of the given kind, made for somebody of whom nothing else is known. The reader of that kind's own requests
 * reads it, such as `toSecurityPlan`.
 */
export const requestConfigAssetsProgramme = (params: Profile) =>
  requestRecord<object>('/vq/autoGenerateProgramme', params)
