/*
 * Answers the steps by which an advisor signs agreements: asking what is open, reading the texts,
 * and signing after a face check or with a code. Both ways of signing end in `signAgreements`,
 * which gets just the advisor, so a request doesn't choose a single agreement. The texts are made
 * for the advisor's name where they need it.
 */
import { type Area, ok, refuse } from '../area'
import {
  certificateServiceAgreement,
  intermediaryAgreement,
  signatureServiceAgreement,
  studioAgreement,
} from '../data/agreementTexts'
import { isRightCode, sendCode } from '../data/codes'
import { signAgreements } from '../data/signedAgreements'
import { webPage } from '../data/webPage'

/** The agreements that the signed-in advisor still has to sign. */
export const area: Area = {
  rest: {
    '/wd/WdSignAgreeController/getNeedSignAgreeMap': ({ advisor: { toSign } }) =>
      ok({
        isNeedSignJujianAgree: toSign.intermediary,
        isNeedSignTeamMngAgree: toSign.studio,
        hasSignOldJujianAgree: toSign.signedOldVersion,
      }),
    '/wd/WdSignAgreeController/getJujianAgreeTemplate': ({ advisor }) => ok(intermediaryAgreement(advisor.name)),
    '/wd/WdSignAgreeController/getTeamMngAgreeTemplate': ({ advisor }) => ok(studioAgreement(advisor.name)),
    '/wd/WdSignAgreeController/getElectronicAgreeTemplate': () => ok(signatureServiceAgreement()),
    '/wd/WdSignAgreeController/getNumAgreeTemplate': () => ok(certificateServiceAgreement()),
    '/wd/WdSignAgreeController/faceAuth': ({ advisor }) =>
      ok({ authUrl: webPage('/faceAuth', { userId: advisor.id }) }),
    '/wd/WdSignAgreeController/faceAuthSigned': ({ advisor, params }) => {
      // faceAuth puts the advisor's id into the address of the check as `userId`. The same id has
      // to come back here; a different or missing one is refused before anything is signed.
      if (params.userId !== advisor.id) refuse('认证人与签约人不一致')
      signAgreements(advisor)
      return ok()
    },

    /** Signing with a code instead of a face check. */
    '/wd/WdSignAgreeController/sendSignMobileCode': ({ advisor }) => {
      sendCode(advisor.phone, '签约')
      return ok()
    },
    '/wd/WdSignAgreeController/sendSignMobileVoice': ({ advisor }) => {
      sendCode(advisor.phone, '签约', '语音电话')
      return ok()
    },
    '/wd/WdSignAgreeController/doSignAgree': ({ advisor, params }) => {
      // Serves codes from the message and from the voice call alike, as both are sent to this
      // phone for the same purpose.
      if (!isRightCode(advisor.phone, params.phoneCode)) refuse('短信验证码不正确')
      signAgreements(advisor)
      return ok()
    },
  },
}
