import type * as Phone from './dragEnd'

/** Longer than between two events of one movement. */
const REST = 150

let rest: ReturnType<typeof setTimeout> | undefined

/** A browser tells only of the movement: it has ended when nothing more comes. */
export const onDragEnd: typeof Phone.onDragEnd = (handler) => {
  const move = () => {
    clearTimeout(rest)
    rest = setTimeout(handler, REST)
  }
  return { onTouchMove: move, onWheel: move } as ReturnType<typeof Phone.onDragEnd>
}
