import { useRef } from 'react'
import { Cell, type CellProps } from '@/components/Cell'
import { PickerModal, type PickerModalHandle } from '@/components/pickers/PickerModal'
import { colors } from '@/res'

type PickerCellProps = Pick<CellProps, 'title' | 'titleIcon' | 'onTitleIconPress' | 'refText'> & {
  valueText: string
  /** True when the value can't be changed. */
  isFixed?: boolean
  rows: string[]
  selectedIndex: number
  onPick: (index: number) => void
  /** Called when the row is pressed while there is nothing to choose from. */
  onEmptyPress?: () => void
}

/** A row whose value is chosen from a wheel. */
export function PickerCell({
  valueText,
  isFixed = false,
  rows,
  selectedIndex,
  onPick,
  onEmptyPress,
  ...cell
}: PickerCellProps) {
  const picker = useRef<PickerModalHandle>(null)
  const press = () => (rows.length > 0 ? picker.current?.show() : onEmptyPress?.())
  return (
    <>
      <Cell
        {...cell}
        valueText={valueText || '请选择'}
        valueTextStyle={(isFixed || !valueText) && { color: colors.placeholderGrey }}
        showArrow={!isFixed}
        onPress={isFixed ? undefined : press}
      />
      <PickerModal
        ref={picker}
        pickerConfigs={{ data: rows, selectedIndex }}
        onRightPress={(_text, index) => onPick(index)}
      />
    </>
  )
}
