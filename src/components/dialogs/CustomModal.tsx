import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Layer, type LayerAnimation, type LayerProps } from '@/components/Layer'
import { useScreenBackKey } from '@/components/useScreenBackKey'

const ENTRIES = {
  slideInUp: 'slideUp',
  slideInDown: 'slideDown',
  slideInLeft: 'slideRight',
  slideInRight: 'slideLeft',
  fadeIn: 'fade',
} satisfies Record<string, LayerAnimation>

const EXITS = {
  slideOutDown: 'slideUp',
  slideOutUp: 'slideDown',
  slideOutLeft: 'slideRight',
  slideOutRight: 'slideLeft',
  fadeOut: 'fade',
} satisfies Record<string, LayerAnimation>

export type CustomModalHandle = { show(): void; dismiss(): void }

type CustomModalProps = Omit<LayerProps, 'isShown' | 'children' | 'animation' | 'onBackdropPress' | 'onBackKey'> & {
  ref?: Ref<CustomModalHandle>
  children?: ReactNode
  animationIn?: keyof typeof ENTRIES
  animationOut?: keyof typeof EXITS
  /** Closes the modal at a tap beside the content. The back key always closes it. */
  backClickToDissmiss?: boolean
  onShowCallBack?: () => void
  onDismissCallBack?: () => void
  /** Handles the back key, even while the modal is hidden. It returns true if it did something. */
  onAndroidBackPress?: () => boolean
}

/** A modal with content of the screen's own, opened through its ref. */
export function CustomModal({
  ref,
  children,
  animationIn = 'slideInUp',
  animationOut = 'slideOutDown',
  backClickToDissmiss = true,
  backdropOpacity = 0.3,
  onShowCallBack,
  onDismissCallBack,
  onAndroidBackPress,
  style,
  ...layer
}: CustomModalProps) {
  const [isVisible, setIsVisible] = useState(false)

  const dismiss = () => {
    setIsVisible(false)
    onDismissCallBack?.()
  }
  useImperativeHandle(ref, () => ({
    show() {
      setIsVisible(true)
      onShowCallBack?.()
    },
    dismiss,
  }))

  // The listener is added again when the modal opens, so that it is asked before those of the screen below.
  const takeOver = () => onAndroidBackPress?.() ?? false
  useScreenBackKey(takeOver, onAndroidBackPress !== undefined && !isVisible)
  useScreenBackKey(takeOver, onAndroidBackPress !== undefined && isVisible)

  return (
    <Layer
      {...layer}
      isShown={isVisible}
      animation={isVisible ? ENTRIES[animationIn] : EXITS[animationOut]}
      backdropOpacity={backdropOpacity}
      onBackdropPress={backClickToDissmiss ? dismiss : undefined}
      onBackKey={onAndroidBackPress ? null : dismiss}
      style={[styles.centred, style]}
    >
      {children}
    </Layer>
  )
}

const styles = StyleSheet.create({ centred: { justifyContent: 'center', alignItems: 'center' } })
