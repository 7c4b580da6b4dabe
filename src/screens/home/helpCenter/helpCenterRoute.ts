import { pushTo } from '@/core/navigation'

export const HELP_CENTER = 'HelpCenter'
export const HELP_CENTER_LEVEL_THREE = 'HelpCenterLevelThree'
export const pushToHelpCenterScreen = pushTo(HELP_CENTER)

/** The name and the code of a column of the help centre. */
export type HelpCenterLevelThreeParams = { title: string; colCode: string }

export const pushToHelpCenterLevelThreeScreen = pushTo<HelpCenterLevelThreeParams>(HELP_CENTER_LEVEL_THREE)
