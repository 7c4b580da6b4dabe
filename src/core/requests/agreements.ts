import { requestData } from './requestData'

/** Agreements that the advisor still has to sign. An outdated signature alone needs no new one. */
export type NeedSignAgree = {
  isNeedSignJujianAgree?: boolean
  isNeedSignTeamMngAgree?: boolean
  hasSignOldJujianAgree?: boolean
}

type Params = Record<string, string | undefined>

const ask = <Data>(operation: string, params?: Params) =>
  requestData<Data>(`/wd/WdSignAgreeController/${operation}`, params)

export async function requestIsNeedSignAgreeMap(): Promise<NeedSignAgree> {
  return (await ask<NeedSignAgree>('getNeedSignAgreeMap')) ?? {}
}

export function isSigningNeeded({ isNeedSignJujianAgree, isNeedSignTeamMngAgree }: NeedSignAgree): boolean {
  return Boolean(isNeedSignJujianAgree || isNeedSignTeamMngAgree)
}

const requestTemplate = async (operation: string) => (await ask<string>(operation)) ?? ''

export const requestJujianAgreeTemplate = () => requestTemplate('getJujianAgreeTemplate')
export const requestTeamMngAgreeTemplate = () => requestTemplate('getTeamMngAgreeTemplate')
export const requestElectronicAgreeTemplate = () => requestTemplate('getElectronicAgreeTemplate')
export const requestNumAgreeTemplate = () => requestTemplate('getNumAgreeTemplate')

/** The address of the page on which the advisor shows their face. */
export const requestFaceAuth = () => ask<{ authUrl?: string }>('faceAuth')
/** Success means that the signing is recorded. */
export const requestFaceAuthSigned = (params: { userId: string }) => ask('faceAuthSigned', params)

export const requestSendSignMobileCode = () => ask('sendSignMobileCode')
export const requestSendSignMobileVoice = () => ask('sendSignMobileVoice')
export const requestDoSignAgree = (params: Params) => ask('doSignAgree', params)
