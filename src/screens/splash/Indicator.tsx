/*
 * Lays a row of dots over a horizontal pager and fades it out as the first page is scrolled away.
 * Both the fade and the dots follow the owner's `scrollX`, so no page number is kept here.
 */
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { PageDot } from '@/components/tabs/PageDot'
import { colors } from '@/res'

type Props = {
  style?: StyleProp<ViewStyle>
  items: readonly unknown[]
  scrollX: Animated.Value
  /** The width of one page. */
  sliderWidth: number
  color?: string
  indicatorColor?: string
}

/** The guide's page dots; they are gone on the second page, where the button stands. */
export function Indicator({
  style,
  items,
  scrollX,
  sliderWidth,
  color = '#E5E5E5',
  indicatorColor = colors.primary,
}: Props) {
  // With a width of 400, an offset of 100 gives an opacity of 0.75 and 400 gives 0. The clamp
  // keeps it at 0 on later pages.
  const opacity = scrollX.interpolate({ inputRange: [0, sliderWidth], outputRange: [1, 0], extrapolate: 'clamp' })
  return (
    <Animated.View style={[styles.row, { opacity }, style]}>
      {items.map((_item, page) => (
        <PageDot
          key={page}
          page={page}
          scrollX={scrollX}
          pageWidth={sliderWidth}
          size={6}
          currentWidth={12}
          color={color}
          currentColor={indicatorColor}
        />
      ))}
    </Animated.View>
  )
}

/**
 * The row spans the full width above the pages, so it has to let touches through to them.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 95,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
})
