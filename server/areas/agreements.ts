import { type Area, ok } from '../area'

/** An example to start from: what the signed-in advisor still has to sign. */
export const area: Area = {
  rest: {
    '/wd/WdSignAgreeController/getNeedSignAgreeMap': ({ advisor: { toSign } }) =>
      ok({
        isNeedSignJujianAgree: toSign.intermediary,
        isNeedSignTeamMngAgree: toSign.studio,
        hasSignOldJujianAgree: toSign.signedOldVersion,
      }),
  },
}
