/** The lists behind the star figures: who is about to change, and how the last rating went. */
export const StarRouteKey = {
  UP: 'up',
  FALL: 'fall',
  PRI_UP: 'pri_up',
  PRI_KEEP: 'pri_keep',
  PRI_FALL: 'pri_fall',
} as const
export type StarRouteKey = (typeof StarRouteKey)[keyof typeof StarRouteKey]
