/*
 * Turns the options of an overlay dialog into the properties of a DialogView. An alert gets one
 * button, any other dialog a left and a right one.
 */
import { StyleSheet } from 'react-native'
import { type DialogButton, DialogView } from '@/components/dialogs/DialogView'
import type { OverlayDialogOptions } from '@/platform/overlay'

type DialogForOverlayProps = { options: OverlayDialogOptions; onClose: () => void }

export function DialogForOverlay({ options, onClose }: DialogForOverlayProps) {
  const { isAlert, alertOptions, dialogOptions, messageHorizontalAlignment, messageTextStyle, ...dialog } = options
  const button = (
    text: string | undefined,
    textStyle: DialogButton['textStyle'],
    handler: (() => void) | undefined,
  ): DialogButton => ({
    text: text ?? '',
    textStyle,
    // A button without a handler leaves the dialog open. Closing comes before the handler, because
    // a handler may show the next dialog in the same overlay, and a later close would hide that
    // one.
    onPress: () => {
      if (!handler) return
      onClose()
      handler()
    },
  })
  const buttons = isAlert
    ? [button(alertOptions.alertButtonText, alertOptions.alertButtonTextStyle, alertOptions.onAlertPress)]
    : [
        button(dialogOptions?.leftButtonText, dialogOptions?.leftButtonTextStyle, dialogOptions?.onLeftPress),
        button(dialogOptions?.rightButtonText, dialogOptions?.rightButtonTextStyle, dialogOptions?.onRightPress),
      ]
  const isLeft = messageHorizontalAlignment === 'left'
  return <DialogView {...dialog} messageTextStyle={[isLeft && styles.left, messageTextStyle]} buttons={buttons} />
}

const styles = StyleSheet.create({ left: { textAlign: 'left' } })
