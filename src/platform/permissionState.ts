/**
 * "denied": the app may ask again. "blocked": only the phone's settings can change it. "limited": only chosen photos.
 */
export type PermissionState = 'unavailable' | 'denied' | 'granted' | 'blocked' | 'limited'

type SystemAnswer = { granted: boolean; canAskAgain: boolean; accessPrivileges?: 'all' | 'limited' | 'none' }

export function stateOf({ granted, canAskAgain, accessPrivileges }: SystemAnswer): PermissionState {
  if (accessPrivileges === 'limited') return 'limited'
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}
