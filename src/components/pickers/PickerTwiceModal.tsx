/*
 * Offers two wheels in a sheet, the right one depending on the left, and reports both rows with
 * their entries. `show` stores the position and opens the sheet, which mounts its content anew at
 * each opening; the fresh `TwicePicker` takes that position as its initial state. From then on
 * `TwicePicker` owns the position, and a turn of the left wheel sets the right one too.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { colors, dimensions } from '@/res'
import type { TwicePickerEntry, TwicePickerItem } from './generateTwiceData'
import { type PickerHeader, PickerPanel, type PickerReports } from './PickerContainer'
import { PickerSheet, type PickerSheetHandle } from './PickerSheet'
import { Wheel } from './Wheel'

type Position = { leftIndex: number; rightIndex: number }

export type TwicePickerResult = Position & {
  leftItem: TwicePickerItem
  /** Missing if the right wheel is empty. */
  rightItem?: TwicePickerEntry
}

export type PickerTwiceModalHandle = {
  /** Opens the sheet at this position. An open sheet stays as it is. */
  show(position: Position): void
  dismiss(): void
}

type PickerTwiceModalProps = Omit<PickerReports<[result: TwicePickerResult]>, 'onRequestDismiss'> & {
  ref?: Ref<PickerTwiceModalHandle>
  container?: PickerHeader
  data: TwicePickerItem[]
  /** The row to which the right wheel turns after the left one has changed. */
  turnsTo?: 'first' | 'last'
}

/** Two wheels in a bottom sheet. The left one decides which rows the right one has. */
export function PickerTwiceModal({ ref, ...picker }: PickerTwiceModalProps) {
  const sheet = useRef<PickerSheetHandle>(null)
  const [opensOn, setOpensOn] = useState<Position>({ leftIndex: 0, rightIndex: 0 })
  useImperativeHandle(ref, () => ({
    show(position) {
      // While the sheet is open this moves no wheel, because `TwicePicker` reads `opensOn` only
      // when it is mounted and `PickerSheet` ignores a second `show`.
      setOpensOn(position)
      sheet.current?.show()
    },
    dismiss: () => sheet.current?.dismiss(),
  }))
  return (
    <PickerSheet ref={sheet}>
      {(dismiss) => <TwicePicker {...picker} opensOn={opensOn} onRequestDismiss={dismiss} />}
    </PickerSheet>
  )
}

type TwicePickerProps = PickerReports<[result: TwicePickerResult]> & {
  container?: PickerHeader
  data: TwicePickerItem[]
  turnsTo?: 'first' | 'last'
  opensOn: Position
}

function TwicePicker({ container, data, turnsTo = 'first', opensOn, ...reports }: TwicePickerProps) {
  const [{ leftIndex, rightIndex }, setPosition] = useState(opensOn)
  // `data` must have a row at `leftIndex`, since its `items` are read at once.
  const leftItem = data[leftIndex]!
  const { items } = leftItem
  // The new left row may have fewer entries, so the old right index isn't kept. With 'last', a row
  // with 3 entries puts the right wheel on index 2; a row without entries gives -1 and thus no
  // `rightItem`.
  const turnLeft = (row: number) =>
    setPosition({ leftIndex: row, rightIndex: turnsTo === 'first' ? 0 : data[row]!.items.length - 1 })

  return (
    <PickerPanel
      header={container}
      choice={[{ leftIndex, leftItem, rightIndex, rightItem: items[rightIndex] }]}
      {...reports}
    >
      <View style={styles.wheelArea}>
        <Wheel
          textStyle={styles.text}
          columns={[
            { rows: data.map(({ label }) => label), selectedRow: leftIndex },
            { rows: items.map(({ label }) => label), selectedRow: rightIndex },
          ]}
          onTurn={(column, row) => (column === 0 ? turnLeft(row) : setPosition({ leftIndex, rightIndex: row }))}
        />
      </View>
    </PickerPanel>
  )
}

const styles = StyleSheet.create({
  wheelArea: { width: dimensions.sw, backgroundColor: colors.white },
  text: { fontSize: 24 },
})
