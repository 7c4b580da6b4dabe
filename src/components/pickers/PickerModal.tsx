import type { Ref } from 'react'
import { PickerSheet, type PickerSheetHandle } from './PickerSheet'
import { PickerView, type PickerViewProps } from './PickerView'

export type PickerModalHandle = PickerSheetHandle

type PickerModalProps = Omit<PickerViewProps, 'onRequestDismiss'> & { ref?: Ref<PickerModalHandle> }

/** Chooses one of several texts in a bottom sheet, opened through its ref. */
export function PickerModal({ ref, ...picker }: PickerModalProps) {
  return <PickerSheet ref={ref}>{(dismiss) => <PickerView {...picker} onRequestDismiss={dismiss} />}</PickerSheet>
}
