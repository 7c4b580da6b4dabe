/** "denied" may still be asked for, "blocked" only be changed in the settings, "limited" covers chosen photos. */
export type PermissionState = 'unavailable' | 'denied' | 'granted' | 'blocked' | 'limited'

type SystemAnswer = { granted: boolean; canAskAgain: boolean; accessPrivileges?: 'all' | 'limited' | 'none' }

export function stateOf({ granted, canAskAgain, accessPrivileges }: SystemAnswer): PermissionState {
  if (accessPrivileges === 'limited') return 'limited'
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}
