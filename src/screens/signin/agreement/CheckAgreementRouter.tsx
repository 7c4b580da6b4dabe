/*
 * Shows the agreements to be signed in one web page, whose button reaches the app as a message.
 * Messages that isSignMessage does not accept are ignored. One text is enough; without either,
 * nothing is drawn.
 */
import type { NeedSignAgree } from '@/core/requests/agreements'
import { AgreementText } from './AgreementText'
import { BRIDGE_INJECT_JS, checkPageBody, isSignMessage } from './agreementHtml'

type Props = {
  needSignAgree: NeedSignAgree
  jujianAgreeHtml: string
  teamMngAgreeHtml: string
  /** The advisor has pressed the button under the texts. */
  onAgreenPress: () => void
}

export function CheckAgreementRouter({ needSignAgree, onAgreenPress, ...texts }: Props) {
  if (!texts.jujianAgreeHtml && !texts.teamMngAgreeHtml) return null
  return (
    <AgreementText
      body={checkPageBody(needSignAgree, texts)}
      scriptAfterLoad={BRIDGE_INJECT_JS}
      onMessage={({ data }) => isSignMessage(data) && onAgreenPress()}
    />
  )
}
