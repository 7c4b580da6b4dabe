/** The planning panel that the main tabs pull up; its operations are there while the panel is. */
export const CustomBottomTabBarContainerHelper: {
  show?: () => void
  dismiss?: () => void
  isShowed?: () => boolean
} = {}
