import { useLayoutEffect, useRef } from 'react'
import { Text, type TextProps } from 'react-native'

/**
 * Browsers ignore `adjustsFontSizeToFit`. They would cut off the end of an amount, which would look like another
 * amount.
 */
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

/** `onLayout` would do as well, but is too slow for the many figures of a list that is being scrolled. */
const sizes = new ResizeObserver((changes) =>
  // Later, since browsers report an error when an observer changes the sizes that it observes.
  setTimeout(() => shrinkToFit(changes.map(({ target }) => target as HTMLElement))),
)

let waiting = new Set<HTMLElement>()

/** Texts that are drawn together are fitted together, before the browser paints them. */
function fitSoon(element: HTMLElement) {
  if (waiting.size === 0) {
    queueMicrotask(() => {
      shrinkToFit([...waiting])
      waiting = new Set()
    })
  }
  waiting.add(element)
}

/**
 * Reads all widths before it writes the first scale, since each read after a write makes the browser lay out the page
 * again.
 */
function shrinkToFit(elements: HTMLElement[]) {
  for (const { style } of elements) style.zoom = style.minInlineSize = ''
  const cut = elements.filter(isCut).map(({ style, clientWidth, scrollWidth }) => ({ style, clientWidth, scrollWidth }))
  for (const { style, clientWidth, scrollWidth } of cut) {
    const scale = (clientWidth - 1) / scrollWidth
    style.zoom = String(scale)
    // The zoom also shrinks a width that was set for the line, so this keeps the old width. The line's own `minWidth`
    // is another property, and stays when this one is removed.
    style.minInlineSize = `${clientWidth / scale}px`
  }
}

const line = document.createRange()

/** `scrollWidth` is in whole pixels, but even a fraction too much cuts off the last digits. */
function isCut(element: HTMLElement): boolean {
  if (element.scrollWidth > element.clientWidth) return true
  line.selectNodeContents(element)
  return line.getBoundingClientRect().width > element.getBoundingClientRect().width + 0.01
}
