import { type Navigation, pushToScreen } from '@/core/navigation'

export type SignedResultParams = {
  /** Whom the face belongs to, as the page for it has said. */
  userId?: string
  /** Takes the screen below back to its first step. */
  onReSignedCallBack?: () => void
  onSignSuccessCallBack?: () => void
}

export function pushSignedResultScreen(navigation: Navigation, params: SignedResultParams) {
  pushToScreen(navigation, 'SignedResult', params)
}
