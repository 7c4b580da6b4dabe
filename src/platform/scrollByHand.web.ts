import { Keyboard } from 'react-native'
import type * as Phone from './scrollByHand'

/** Longer than between two events of one movement. */
const REST = 150

let rest: ReturnType<typeof setTimeout> | undefined

/**
 * The framework would take the cursor from a field whenever the list moves, also when it follows what is being typed. And
 * a browser tells only of the movement: it has ended when nothing more comes.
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
