/*
 * Lets the user choose a date on three wheels and passes it on as a `PickedDate`. The date is the
 * only state: the wheels take their rows and positions from it, and a turn replaces one of its
 * parts and sends the result through `pickedDate`, which keeps it a real date within the years
 * offered. The configured selection is read only at the first render, so a later change of it has
 * no effect until the component is mounted anew.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { dimensions } from '@/res'
import { type PickerHeader, PickerPanel, type PickerReports } from './PickerContainer'
import { daysInMonth, openingDate, type PickedDate, pickedDate } from './pickedDate'
import { Wheel } from './Wheel'

export type PickerDateViewProps = PickerReports<[date: PickedDate]> & {
  containerConfigs?: PickerHeader
  pickerConfigs?: {
    /**
     * The wheels open on this selection only if year, month and day are all given; otherwise they
     * open on 1 January 1990, moved into the range of years if needed.
     */
    selectedYear?: number
    /** 1 to 12 */
    selectedMonth?: number
    selectedDay?: number
    yearStart?: number
    yearEnd?: number
  }
}

/** Wheels for year, month and day. */
export function PickerDateView({ containerConfigs, pickerConfigs = {}, ...reports }: PickerDateViewProps) {
  const { yearStart = 1900, yearEnd = 2030, ...selection } = pickerConfigs
  const years = { yearStart, yearEnd }
  const { bottom } = useSafeAreaInsets()
  const [date, setDate] = useState(() => openingDate(selection, years))

  const turn = (column: number, row: number) => {
    // The parts stand in the order of the wheels, so a column number is also the index of the part
    // that it changes.
    const next = [date.year, date.month, date.day] as [number, number, number]
    // Row 0 stands for `yearStart` in the first column and for 1 in the others: with 1900, row 124
    // gives 2024, and row 1 of the months gives February.
    next[column] = row + (column === 0 ? yearStart : 1)
    // A turn from 31 January 2024 to February gives day 29, and the day wheel then has 29 rows and
    // moves to row 28.
    setDate(pickedDate(...next, years))
  }
  return (
    <PickerPanel header={containerConfigs} choice={[date]} {...reports}>
      <View style={[styles.content, { height: 240 + bottom, paddingBottom: bottom }]}>
        <Wheel
          onTurn={turn}
          columns={[
            { rows: numbered(yearStart, yearEnd, '年'), selectedRow: date.year - yearStart, flex: 2, label: '年' },
            { rows: numbered(1, 12, '月'), selectedRow: date.month - 1, flex: 1, label: '月' },
            {
              rows: numbered(1, daysInMonth(date.year, date.month), '日'),
              selectedRow: date.day - 1,
              flex: 2,
              label: '日',
            },
          ]}
        />
      </View>
    </PickerPanel>
  )
}

function numbered(from: number, to: number, unit: string): string[] {
  // Both ends are included, so 1 to 12 gives 12 rows.
  return Array.from({ length: to - from + 1 }, (_row, index) => `${from + index}${unit}`)
}

const styles = StyleSheet.create({
  content: { width: dimensions.sw, justifyContent: 'center', alignItems: 'center' },
})
