import { dimensions } from '@/res'

const GAP = 10

type Placement = {
  /** The anchor's place on the screen. */
  anchor: { y: number; height: number }
  cardHeight: number
  /** The height of the screen's bars, which the card must not cover. */
  barsHeight: number
}

/** The hint is below its anchor, or above it if there isn't enough room. */
export function popoTipTop({ anchor, cardHeight, barsHeight }: Placement): number {
  const below = anchor.y + anchor.height + GAP
  const hasRoom = below + cardHeight + GAP + barsHeight < dimensions.deviceHeight
  return hasRoom ? below : anchor.y - cardHeight - GAP
}
