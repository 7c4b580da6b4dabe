export type MarqueeRun = {
  direction: 'left' | 'right'
  /** At first the text is visible at once; later it comes in from the side. */
  isFirst: boolean
  boxWidth: number
  textWidth: number
  /** In pixels a second. At 0, each run takes `duration` milliseconds. */
  speed: number
  duration: number
}

export function marqueeRun({ direction, isFirst, boxWidth, textWidth, speed, duration }: MarqueeRun) {
  const start = isFirst ? 0 : boxWidth
  const [from, to] = direction === 'left' ? [start, -textWidth] : [-textWidth, start]
  return { from, to, duration: speed > 0 ? ((start + textWidth) / speed) * 1000 : duration }
}
