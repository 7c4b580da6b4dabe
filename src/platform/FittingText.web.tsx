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
  const cut = elements.filter(isCut).map(({ style, clientWidth, scrollWidth }) => ({ style, clientWidth, scrollWidth }))
  for (const { style, clientWidth, scrollWidth } of cut) {
    const scale = (clientWidth - 1) / scrollWidth
    style.zoom = String(scale)
    // A width that the line was given would shrink with its letters. A `minWidth` that it was given stays its own.
    style.minInlineSize = `${clientWidth / scale}px`
  }
}

const line = document.createRange()

/** The widths are told in whole points, but a fraction too much already costs a line its last digits. */
function isCut(element: HTMLElement): boolean {
  if (element.scrollWidth > element.clientWidth) return true
  line.selectNodeContents(element)
  return line.getBoundingClientRect().width > element.getBoundingClientRect().width + 0.01
}
