/*
 * Keeps the screen's name in one place, for its registration and for navigating to it.
 */
import { pushTo } from '@/core/navigation'

export const LOGIN_SETTINGS = 'LoginSettings'
export const pushToLoginSettingsScreen = pushTo(LOGIN_SETTINGS)
