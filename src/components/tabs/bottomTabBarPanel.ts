/** Opens and closes the planning panel of the main tabs. The functions exist only while the panel does. */
export const CustomBottomTabBarContainerHelper: {
  show?: () => void
  dismiss?: () => void
  isShowed?: () => boolean
} = {}
