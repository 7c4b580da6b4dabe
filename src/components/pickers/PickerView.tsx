/*
 * Shows one wheel of texts and reports the chosen text with its position. The state keeps the row
 * as it was requested, and each render limits it to the present data, so the choice stays within a
 * list that has become shorter.
 */
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, dimensions, isIPhoneX } from '@/res'
import { type PickerHeader, PickerPanel, type PickerReports } from './PickerContainer'
import { Wheel } from './Wheel'

export type PickerViewProps = PickerReports<[item: string, index: number]> & {
  containerConfigs?: PickerHeader
  pickerConfigs: {
    data: string[]
    /** The first selected row. A negative value selects row 0. */
    selectedIndex?: number
    style?: StyleProp<ViewStyle>
  }
}

/** A wheel of texts. */
export function PickerView({ containerConfigs, pickerConfigs, ...reports }: PickerViewProps) {
  const { data, selectedIndex = 0, style } = pickerConfigs
  const [turnedTo, setTurnedTo] = useState(selectedIndex)
  // For three texts, -1 becomes 0 and 5 becomes 2. The inner maximum keeps the upper limit at 0,
  // not -1, when there are no texts.
  const row = Math.min(Math.max(turnedTo, 0), Math.max(data.length - 1, 0))
  // The fallback is needed for empty data, where `indexOf` then reports the position -1.
  const item = data[row] ?? ''

  return (
    // With equal texts, the position is that of the first one.
    <PickerPanel header={containerConfigs} choice={[item, data.indexOf(item)]} {...reports}>
      <View style={[styles.wheelArea, style]}>
        <Wheel columns={[{ rows: data, selectedRow: row }]} onTurn={(_column, next) => setTurnedTo(next)} />
      </View>
    </PickerPanel>
  )
}

const styles = StyleSheet.create({
  wheelArea: { width: dimensions.sw, marginBottom: isIPhoneX() ? 20 : 0, backgroundColor: colors.white },
})
