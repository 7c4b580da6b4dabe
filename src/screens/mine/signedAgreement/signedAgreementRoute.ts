/*
 * Keeps the route name and its push function apart from the screen, so that callers needn't import
 * the screen itself.
 */
import { pushTo } from '@/core/navigation'

export const SIGNED_AGREEMENT = 'SignedAgreement'
export const pushToSignedAgreementScreen = pushTo(SIGNED_AGREEMENT)
