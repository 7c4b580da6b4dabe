import { useRef, useState } from 'react'
import type { ScrollViewProps } from 'react-native'

/** Tells whether the end of a scroll view has been in sight since the last reset. */
export function useEndReached(distance: number) {
  const [isReached, setIsReached] = useState(false)
  const place = useRef({ offset: 0, height: 0, content: 0 })
  const move = (change: Partial<typeof place.current>) => {
    const { offset, height, content } = Object.assign(place.current, change)
    if (height > 0 && content > 0 && content - offset - height <= distance) setIsReached(true)
  }
  const scrollProps: ScrollViewProps = {
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }) =>
      move({ offset: contentOffset.y, height: layoutMeasurement.height, content: contentSize.height }),
    onLayout: ({ nativeEvent }) => move({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_width, content) => move({ content }),
  }
  return { isReached, forget: () => setIsReached(false), scrollProps }
}
