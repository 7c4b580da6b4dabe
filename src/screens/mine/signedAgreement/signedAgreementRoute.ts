import { type Navigation, pushToScreen } from '@/core/navigation'

export const SIGNED_AGREEMENT = 'SignedAgreement'

export function pushToSignedAgreementScreen(navigation: Navigation) {
  pushToScreen(navigation, SIGNED_AGREEMENT)
}
