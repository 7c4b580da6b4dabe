import { type Ref, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PickerPanel } from '@/components/pickers/PickerContainer'
import { PickerSheet, type PickerSheetHandle } from '@/components/pickers/PickerSheet'
import { Wheel } from '@/components/pickers/Wheel'
import { colors } from '@/res'

type DateSelectProps = {
  ref: Ref<PickerSheetHandle>
  dateArr: string[]
  /** The position of the chosen month. */
  index: number
  onSure: (month: string) => void
}

/** The months on a wheel. Closed without a choice, it opens again where it was left. */
export function DateSelect({ ref, dateArr, index, onSure }: DateSelectProps) {
  const [wheel, setWheel] = useState({ row: index, index })
  const row = wheel.index === index ? wheel.row : index
  return (
    <PickerSheet ref={ref} enterDuration={300} duration={500}>
      {(dismiss) => (
        <PickerPanel
          header={buttons}
          choice={[]}
          onRightPress={() => onSure(dateArr[row] ?? '')}
          onRequestDismiss={dismiss}
        >
          <View style={styles.window}>
            <Wheel
              columns={[{ rows: dateArr, selectedRow: row, label: '月份' }]}
              onTurn={(_column, next) => setWheel({ row: next, index })}
            />
          </View>
        </PickerPanel>
      )}
    </PickerSheet>
  )
}

const styles = StyleSheet.create({
  // A lower window than other wheels have: the whole sheet is 200 high.
  window: { height: 128, justifyContent: 'center', overflow: 'hidden' },
})

const buttons = { leftTextStyle: { color: colors.title }, rightTextStyle: { color: colors.gold } }
