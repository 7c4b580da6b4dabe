/*
 * Shows the score and the wrong questions of a failed exam. Both come from `marksOf`, applied to
 * the paper in the route's params. The heading states the failure without looking at the score, so
 * this screen suits only papers that didn't pass.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { colors, dimensions, fontWeights, images } from '@/res'
import { marksOf } from './examRules'
import { WrongItem } from './WrongItem'
import {
  PRIVATE_WHITE_LIST_CHECK_WORNG_QUESTIONS,
  type PrivateWhiteListCheckWorngQuestionsParams,
} from './whiteListRoute'

export function Screen({ route }: ScreenProps<PrivateWhiteListCheckWorngQuestionsParams>) {
  // Marked again from the answers instead of taking a score from the params, by the same function
  // that gave the submitted score, so the two can't differ for the same paper. `wrong` feeds the
  // count and the list alike; `itemIndex` numbers the questions within that list from 1, not by
  // their place in the exam.
  const { score, wrong } = marksOf(route.params.data)
  return (
    <Scaffold useScrollViewAsBody titleBar={{ title: '考试结果', bottomLine: true }}>
      <View style={styles.header}>
        <Image source={images.iconPrivateWhiteListUnPassTest} />
        <Text accessibilityRole="header" style={styles.heading}>
          很遗憾，你暂未通过考试
        </Text>
        <View style={styles.figures}>
          <Figure label="考试分数: " value={score} />
          <View style={styles.line} />
          <Figure label="本次错题: " value={wrong.length} />
        </View>
      </View>
      <Text style={styles.tip}>以下为本次考试的错题，可以重点复习相关考点并加以巩固哦~</Text>
      {wrong.map((item, index) => (
        <WrongItem key={item.id} item={item} itemIndex={index + 1} />
      ))}
    </Scaffold>
  )
}

/**
 * The value is nested in the label's text, which puts the two sizes, 24 and 13, on one line of
 * text.
 */
function Figure({ label, value }: { label: string; value: number }) {
  return (
    <Text style={styles.label}>
      {label}
      <Text style={styles.value}>{value}</Text>
    </Text>
  )
}

/**
 * `line` is an empty view whose left border draws the upright hairline between the two figures.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingVertical: 28, backgroundColor: colors.background },
  heading: { marginTop: 16, fontSize: 18, fontWeight: fontWeights.Semibold, color: colors.title },
  figures: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  line: { height: 20, marginHorizontal: 24, borderLeftWidth: dimensions.hair, borderLeftColor: colors.disabled },
  label: { fontSize: 13, color: colors.contentLight },
  value: { fontSize: 24, fontWeight: fontWeights.Semibold, fontVariant: ['tabular-nums'], color: colors.title },
  tip: { paddingHorizontal: 20, paddingTop: 16, fontSize: 12, lineHeight: 18, color: colors.contentLight },
})

export const STACK_CONFIG = { name: PRIVATE_WHITE_LIST_CHECK_WORNG_QUESTIONS, component: Screen }
