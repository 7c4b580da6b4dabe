/*
 * Keeps one state for the whole overlay and changes it through the methods on the ref. Showing
 * something replaces what is there, whatever its kind, and nothing returns when the newer thing
 * closes. A dismissal only clears the visible flag; kind and content stay, so the layer has the
 * same children while it goes.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import {
  type AppOverlay,
  appOverlayRef,
  type OverlayDialogOptions,
  type OverlayElementOptions,
  type OverlayKind,
  type OverlayLoadingOptions,
} from '@/platform/overlay'
import { dimensions } from '@/res'
import { isIOS } from '@/res/device'
import { Layer } from '../Layer'
import { DialogForOverlay } from './DialogForOverlay'
import { LoadingForOverlay } from './LoadingForOverlay'

/** The last content of each kind. Only that of the current kind is drawn. */
type OverlayState = {
  isVisible: boolean
  kind: OverlayKind
  dialog?: OverlayDialogOptions
  loading?: OverlayLoadingOptions
  element?: OverlayElementOptions
}

/** Milliseconds after which a tap beside the loading box closes it on iPhones, which have no back key. */
const PATIENCE = 5000

/** Covers every screen with one thing at a time: a dialog, the loading box or a floating view. */
export function Overlay({ ref = appOverlayRef }: { ref?: Ref<AppOverlay> }) {
  const [state, setState] = useState<OverlayState>({ isVisible: false, kind: 'none' })
  const { isVisible, kind, dialog, loading, element } = state

  // With "none" anything is closed, otherwise only the named kind. If a dialog has replaced the
  // loading box, the late dismissal of "loading" finds the kind "dialog" and changes nothing.
  const dismiss = (closing: OverlayKind) =>
    setState((now) => (closing === 'none' || closing === now.kind ? { ...now, isVisible: false } : now))
  const close = () => dismiss('none')
  // Set again by each request to show the loading box, so the patience counts from the latest one.
  // Nothing drawn depends on it, so a ref is enough.
  const shownAt = useRef(0)
  const pressBeside = () => {
    // For a box shown at 10000, a tap at 15000 is still ignored and one at 15001 closes it.
    const isStuck = kind === 'loading' && isIOS && Date.now() - shownAt.current > PATIENCE
    if (isStuck || (kind === 'element' && element?.dissmissOnBackdropPress)) close()
  }

  // The methods give setState a function of the latest state, so a dismissal and a new dialog in
  // the same tick take effect in the order of the calls.
  useImperativeHandle(ref, () => ({
    showDialog: (options) =>
      setState((now) =>
        now.isVisible && now.dialog === options ? now : { ...now, isVisible: true, kind: 'dialog', dialog: options },
      ),
    showLoading(options) {
      shownAt.current = Date.now()
      setState((now) =>
        now.isVisible && now.loading === options ? now : { ...now, isVisible: true, kind: 'loading', loading: options },
      )
    },
    showElement: (options) =>
      setState((now) =>
        now.isVisible && now.element?.element === options.element
          ? now
          : { ...now, isVisible: true, kind: 'element', element: options },
      ),
    dismiss,
  }))

  // Follows the kind and not the visible flag, so the backdrop doesn't lose its opacity at once on
  // a dismissal. The loading box leaves the screen undimmed.
  const opacity = { none: 0, dialog: dimensions.backdropOpacity, loading: 0, element: element?.opacity ?? 0.4 }[kind]
  return (
    <Layer
      isShown={isVisible}
      level="overlay"
      backdropOpacity={opacity}
      onBackdropPress={pressBeside}
      onBackKey={close}
    >
      {kind === 'dialog' && dialog && <DialogForOverlay options={dialog} onClose={close} />}
      {kind === 'loading' && <LoadingForOverlay {...loading} />}
      {kind === 'element' && element?.element}
    </Layer>
  )
}
