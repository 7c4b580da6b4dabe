import { StyleSheet } from 'react-native'
import { fontWeights } from '@/res'

/** The timing with which the pages of a plan's questions and their parts appear, in milliseconds. */
export const ROBOT_BAR_ANIM_DELAY = 60
export const ROBOT_BAR_ANIM_DURATION = 200
export const ROBOT_BAR_ANIM_TEXT_DELAY = 100
/** After this the rest of the page follows. */
export const ROBOT_BAR_ANIM_TOTAL_DURATION = 320
export const STEP_ANIM_DURATION = 160
export const STEP_ANIM_DELAY = 0
export const ARRANGE_ANIM_DURATION = 200
export const ARRANGE_ANIM_DELAY = 100
export const ARRANGE_ANIM_TRANSLATE_Y = 16

export const START_BUTTON_TEXT = '开始制定方案'

const INK = '#4A5E79'

/** The texts of the page that comes before the questions. */
export const stepCommonStyles = StyleSheet.create({
  guideTextContainer1: { paddingVertical: 22, paddingHorizontal: 15 },
  guideTextContainer2: { paddingVertical: 25, paddingHorizontal: 15 },
  guideTitleText: { fontSize: 20, lineHeight: 26, fontWeight: fontWeights.Bold, color: INK },
  guideSubTitleText: { marginTop: 4, marginBottom: 16, fontSize: 14, lineHeight: 26, color: INK },
  guideContentText: { fontSize: 16, lineHeight: 26, textAlign: 'justify', color: INK },
})
