/*
 * Shows the figures of one stage, the chart of all stages and the advice on the whole
 * distribution. The chosen stage is kept here: a touch in the chart sets the index, which changes
 * the figures and the chart's highlight. The advice depends only on the overview and stays the
 * same.
 */
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import type { LifecycleOverview } from '@/core/requests/lifecycle'
import { colors, dimensions, fontWeights } from '@/res'
import { SmartInvestAdvise } from '@/screens/customerDetail/behaviour/SmartInvestAdvise'
import { ValueOverLabel } from '../ValueOverLabel'
import { LifecycleChart } from './LifecycleChart'
import { calculatePercent, changeText, getOverviewAdvise, lifecycleStages } from './lifecycleStages'

type LifecycleOverviewPanelProps = { overview: LifecycleOverview | null; style?: StyleProp<ViewStyle> }

/** The friends by stage of their lifecycle, with Miravo's advice. */
export function LifecycleOverviewPanel({ overview, style }: LifecycleOverviewPanelProps) {
  // Stands before the early return because hooks have to run on every render, also while the
  // overview is null.
  const [index, setIndex] = useState(0)
  if (!overview) return null

  // The ! relies on the index being 0 at first and then only a stage that the chart reports.
  const stage = lifecycleStages[index]!
  // A total of 0 makes the share "--" but is itself shown as 0, while a null total shows "--" in
  // both places.
  const total = overview.countTotalLifecycle
  return (
    <View style={style}>
      <Text style={styles.title}>好友生命周期总览</Text>
      <View style={styles.figures}>
        <ValueOverLabel
          value={calculatePercent(overview[stage.count], total)}
          label="该周期占比"
          valueStyle={styles.share}
        />
        <ValueOverLabel value={overview[stage.count]} label={`${stage.name}好友`} style={styles.middle}>
          <Text style={styles.change}>{` ${changeText(overview[stage.change])}`}</Text>
        </ValueOverLabel>
        <ValueOverLabel value={total} label="总好友数" />
      </View>
      <LifecycleChart overview={overview} index={index} onSelect={setIndex} />
      <SmartInvestAdvise advise={getOverviewAdvise(overview)} style={styles.advise} />
    </View>
  )
}

/**
 * The middle figure takes all the width that the outer two leave.
 */
const styles = StyleSheet.create({
  title: {
    marginTop: 22,
    marginLeft: dimensions.h,
    fontSize: 20,
    lineHeight: 28,
    fontWeight: fontWeights.Bold,
    color: colors.title,
  },
  figures: { flexDirection: 'row', marginTop: 12, marginBottom: 10, marginHorizontal: dimensions.h },
  middle: { flex: 1 },
  share: { color: colors.warning },
  change: { fontSize: 13, lineHeight: 18, color: colors.warning },
  advise: { marginTop: 0 },
})
