import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native'
import { canUseNativeDriver } from '@/res/device'
import { Text } from './basics'
import { type MarqueeRun, marqueeRun } from './marqueeRun'

export type MarqueeItem = { label: string; value: string }

type MarqueeHorizontalProps = {
  /** Texts that are shown side by side. Only their values are drawn. */
  textList?: MarqueeItem[]
  /** In pixels a second. At 0, each run takes `duration` milliseconds. */
  speed?: number
  duration?: number
  width?: number
  height?: number
  direction?: MarqueeRun['direction']
  /** Shows the characters of each value in reverse order. */
  reverse?: boolean
  /** The gap between two items. */
  separator?: number
  textStyle?: StyleProp<TextStyle>
  bgContainerStyle?: StyleProp<ViewStyle>
  onTextClick?: (item: MarqueeItem) => void
}

/** Moves texts through a box that is too narrow for them. Texts that fit don't move. */
export function MarqueeHorizontal({
  textList = [],
  speed = 0,
  duration = 10000,
  width = 375,
  height = 50,
  direction = 'left',
  reverse = false,
  separator = 20,
  textStyle,
  bgContainerStyle,
  onTextClick,
}: MarqueeHorizontalProps) {
  const [offset] = useState(() => new Animated.Value(0))
  const [textWidth, setTextWidth] = useState(0)
  const isFirst = useRef(true)
  const content = textList.map(({ value }) => value).join('\n')

  const nextRun = useEffectEvent(() => {
    const run = marqueeRun({ direction, isFirst: isFirst.current, boxWidth: width, textWidth, speed, duration })
    isFirst.current = false
    offset.setValue(run.from)
    Animated.timing(offset, {
      toValue: run.to,
      duration: run.duration,
      easing: Easing.linear,
      useNativeDriver: canUseNativeDriver,
    }).start(({ finished }) => finished && nextRun())
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text starts a run of its own
  useEffect(() => {
    if (textWidth > width) nextRun()
    else offset.setValue(0)
    return () => offset.stopAnimation()
  }, [content, textWidth, width, offset])

  // The row must be in a view that is wider than all texts together.
  const ampleWidth = content.length * 2 * (StyleSheet.flatten(textStyle)?.fontSize ?? 16) + separator * textList.length
  return (
    <View style={[styles.box, { width, height }, bgContainerStyle]}>
      <View style={[styles.track, { width: ampleWidth }]}>
        <Animated.View
          style={[styles.row, { gap: separator, transform: [{ translateX: offset }] }]}
          onLayout={({ nativeEvent }) => setTextWidth(nativeEvent.layout.width)}
        >
          {textList.map((item, index) => (
            <TouchableOpacity key={index} activeOpacity={0.9} onPress={() => onTextClick?.(item)}>
              <Text numberOfLines={1} style={[styles.text, textStyle]}>
                {reverse ? [...item.value].reverse().join('') : item.value}
              </Text>
            </TouchableOpacity>
          ))}
        </Animated.View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  track: { flexDirection: 'row', flexShrink: 0 },
  row: { flexDirection: 'row', flexShrink: 0 },
  text: { fontSize: 16, color: '#000000' },
})
