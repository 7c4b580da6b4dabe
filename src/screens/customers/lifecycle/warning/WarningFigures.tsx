import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { LostWarningOverview } from '@/core/requests/lifecycle'
import { colors, dimensions } from '@/res'
import { ValueOverLabel } from '../ValueOverLabel'

const stages = [
  { count: 'countXinshouqi', label: '新手期流失预警' },
  { count: 'countChengzhangqi', label: '成长期流失预警' },
  { count: 'countChengshuqi', label: '成熟期流失预警' },
] as const

type WarningFiguresProps = {
  warning: LostWarningOverview | null
  /** Light letters for a dark ground. */
  isOnDark?: boolean
}

/** The number of friends who may soon take all their money out, in total and by stage. */
export function WarningFigures({ warning, isOnDark = false }: WarningFiguresProps) {
  const look = isOnDark ? onDark : onWhite
  return (
    <View>
      <ValueOverLabel
        value={warning?.countTotalLifecycle ?? null}
        label="累计预警好友数"
        valueStyle={look.total}
        labelStyle={look.label}
      />
      <View style={[styles.stages, look.stages]}>
        {stages.map(({ count, label }, index) => (
          <ValueOverLabel
            key={count}
            value={warning?.[count] ?? null}
            label={label}
            style={index === 1 && styles.middle}
            valueStyle={[styles.stageValue, look.stageValue]}
            labelStyle={look.label}
          />
        ))}
      </View>
      {!isOnDark && <Divider wingHorizontal={dimensions.h} />}
      <Text style={[styles.note, look.note]}>
        * 流失预警好友是指存量好友中有大概率成为全额赎回好友，且未来不会再进行复投。
      </Text>
    </View>
  )
}

const PALE = '#ADC4ED'

const onWhite = StyleSheet.create({
  total: { color: colors.warning },
  label: { color: colors.content },
  stages: { marginTop: 23, marginBottom: 20 },
  stageValue: { color: colors.title },
  note: { marginTop: 19, marginBottom: 29, color: colors.grey },
})
const onDark = StyleSheet.create({
  total: { color: colors.white },
  label: { color: PALE },
  stages: { marginTop: 19 },
  stageValue: { color: colors.white },
  note: { marginTop: 25, marginBottom: 26, color: PALE },
})
const styles = StyleSheet.create({
  stages: { flexDirection: 'row', marginHorizontal: dimensions.h },
  middle: { flex: 1 },
  stageValue: { fontSize: 16, lineHeight: 22 },
  note: { marginHorizontal: dimensions.h, fontSize: 12, lineHeight: 18 },
})
