/*
 * Draws one bar per time slot over a grid of horizontal lines with their values. The counts give
 * the scale, and the lines, the values and the bars all get their height from its top mark, so
 * they stay aligned. The bars have a drawing of their own above the grid, which lets them grow
 * from the baseline while the grid stands still. The time labels are ordinary text in a row below.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import Svg, { Line, Rect, Text as SvgText } from 'react-native-svg'
import { Text } from '@/components/basics'
import { SubtitleView } from '@/components/SubtitleView'
import type { VisitTrendSlot } from '@/core/requests/visitors'
import { colors, dimensions } from '@/res'
import { fontFamily } from '@/res/fontFamily'
import { markText, slotScale } from './slotScale'

type VisitTrendsBarChartProps = { title: string; barColor: string; visitorChartList: VisitTrendSlot[] }

/** The visits in each part of the day. */
export function VisitTrendsBarChart({ title, barColor, visitorChartList: slots }: VisitTrendsBarChartProps) {
  // `slotScale` returns marks for an empty list too, and its top is at least 1, so `heightOf`
  // never divides by zero. A highest count of 10 gives a top of 12, so that bar reaches 10/12 of
  // the height between BASE and TOP.
  const scale = slotScale(slots.map(({ count }) => count))
  const top = scale.at(-1)!
  const heightOf = (value: number) => (value / top) * (BASE - TOP)
  // The lower limit of 1 avoids a division by zero when there are no slots. With a WIDTH of 360
  // and 8 slots, a slot is 40 wide and a bar 8.8. The first bar then starts at 40 + 20 - 4.4 =
  // 55.6, centred in its slot.
  const slotWidth = (WIDTH - LEFT) / Math.max(1, slots.length)
  const barWidth = slotWidth * 0.22

  const growth = useSharedValue(0)
  // Runs once per mount, because the shared value keeps its identity. New counts in a mounted
  // chart change the bars without growing them again; replaying the growth takes a remount.
  useEffect(() => growth.set(withTiming(1, { duration: 600, easing: Easing.inOut(Easing.ease) })), [growth])
  const growing = useAnimatedStyle(() => ({ transform: [{ scaleY: growth.get() }] }))

  return (
    <View style={styles.panel}>
      <SubtitleView title={title} style={styles.title} />
      <View>
        <Svg width={WIDTH} height={HEIGHT}>
          {scale.map((value) => (
            <Line
              key={value}
              x1={LEFT}
              x2={WIDTH}
              y1={BASE - heightOf(value)}
              y2={BASE - heightOf(value)}
              stroke={colors.line}
            />
          ))}
          {scale.map((value) => (
            <SvgText key={value} {...valueText} x={LEFT - 8} y={BASE - heightOf(value) + 4}>
              {markText(value, top)}
            </SvgText>
          ))}
        </Svg>
        <Animated.View style={[styles.bars, growing]}>
          <Svg width={WIDTH} height={BASE}>
            {slots.map(({ count }, index) => (
              <Rect
                key={index}
                x={LEFT + (index + 0.5) * slotWidth - barWidth / 2}
                y={BASE - heightOf(count)}
                width={barWidth}
                height={heightOf(count)}
                rx={Math.min(2, heightOf(count) / 2)}
                fill={barColor}
              />
            ))}
          </Svg>
        </Animated.View>
      </View>
      <View style={styles.slots}>
        {slots.map(({ from, to }, index) => (
          <Text key={index} style={styles.slot}>{`${from}\n~\n${to}`}</Text>
        ))}
      </View>
    </View>
  )
}

/**
 * The component reads these constants only when it renders, so they can stand below it. BASE is
 * the y of the zero line and TOP that of the highest mark.
 */
const WIDTH = dimensions.cw
const HEIGHT = (dimensions.sw * 7) / 15
const LEFT = 40
const TOP = 8
const BASE = HEIGHT - 6

const valueText = { fontFamily, fontSize: 11, fill: colors.contentLight, textAnchor: 'end' } as const

/**
 * `bars` must be exactly BASE high: its bottom is the origin of the scaling, so the zero line
 * stays in place while the bars grow. `slots` starts at LEFT and divides the rest equally, which
 * puts each label under its bar.
 */
const styles = StyleSheet.create({
  panel: { width: WIDTH, marginHorizontal: dimensions.h, paddingTop: 12 },
  title: { paddingHorizontal: 0, paddingBottom: 14 },
  bars: { position: 'absolute', top: 0, left: 0, height: BASE, transformOrigin: 'bottom' },
  slots: { flexDirection: 'row', marginTop: 4, marginLeft: LEFT },
  slot: {
    flex: 1,
    fontSize: 11,
    lineHeight: 14,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: colors.contentLight,
  },
})
