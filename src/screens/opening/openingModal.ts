import { createSharedState } from '@/core/sharedState'

const isShown = createSharedState(false)

/** The app's one opening modal: drawn above the navigator, raised by the splash screen below it. */
export const RefRootVideoModal = {
  show: () => isShown.set(true),
  dismiss: () => isShown.set(false),
  isShowing: isShown.get,
  useIsShowing: isShown.useValue,
}
