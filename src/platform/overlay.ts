import { createRef, type ReactElement } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

type DialogButtons = {
  leftButtonText?: string
  leftButtonTextStyle?: StyleProp<TextStyle>
  /** A button without a handler does nothing and leaves the dialog open. */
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
  /** Drawn in place of the message. */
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
  /** How dark the backdrop is; 0.4 when absent. */
  opacity?: number
  dissmissOnBackdropPress?: boolean
}

export type OverlayKind = 'none' | 'dialog' | 'loading' | 'element'

export type AppOverlay = {
  showDialog(options: OverlayDialogOptions): void
  showLoading(options: OverlayLoadingOptions): void
  showElement(options: OverlayElementOptions): void
  /** Closes the overlay if it shows that kind; "none" closes whatever shows. */
  dismiss(kind: OverlayKind): void
}

/** Filled while the app's overlay is mounted; without it the functions below do nothing. */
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
