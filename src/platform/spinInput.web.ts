import type * as Phone from './spinInput'

/** The distance that browsers report for one notch of an ordinary mouse wheel. */
const NOTCH = 100

let pending = 0

export const spinInput: typeof Phone.spinInput = ({ onSteps }) => ({
  tabIndex: 0,
  onWheel(event: WheelEvent) {
    // A touch pad sends many small movements, which are added up.
    pending += event.deltaY
    const steps = Math.round(pending / NOTCH)
    pending -= steps * NOTCH
    if (steps) onSteps(steps)
  },
  onKeyDown(event: KeyboardEvent) {
    const steps = { ArrowDown: 1, ArrowUp: -1, PageDown: 5, PageUp: -5 }[event.key]
    if (!steps) return
    event.preventDefault()
    onSteps(steps)
  },
})
