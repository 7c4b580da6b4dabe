/*
 * Measures the bar, has slantedShares work out the outlines of both parts for that size, and
 * slides the parts in from the two sides. The slide is driven by one animated value, which runs
 * from 0 to 1 once after mounting. Both parts are drawn at their final place and only shifted, so
 * their outlines don't change during the slide.
 */
import { useEffect, useId, useState } from 'react'
import { Animated, Easing, type LayoutRectangle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg'
import { colors } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { slantedShares } from './slantedShares'

/**
 * The first colour lies at the part's `from` edge and the second at its `to` edge.
 */
type Colors = readonly [from: string, to: string]

type LinearGradientRateBarProps = {
  /** The two shares in percent. */
  leftProgress: number
  rightProgress: number
  leftColors?: Colors
  rightColors?: Colors
  /** True for a join like "/", false for one like "\". */
  leftOblique?: boolean
  /** The space that each part leaves at the join. */
  space?: number
  style?: StyleProp<ViewStyle>
}

/** Two shares that grow from both sides until they meet at a slanted join. */
export function LinearGradientRateBar({
  leftProgress,
  rightProgress,
  leftColors = ['rgb(116, 217, 255)', 'rgb(0, 162, 255)'],
  rightColors = ['rgb(255, 155, 123)', 'rgb(255, 103, 55)'],
  leftOblique = true,
  space = 1,
  style,
}: LinearGradientRateBarProps) {
  // Undefined until the first layout. Until then only the empty track is visible, as the outlines
  // depend on the measured size.
  const [layout, setLayout] = useState<LayoutRectangle>()
  // The initializer runs once, so every render gets the same value and the animation isn't lost.
  const [entrance] = useState(() => new Animated.Value(0))

  // Starts on mounting and doesn't wait for the layout. New shares later are drawn at once,
  // without another slide.
  useEffect(() => {
    const easing = Easing.out(Easing.ease)
    Animated.timing(entrance, {
      toValue: 1,
      duration: 300,
      delay: 200,
      easing,
      useNativeDriver: canUseNativeDriver,
    }).start()
  }, [entrance])

  return (
    <View style={[style, styles.bar]} onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}>
      {layout && (
        <Parts
          layout={layout}
          entrance={entrance}
          leftColors={leftColors}
          rightColors={rightColors}
          shares={slantedShares({
            width: layout.width,
            height: layout.height,
            leftPercent: leftProgress,
            rightPercent: rightProgress,
            space,
            isLeaningRight: leftOblique,
          })}
        />
      )}
    </View>
  )
}

type PartsProps = {
  layout: LayoutRectangle
  entrance: Animated.Value
  leftColors: Colors
  rightColors: Colors
  shares: ReturnType<typeof slantedShares>
}

function Parts({ layout: { width, height }, entrance, leftColors, rightColors, shares }: PartsProps) {
  const gradientId = useId()
  // Each part starts just outside the bar. In a bar 200 wide, a right part from 120 starts 80
  // further right, with its edge at 200; a left part that ends at 118 starts at -118. A share
  // without a part is skipped below.
  const parts = [
    { part: shares.left, colors: leftColors, comesFrom: -(shares.left?.to ?? 0) },
    { part: shares.right, colors: rightColors, comesFrom: width - (shares.right?.from ?? 0) },
  ]
  return parts.map(({ part, colors: [from, to], comesFrom }, index) => {
    const translateX = entrance.interpolate({ inputRange: [0, 1], outputRange: [comesFrom, 0] })
    return (
      part && (
        <Animated.View key={index} style={[styles.part, { transform: [{ translateX }] }]}>
          <Svg width={width} height={height}>
            <Defs>
              <LinearGradient
                id={`${gradientId}${index}`}
                gradientUnits="userSpaceOnUse"
                x1={part.from}
                x2={part.to}
                y1={0}
                y2={0}
              >
                <Stop offset="0" stopColor={from} />
                <Stop offset="1" stopColor={to} />
              </LinearGradient>
            </Defs>
            <Path d={part.path} fill={`url(#${gradientId}${index})`} />
          </Svg>
        </Animated.View>
      )
    )
  })
}

/**
 * The clipping of the bar hides the parts while they are still outside.
 */
const styles = StyleSheet.create({
  bar: { overflow: 'hidden', margin: 0, padding: 0, backgroundColor: colors.background },
  part: { position: 'absolute', top: 0, left: 0 },
})
