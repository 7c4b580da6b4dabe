export type Place = { x: number; y: number }
/** The size of the picture before it is enlarged, and that of the screen. */
export type Sizes = { width: number; height: number; screenWidth: number; screenHeight: number }

/**
 * The place to which a picture moves after the fingers have left it at `place`. It is enlarged about its centre. If it
 * is larger than the screen it covers it completely; if it is smaller it returns to the middle.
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
