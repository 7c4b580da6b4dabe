import { dimensions } from '@/res'

const GAP = 10

type Placement = {
  /** Where the anchor stands on the screen. */
  anchor: { y: number; height: number }
  cardHeight: number
  /** What the screen's bars take from the room for the card. */
  barsHeight: number
}

/** A hint stands under its anchor, or above it where it would run past the end of the screen. */
export function popoTipTop({ anchor, cardHeight, barsHeight }: Placement): number {
  const below = anchor.y + anchor.height + GAP
  const hasRoom = below + cardHeight + GAP + barsHeight < dimensions.deviceHeight
  return hasRoom ? below : anchor.y - cardHeight - GAP
}
