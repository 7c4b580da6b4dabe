import { type Ref, useImperativeHandle, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Layer } from '@/components/Layer'
import { logger } from '@/platform/logger'
import { DialogView, type DialogViewConfig } from './DialogView'

export type DialogModalHandle = {
  /** Opens the given dialog, or the last one if none is given. An open dialog stays as it is. */
  show(options?: { dialogView?: DialogViewConfig }): void
  dismiss(): void
}

type DialogModalProps = {
  ref?: Ref<DialogModalHandle>
  /** The dialog for `show()` without one. Only its first value is used. */
  dialogView?: DialogViewConfig
  style?: StyleProp<ViewStyle>
}

/** A dialog of a screen, opened through its ref. */
export function DialogModal({ ref, dialogView, style }: DialogModalProps) {
  const [{ isVisible, dialog }, setState] = useState({ isVisible: false, dialog: dialogView })

  const dismiss = () => setState((state) => ({ ...state, isVisible: false }))
  useImperativeHandle(ref, () => ({
    show: (options) =>
      setState((state) => {
        if (state.isVisible) return state
        const next = options?.dialogView ?? state.dialog
        if (!next) logger('DialogModal', 'asked to show, but given no dialog')
        return { isVisible: next !== undefined, dialog: next }
      }),
    dismiss,
  }))

  return (
    <Layer isShown={isVisible} level="dialog" onBackdropPress={dismiss} style={style}>
      {dialog && <DialogView {...dialog} requestModalDismiss={dismiss} />}
    </Layer>
  )
}
