import { Animated } from 'react-native'

type PageDotProps = {
  page: number
  /** The distance that the pages are scrolled. */
  scrollX: Animated.Value
  pageWidth: number
  size?: number
  /** The width of the dot while its page is visible. */
  currentWidth: number
  color: string
  currentColor: string
}

/** The dot of a page. It grows and changes its colour while its page comes into view. */
export function PageDot({ page, scrollX, pageWidth, size = 4, currentWidth, color, currentColor }: PageDotProps) {
  const follow = <Output extends string | number>(rest: Output, current: Output) =>
    scrollX.interpolate({
      inputRange: [pageWidth * (page - 1), pageWidth * page, pageWidth * (page + 1)],
      outputRange: [rest, current, rest] as string[] | number[],
      extrapolate: 'clamp',
    })
  return (
    <Animated.View
      style={{
        width: follow(size, currentWidth),
        height: size,
        marginHorizontal: size / 2,
        borderRadius: size / 2,
        backgroundColor: follow(color, currentColor),
      }}
    />
  )
}
