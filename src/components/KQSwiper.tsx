import { Children, type ReactNode, useState } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

type KQSwiperProps = {
  /** The width of one page. */
  width: number
  /** One child a page. */
  children?: ReactNode
  showIndicator?: boolean
  style?: StyleProp<ViewStyle>
}

/** Pages side by side, with dots that grow and take colour as their page comes in. */
export function KQSwiper({ width, children, showIndicator = true, style }: KQSwiperProps) {
  const [offset] = useState(() => new Animated.Value(0))
  return (
    <View style={[{ width }, style]}>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={{ width }}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver: false })}
      >
        {Children.map(children, (page) => (
          <View style={{ width }}>{page}</View>
        ))}
      </Animated.ScrollView>
      {showIndicator && (
        <View style={styles.dots}>
          {Children.map(children, (_page, index) => (
            <Animated.View style={[styles.dot, dotStyle(offset, width, index)]} />
          ))}
        </View>
      )}
    </View>
  )
}

function dotStyle(offset: Animated.Value, width: number, index: number) {
  const follow = <Output extends string | number>(rest: Output, current: Output) =>
    offset.interpolate({
      inputRange: [width * (index - 1), width * index, width * (index + 1)],
      outputRange: [rest, current, rest] as string[] | number[],
      extrapolate: 'clamp',
    })
  return { width: follow(4, 8), backgroundColor: follow('rgb(229, 229, 229)', 'rgb(198, 155, 58)') }
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 8 },
  dot: { height: 4, borderRadius: 2, marginHorizontal: 2 },
})
