import { Animated } from 'react-native'

type PageDotProps = {
  page: number
  /** How far the pages are scrolled. */
  scrollX: Animated.Value
  pageWidth: number
  size?: number
  /** How wide the dot is while its page is in view. */
  currentWidth: number
  color: string
  currentColor: string
}

/** Stands for a page of a pager: it grows and takes colour while its page comes in. */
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
