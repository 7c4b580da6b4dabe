import { pushTo } from '@/core/navigation'

export type SignedResultParams = {
  /** Whom the face belongs to, as the page for it has said. */
  userId?: string
  /** Takes the screen below back to its first step. */
  onReSignedCallBack?: () => void
  onSignSuccessCallBack?: () => void
}

export const pushSignedResultScreen = pushTo<SignedResultParams>('SignedResult')
