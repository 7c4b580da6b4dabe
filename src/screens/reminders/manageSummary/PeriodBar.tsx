/*
 * Switches between weeks and months and moves among the periods of the chosen kind, by arrows or
 * by a picker of two columns. It holds no choice of its own: the current period comes in as a prop
 * and a new one goes out through a callback. Arrows and picker both end in the same lookup by
 * `start`, so what is reported is an entry of the given list.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQIcon } from '@/components/KQIcon'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { PickerTwiceModal, type PickerTwiceModalHandle } from '@/components/pickers/PickerTwiceModal'
import { SegmentedControl } from '@/components/tabs/SegmentedControl'
import { colors, dimensions } from '@/res'
import { periodText, pickerYears, type SummaryKind, type SummaryPeriod } from './summaryPeriods'

type PeriodBarProps = {
  kind: SummaryKind
  onKindChange: (kind: SummaryKind) => void
  /**
   * Oldest first: the right arrow goes one index up, and the picker groups neighbours of the same
   * year.
   */
  periods: SummaryPeriod[]
  /**
   * Undefined when the list is empty; the arrows and the text are then left out, but the switch of
   * kinds stays.
   */
  current: SummaryPeriod | undefined
  onChange: (period: SummaryPeriod) => void
}

/** Chooses a week or a month. */
export function PeriodBar({ kind, onKindChange, periods, current, onChange }: PeriodBarProps) {
  const picker = useRef<PickerTwiceModalHandle>(null)
  const years = pickerYears(periods)

  // A start that is undefined or not in the list is ignored, which lets the callers pass on
  // whatever they find.
  const choose = (start: string | undefined) => {
    const period = periods.find((each) => each.start === start)
    if (period) onChange(period)
  }
  // The ends need no check of their own. From index 0 a step of -1 reads `periods[-1]`, which is
  // undefined, and `choose` then does nothing; the same holds for a step past the last entry.
  const step = (by: number) => choose(periods[periods.findIndex(({ start }) => start === current?.start) + by]?.start)
  // Opens the picker on the current period. With the months 2024-11, 2024-12, 2025-01 and 2025-02
  // and 2025-01 current, the left index is 1 and the right index 0, as the right one counts within
  // its year. Without a matching year the picker stays closed.
  const openPicker = () => {
    const leftIndex = years.findIndex(({ value }) => value === current?.year)
    const rightIndex = years[leftIndex]?.items.findIndex(({ value }) => value === current?.start) ?? 0
    if (leftIndex >= 0) picker.current?.show({ leftIndex, rightIndex })
  }
  return (
    <View style={styles.bar}>
      <SegmentedControl
        values={KINDS}
        index={KINDS.findIndex((each) => each.kind === kind)}
        onValueChange={(chosen) => onKindChange(chosen.kind)}
        style={styles.kinds}
      />
      {current && (
        <View style={styles.period}>
          <KQIcon
            type="arrow-left"
            size={14}
            accessibilityLabel="上一周期"
            wait={0}
            style={styles.arrow}
            onPress={() => step(-1)}
          />
          <KQTouchableOpacity activeOpacity={0.6} onPress={openPicker}>
            <Text style={styles.text}>{periodText(kind, current)}</Text>
          </KQTouchableOpacity>
          <KQIcon
            type="arrow-right"
            size={14}
            accessibilityLabel="下一周期"
            wait={0}
            style={styles.arrow}
            onPress={() => step(1)}
          />
        </View>
      )}
      <PickerTwiceModal
        ref={picker}
        data={years}
        turnsTo="last"
        container={HEADER}
        onRightPress={({ rightItem }) => choose(rightItem?.value)}
      />
    </View>
  )
}

/**
 * The order here is the order of the segments, and the index of the selected one is looked up in
 * it.
 */
const KINDS: { label: string; kind: SummaryKind }[] = [
  { label: '周', kind: 'week' },
  { label: '月', kind: 'month' },
]

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 52,
    paddingLeft: 16,
    paddingRight: dimensions.h - 8,
    backgroundColor: colors.white,
  },
  kinds: { width: 88, height: 28, borderRadius: 14 },
  period: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: 36, height: 44 },
  text: { fontSize: 14, fontVariant: ['tabular-nums'], color: colors.title },
  button: { color: colors.gold },
})

/**
 * Has to follow `styles`, which it reads as the module loads.
 */
const HEADER = { leftTextStyle: styles.button, rightTextStyle: styles.button }
