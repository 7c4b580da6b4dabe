/** The lists behind the star figures: advisors whose grade will change, and the results of the last rating. */
export const StarRouteKey = {
  UP: 'up',
  FALL: 'fall',
  PRI_UP: 'pri_up',
  PRI_KEEP: 'pri_keep',
  PRI_FALL: 'pri_fall',
} as const
export type StarRouteKey = (typeof StarRouteKey)[keyof typeof StarRouteKey]
