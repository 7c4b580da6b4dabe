import type { Ref } from 'react'
import { GestureProgress, type GestureProgressProps } from '@/components/GestureProgress'
import { PickerSheet, type PickerSheetHandle } from '@/components/pickers/PickerSheet'

export type DragProgressModalHandle = PickerSheetHandle

type DragProgressModalProps = GestureProgressProps & { ref?: Ref<DragProgressModalHandle> }

/** Chooses a whole number in a bottom sheet, opened through its ref. */
export function DragProgressModal({ ref, onConfirmPress, ...progress }: DragProgressModalProps) {
  return (
    <PickerSheet ref={ref}>
      {(dismiss) => (
        <GestureProgress
          {...progress}
          onConfirmPress={(chosen) => {
            onConfirmPress(chosen)
            dismiss()
          }}
        />
      )}
    </PickerSheet>
  )
}
