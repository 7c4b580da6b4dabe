import { requestData } from './requestData'

type Profile = {
  userName: string
  /** "0" female, "1" male. */
  sex: string
  /** "0" education, "1" security, "2" pension, "3" freedom: not the numbers that the app gives the kinds. */
  type: '0' | '1' | '2' | '3'
}

/** A plan of the given kind, made for somebody of whom nothing else is known. */
export const requestConfigAssetsProgramme = <PlanDetail>(params: Profile) =>
  requestData<PlanDetail>('/vq/autoGenerateProgramme', params)
