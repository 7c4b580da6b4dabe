import type { Ref } from 'react'
import { PickerDateView, type PickerDateViewProps } from './PickerDateView'
import { PickerSheet, type PickerSheetHandle } from './PickerSheet'

export type PickerDateModalHandle = PickerSheetHandle

type PickerDateModalProps = Omit<PickerDateViewProps, 'onRequestDismiss'> & { ref?: Ref<PickerDateModalHandle> }

/** Chooses a date in a bottom sheet, opened through its ref. */
export function PickerDateModal({ ref, ...picker }: PickerDateModalProps) {
  return <PickerSheet ref={ref}>{(dismiss) => <PickerDateView {...picker} onRequestDismiss={dismiss} />}</PickerSheet>
}
