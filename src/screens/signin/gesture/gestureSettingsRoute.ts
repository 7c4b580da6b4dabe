/*
 * Opens the pattern settings by the name in GestureSettingsScreen's `STACK_CONFIG`; both must
 * match.
 */
import { pushTo } from '@/core/navigation'

export const pushToGestureSettingsScreen = pushTo('GestureSettings')
