import { pushTo } from '@/core/navigation'

export type SignedResultParams = {
  /** The user id that the page for face recognition has found. */
  userId?: string
  /** Resets the screen below to its first step. */
  onReSignedCallBack?: () => void
  onSignSuccessCallBack?: () => void
}

export const pushSignedResultScreen = pushTo<SignedResultParams>('SignedResult')
