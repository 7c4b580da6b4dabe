export type MarqueeRun = {
  direction: 'left' | 'right'
  /** The first run starts with the text in sight, later ones bring it in from beside the box. */
  isFirst: boolean
  boxWidth: number
  textWidth: number
  /** Pixels a second; without one every run lasts `duration` milliseconds. */
  speed: number
  duration: number
}

export function marqueeRun({ direction, isFirst, boxWidth, textWidth, speed, duration }: MarqueeRun) {
  const start = isFirst ? 0 : boxWidth
  const [from, to] = direction === 'left' ? [start, -textWidth] : [-textWidth, start]
  return { from, to, duration: speed > 0 ? ((start + textWidth) / speed) * 1000 : duration }
}
