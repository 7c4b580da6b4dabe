import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { PickerSheet, type PickerSheetHandle } from '@/components/pickers/PickerSheet'
import { PickerView } from '@/components/pickers/PickerView'
import { colors } from '@/res'

type DateSelectProps = {
  ref: Ref<PickerSheetHandle>
  dateArr: string[]
  /** The position of the chosen month. */
  index: number
  onSure: (month: string) => void
}

/** The months on a wheel. */
export function DateSelect({ ref, dateArr, index, onSure }: DateSelectProps) {
  return (
    <PickerSheet ref={ref} enterDuration={300} duration={500}>
      {(dismiss) => (
        <PickerView
          containerConfigs={buttons}
          pickerConfigs={{ data: dateArr, selectedIndex: index, style: styles.window }}
          onRightPress={onSure}
          onRequestDismiss={dismiss}
        />
      )}
    </PickerSheet>
  )
}

const styles = StyleSheet.create({
  // A lower window than other wheels have: the whole sheet is 200 high.
  window: { height: 128, justifyContent: 'center', overflow: 'hidden' },
})

const buttons = { leftTextStyle: { color: colors.title }, rightTextStyle: { color: colors.gold } }
