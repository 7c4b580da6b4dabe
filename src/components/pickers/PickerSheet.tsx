import { Fragment, type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { Keyboard } from 'react-native'
import { Layer, type LayerProps } from '@/components/Layer'

export type PickerSheetHandle = { show(): void; dismiss(): void }

type PickerSheetProps = Pick<LayerProps, 'duration' | 'enterDuration'> & {
  ref?: Ref<PickerSheetHandle>
  children: (dismiss: () => void) => ReactNode
}

/**
 * The bottom sheet of a picker. Its content is made anew each time it opens, so that the wheel begins at the caller's
 * choice. The back key closes only the sheet; otherwise it would close the screen with a form that is half filled in.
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
