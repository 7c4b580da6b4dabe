import { ovlRequestCommon } from '../http/client'

/** What the advisor still has to sign. An outdated earlier signature alone asks for nothing. */
export type NeedSignAgree = {
  isNeedSignJujianAgree?: boolean
  isNeedSignTeamMngAgree?: boolean
  hasSignOldJujianAgree?: boolean
}

type Params = Record<string, string | undefined>

async function requestData<Data>(operation: string, params?: Params): Promise<Data | null> {
  const path = `/wd/WdSignAgreeController/${operation}`
  return (await ovlRequestCommon<{ data?: Data | null }>({ path, params })).data ?? null
}

export async function requestIsNeedSignAgreeMap(): Promise<NeedSignAgree> {
  return (await requestData<NeedSignAgree>('getNeedSignAgreeMap')) ?? {}
}

export function isSigningNeeded({ isNeedSignJujianAgree, isNeedSignTeamMngAgree }: NeedSignAgree): boolean {
  return Boolean(isNeedSignJujianAgree || isNeedSignTeamMngAgree)
}

const requestTemplate = async (operation: string) => (await requestData<string>(operation)) ?? ''

export const requestJujianAgreeTemplate = () => requestTemplate('getJujianAgreeTemplate')
export const requestTeamMngAgreeTemplate = () => requestTemplate('getTeamMngAgreeTemplate')
export const requestElectronicAgreeTemplate = () => requestTemplate('getElectronicAgreeTemplate')
export const requestNumAgreeTemplate = () => requestTemplate('getNumAgreeTemplate')

/** The address of the page on which the advisor shows their face. */
export const requestFaceAuth = () => requestData<{ authUrl?: string }>('faceAuth')
/** Success means that the signing is recorded. */
export const requestFaceAuthSigned = (params: { userId: string }) => requestData('faceAuthSigned', params)

export const requestSendSignMobileCode = () => requestData('sendSignMobileCode')
export const requestSendSignMobileVoice = () => requestData('sendSignMobileVoice')
export const requestDoSignAgree = (params: Params) => requestData('doSignAgree', params)
