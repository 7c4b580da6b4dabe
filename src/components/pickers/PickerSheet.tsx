import { Fragment, type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { Keyboard } from 'react-native'
import { Layer, type LayerProps } from '@/components/Layer'

export type PickerSheetHandle = { show(): void; dismiss(): void }

type PickerSheetProps = Pick<LayerProps, 'duration' | 'enterDuration'> & {
  ref?: Ref<PickerSheetHandle>
  children: (dismiss: () => void) => ReactNode
}

/**
 * Brings a picker up from the bottom. It is a new one each time, so that its wheel starts where the caller says. The back
 * key closes it: left to the page below, the key would throw away a form that is half filled in.
 */
export function PickerSheet({ ref, children, ...motion }: PickerSheetProps) {
  const [{ isShown, opening }, setState] = useState({ isShown: false, opening: 0 })

  const dismiss = () => setState((state) => ({ ...state, isShown: false }))
  useImperativeHandle(ref, () => ({
    show() {
      if (isShown) return
      Keyboard.dismiss()
      setState({ isShown: true, opening: opening + 1 })
    },
    dismiss,
  }))

  return (
    <Layer isShown={isShown} {...motion} animation="slideUp" onBackdropPress={dismiss}>
      <Fragment key={opening}>{children(dismiss)}</Fragment>
    </Layer>
  )
}
