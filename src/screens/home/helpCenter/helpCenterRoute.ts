import { type Navigation, pushToScreen } from '@/core/navigation'

export const HELP_CENTER = 'HelpCenter'
export const HELP_CENTER_LEVEL_THREE = 'HelpCenterLevelThree'

export function pushToHelpCenterScreen(navigation: Navigation) {
  pushToScreen(navigation, HELP_CENTER)
}

/** A column of the help by its name and its code. */
export type HelpCenterLevelThreeParams = { title: string; colCode: string }

export function pushToHelpCenterLevelThreeScreen(navigation: Navigation, params: HelpCenterLevelThreeParams) {
  pushToScreen(navigation, HELP_CENTER_LEVEL_THREE, params)
}
