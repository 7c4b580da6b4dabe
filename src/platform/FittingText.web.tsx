import { useLayoutEffect, useRef } from 'react'
import { Text, type TextProps } from 'react-native'

/** A browser would cut the line short, and make another amount of it. */
export function FittingText(props: TextProps) {
  const text = useRef<Text & HTMLElement>(null)
  useLayoutEffect(() => {
    if (text.current) fitSoon(text.current)
  })
  useLayoutEffect(() => {
    const element = text.current
    if (!element) return
    sizes.observe(element)
    return () => sizes.unobserve(element)
  }, [])
  return <Text {...props} ref={text} />
}

/** The framework's own event for this, `onLayout`, is too slow for the many figures of a list that is being scrolled. */
const sizes = new ResizeObserver((changes) =>
  // Not at once: what changes its size while sizes are being told is reported as an error.
  setTimeout(() => shrinkToFit(changes.map(({ target }) => target as HTMLElement))),
)

let waiting = new Set<HTMLElement>()

/** All that is drawn together is fitted together, before it is painted. */
function fitSoon(element: HTMLElement) {
  if (waiting.size === 0) {
    queueMicrotask(() => {
      shrinkToFit([...waiting])
      waiting = new Set()
    })
  }
  waiting.add(element)
}

/** Reads all widths before it writes the first scale: a browser lays the page out anew for each read after a write. */
function shrinkToFit(elements: HTMLElement[]) {
  for (const { style } of elements) style.zoom = style.minInlineSize = ''
  const widths = elements.map(({ clientWidth, scrollWidth }) => ({ clientWidth, scrollWidth }))
  for (const [index, { clientWidth, scrollWidth }] of widths.entries()) {
    if (scrollWidth <= clientWidth) continue
    const { style } = elements[index]!
    const scale = (clientWidth - 1) / scrollWidth
    style.zoom = String(scale)
    // A width that the line was given would shrink with its letters. A `minWidth` that it was given stays its own.
    style.minInlineSize = `${clientWidth / scale}px`
  }
}
