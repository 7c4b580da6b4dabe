import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent, useRef, useState } from 'react'
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import type { ScrollView } from '@/components/basics'

type CarouselOptions = {
  count: number
  /** The width of a page. */
  width: number
  /** Milliseconds until the next page. */
  interval: number
  /**
   * The first page follows the last. For that, the view holds a copy of the last page before all others, and one of the
   * first page behind them.
   */
  loops?: boolean
}

/** Milliseconds without movement after which the scrolling counts as ended: browsers don't report its end. */
const REST = 120

/**
 * For a horizontal scroll view whose pages turn by themselves, while nobody touches them and their screen is in front.
 * Returns the `props` of the view, the current page and, animated, the scroll position.
 */
export function useCarousel({ count, width, interval, loops = false }: CarouselOptions) {
  const view = useRef<ScrollView>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const offset = useRef(0)
  const holds = useRef(new Set<string>())
  const [scrollX] = useState(() => new Animated.Value(0))
  const [page, setPage] = useState(0)

  const wait = (milliseconds: number, then: () => void) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(then, milliseconds)
  }
  const place = () => Math.round(offset.current / width)
  const show = (next: number) => view.current?.scrollTo({ x: next * width, animated: true })
  const jump = (next: number) => {
    offset.current = next * width
    view.current?.scrollTo({ x: offset.current, animated: false })
  }

  const turn = () => {
    show(loops ? place() + 1 : (place() + 1) % count)
    wait(interval, turn)
  }
  const rest = () => {
    if (holds.current.size > 0 || count < 2) return
    // From the copy to the page itself, which looks the same.
    if (loops && place() === 0) jump(count)
    if (loops && place() > count) jump(1)
    wait(interval, turn)
  }
  const hold = (why: string) => {
    holds.current.add(why)
    clearTimeout(timer.current)
  }
  const release = (why: string) => {
    holds.current.delete(why)
    wait(REST, rest)
  }
  const start = useEffectEvent(() => {
    if (loops && offset.current === 0) jump(1)
    release('away')
  })
  const stop = useEffectEvent(() => hold('away'))
  useFocusEffect(
    useCallback(() => {
      start()
      return () => stop()
    }, []),
  )

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.x
    setPage(loops ? (place() - 1 + count) % count : place())
    wait(REST, rest)
  }
  const props = {
    ref: view,
    horizontal: true,
    pagingEnabled: true,
    bounces: false,
    showsHorizontalScrollIndicator: false,
    scrollEventThrottle: 16,
    // A phone lays the pages out too late for the first jump.
    contentOffset: loops ? { x: width, y: 0 } : undefined,
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver: false,
      listener: onScroll,
    }),
    // The app gets no end of a touch once the phone takes it for a drag.
    onTouchStart: () => hold('touch'),
    onTouchEnd: () => release('touch'),
    onTouchCancel: () => release('touch'),
    onScrollBeginDrag: () => hold('drag'),
    onScrollEndDrag: () => release('drag'),
  }
  return { props, page, scrollX }
}
