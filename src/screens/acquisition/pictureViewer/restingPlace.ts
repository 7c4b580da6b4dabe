export type Place = { x: number; y: number }
/** The picture's size unenlarged, and that of the screen. */
export type Sizes = { width: number; height: number; screenWidth: number; screenHeight: number }

/**
 * Where a picture comes to rest that was let go at `place`. It is enlarged about its centre. No edge of one that is larger
 * than the screen is pulled into it, and a smaller one goes back to the middle.
 */
export function restingPlace(place: Place, scale: number, sizes: Sizes): Place {
  'worklet'
  const settle = (offset: number, length: number, room: number) => {
    'worklet'
    const middle = (room - length) / 2
    const overhang = Math.max(0, (length * scale - room) / 2)
    return Math.max(middle - overhang, Math.min(middle + overhang, offset))
  }
  return {
    x: settle(place.x, sizes.width, sizes.screenWidth),
    y: settle(place.y, sizes.height, sizes.screenHeight),
  }
}
