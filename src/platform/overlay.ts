import { createRef, type ReactElement } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

type DialogButtons = {
  leftButtonText?: string
  leftButtonTextStyle?: StyleProp<TextStyle>
  /** Without a handler, pressing the button does nothing and leaves the dialog open. */
  onLeftPress?: () => void
  rightButtonText?: string
  rightButtonTextStyle?: StyleProp<TextStyle>
  onRightPress?: () => void
}

type AlertButton = {
  alertButtonText: string
  alertButtonTextStyle?: StyleProp<TextStyle>
  onAlertPress: () => void
}

export type OverlayDialogOptions = {
  title?: string
  message?: string
  /** Shown in place of the message. */
  messageElement?: ReactElement
  messageHorizontalAlignment?: 'left' | 'center'
  messageContainerStyle?: StyleProp<ViewStyle>
  messageTextStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
} & (
  | { isAlert: true; alertOptions: AlertButton; dialogOptions?: undefined }
  | { isAlert?: false; dialogOptions: DialogButtons; alertOptions?: undefined }
)

export type OverlayLoadingOptions = { message?: string; style?: StyleProp<ViewStyle> }

export type OverlayElementOptions = {
  element: ReactElement
  /** The darkness of the backdrop from 0 to 1; 0.4 by default. */
  opacity?: number
  dissmissOnBackdropPress?: boolean
}

export type OverlayKind = 'none' | 'dialog' | 'loading' | 'element'

export type AppOverlay = {
  showDialog(options: OverlayDialogOptions): void
  showLoading(options: OverlayLoadingOptions): void
  showElement(options: OverlayElementOptions): void
  /** Closes the overlay if it is of this kind. "none" closes any overlay. */
  dismiss(kind: OverlayKind): void
}

/** Set while the app's overlay is mounted. Without it the functions below do nothing. */
export const appOverlayRef = createRef<AppOverlay>()

export function showAppDialog(options: OverlayDialogOptions) {
  appOverlayRef.current?.showDialog(options)
}

export function showAppLoading(options: OverlayLoadingOptions) {
  appOverlayRef.current?.showLoading(options)
}

export function showAppElement(options: OverlayElementOptions) {
  appOverlayRef.current?.showElement(options)
}

export function dismissAppDialog() {
  appOverlayRef.current?.dismiss('dialog')
}

export function dismissAppLoading() {
  appOverlayRef.current?.dismiss('loading')
}

export function dismissAppElement() {
  appOverlayRef.current?.dismiss('element')
}

export function dismissAppOverlay() {
  appOverlayRef.current?.dismiss('none')
}
