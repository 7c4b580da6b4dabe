import { lateCode } from '@/components/LateView'

/**
 * Everybody who shows the set-up loads it here. A browser then has it in a script of its own; imported outright by a
 * screen, it would lie among what screens share, which is not there yet when the sign-in offers the gesture lock.
 */
export const gestureSetupCode = lateCode(async () => (await import('./GestureSetupView')).GestureSetupView)
