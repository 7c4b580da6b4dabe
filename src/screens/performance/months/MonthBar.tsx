/*
 * Lets the user move through the last six months in two ways: the arrows go one month at a time,
 * and a press on the month opens a wheel with all six. The bar keeps no choice of its own. Both
 * ways report to onChange, and the parent must pass the new month back for the bar to show it.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQIcon } from '@/components/KQIcon'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { PickerSheetHandle } from '@/components/pickers/PickerSheet'
import { useNow } from '@/platform/useNow'
import { colors, dimensions, fontWeights } from '@/res'
import { DateSelect } from './DateSelect'
import { getSixMonths, stepMonth } from './sixMonths'

type MonthBarProps = { title: string; titleSize?: number; month: string; onChange: (month: string) => void }

/** A heading with the month that is shown, and buttons that choose another of the last six. */
export function MonthBar({ title, titleSize = 14, month, onChange }: MonthBarProps) {
  const sheet = useRef<PickerSheetHandle>(null)
  // The month prop has to be written as in this list ("2030.05"), because the arrows and the wheel
  // find their position by comparing strings.
  const months = getSixMonths(useNow())
  const step = (name: string, type: 'arrow-left' | 'arrow-right', by: -1 | 1) => {
    // At either end of the list stepMonth returns the month itself. The arrow is then drawn faint
    // but still reacts: a press calls onChange with the unchanged month.
    const next = stepMonth(months, month, by)
    return (
      <KQIcon
        type={type}
        size={20}
        accessibilityLabel={name}
        wait={0} // several months back are several quick taps
        style={styles.arrow}
        iconStyle={{ tintColor: '#999999', opacity: next === month ? 0.35 : 1 }}
        onPress={() => onChange(next)}
      />
    )
  }
  return (
    <View style={styles.bar}>
      <Text accessibilityRole="header" style={[styles.title, { fontSize: titleSize }]}>
        {title}
      </Text>
      {step('上个月', 'arrow-left', -1)}
      <KQTouchableOpacity activeOpacity={0.6} hitSlop={dimensions.hitSlop} onPress={() => sheet.current?.show()}>
        <Text style={styles.month}>{month}</Text>
      </KQTouchableOpacity>
      {step('下个月', 'arrow-right', 1)}
      <DateSelect ref={sheet} dateArr={months} index={months.indexOf(month)} onSure={onChange} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 55,
    paddingLeft: dimensions.h,
    paddingRight: 4,
    backgroundColor: colors.background,
  },
  title: { flex: 1, fontWeight: fontWeights.Bold, color: colors.title },
  arrow: { width: 40, height: 55 },
  month: { fontSize: 16, color: colors.title, fontVariant: ['tabular-nums'] },
})
