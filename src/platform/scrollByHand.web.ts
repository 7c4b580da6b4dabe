import { Keyboard } from 'react-native'
import type * as Phone from './scrollByHand'

/** In milliseconds. Longer than the time between two events of one movement. */
const REST = 150

let rest: ReturnType<typeof setTimeout> | undefined

/**
 * The framework's `keyboardDismissMode` takes the focus from a field at every movement of the list, even if the list
 * only follows the typing. Here only scrolling by hand counts. Browsers don't report its end, so it counts as ended
 * when no more events come.
 */
export const scrollByHand: typeof Phone.scrollByHand = (onEnd) => {
  const onWheel = () => {
    if (!onEnd) return
    clearTimeout(rest)
    rest = setTimeout(onEnd, REST)
  }
  const onTouchMove = () => {
    Keyboard.dismiss()
    onWheel()
  }
  return { onTouchMove, onWheel } as ReturnType<typeof Phone.scrollByHand>
}
