import { useLayoutEffect, useRef } from 'react'
import { Text, type TextProps } from 'react-native'

/** A browser would cut the line short, and make another amount of it. */
export function FittingText(props: TextProps) {
  const text = useRef<Text & HTMLElement>(null)
  useLayoutEffect(() => {
    if (text.current) shrink(text.current)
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
  setTimeout(() => {
    for (const { target } of changes) shrink(target as HTMLElement)
  }),
)

function shrink(element: HTMLElement) {
  element.style.zoom = element.style.minWidth = ''
  const { clientWidth, scrollWidth } = element
  if (scrollWidth <= clientWidth) return
  const scale = (clientWidth - 1) / scrollWidth
  element.style.zoom = String(scale)
  // A width that the line was given would shrink with its letters.
  element.style.minWidth = `${clientWidth / scale}px`
}
