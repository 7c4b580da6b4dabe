/*
 * Draws a scale, layered bars and a crosshair as stacked views that share the coordinates of
 * barFrame. A finger sets isTouched and touchX, from which a single index is derived. That index
 * places the crosshair, moves the bright copy of the selected bar, and picks the row that is
 * written to selectData. The bars arrive already laid out, so rows, bars and barWidth have to come
 * from the same list and the same width.
 */
import { useEffect, useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import Svg, { Defs, Line, LinearGradient, Path, Stop, Text as SvgText } from 'react-native-svg'
import { colors, dimensions } from '@/res'
import { fontFamily } from '@/res/fontFamily'
import { type BarLabel, barFrame, type ChartBarObj, generateLeftDatas, heightOf, nearestBar } from './BarChartGeometry'

/** The colours at the bottom and at the top of a bar. */
type Paint = readonly [string, string]

/** One bar for each row. Later layers are drawn over earlier ones. */
export type BarLayer = { bars: ChartBarObj[]; paint: Paint; selectedPaint: Paint }

type BarChartProps<Row> = {
  /**
   * Row i belongs to bar i, since an index found among the bars of the first layer looks up the
   * row.
   */
  rows: Row[]
  /** The crosshair follows the bars of the first layer. */
  layers: [BarLayer, ...BarLayer[]]
  /**
   * Has to be the width with which the bars were laid out. It sizes both the outlines and the
   * window around the selected bar.
   */
  barWidth: number
  /** The value of the highest grid line. */
  top: number
  /**
   * No two labels may have the same x, as it serves as their key.
   */
  labels: BarLabel[]
  /**
   * Without the grid only the base line is drawn, but the values of all five steps stay.
   */
  hasGrid?: boolean
  /** Draws a dashed line at this value. */
  target?: number
  /** The row under the finger, or the last row if there is no finger. */
  selectData: SharedValue<Row | null>
}

/**
 * Bars that grow once and show their values under a finger. The crosshair moves on the UI thread, so nothing is drawn
 * again while a finger moves. Moving it up or down scrolls the page.
 */
export function BarChart<Row>({
  rows,
  layers,
  barWidth,
  top,
  labels,
  hasGrid = false,
  target = 0,
  selectData,
}: BarChartProps<Row>) {
  const { bars } = layers[0]
  const isTouched = useSharedValue(false)
  const touchX = useSharedValue(0)
  // Without a finger this is the last bar. Without bars it is -1, which finds neither a row nor a
  // bar, so selectData becomes null and the crosshair stays hidden.
  const index = useDerivedValue(() => (isTouched.value ? nearestBar(bars, touchX.value) : bars.length - 1))
  useAnimatedReaction(
    () => rows[index.value] ?? null,
    (row) => {
      selectData.value = row
    },
  )

  // Serves the first touch and the later moves alike. x is measured from the chart's own view, as
  // are the positions of the bars, so no conversion is needed.
  const follow = ({ x }: { x: number }) => {
    'worklet'
    isTouched.value = true
    touchX.value = x
  }
  // The crosshair appears on touch, before the pan is active. Five points sideways activate the
  // pan, while ten points up or down make it fail and leave the movement to the page. onFinalize
  // runs in either case, so the crosshair can't stay behind after a scroll.
  const drag = Gesture.Pan()
    .activeOffsetX([-5, 5])
    .failOffsetY([-10, 10])
    .onBegin(follow)
    .onUpdate(follow)
    .onFinalize(() => {
      isTouched.value = false
    })

  const growth = useSharedValue(0)
  const hasRows = rows.length > 0
  // Depends on whether there are rows, not on the rows themselves. A chart that starts empty grows
  // when its rows arrive, and other rows later don't start the growth again.
  useEffect(() => {
    if (hasRows) growth.set(withDelay(200, withTiming(1, { duration: 600, easing: Easing.inOut(Easing.ease) })))
  }, [hasRows, growth])
  const growing = useAnimatedStyle(() => ({ transform: [{ scaleY: growth.value }] }))

  // Shows a part of the same bars in brighter colours.
  const windowPlace = useAnimatedStyle(() => ({
    opacity: index.value < 0 ? 0 : 1,
    transform: [{ translateX: (bars[index.value]?.x ?? 0) - barWidth / 2 }],
  }))
  // Undoes the shift of the window, so that the bright bars lie exactly over the pale ones. With a
  // bar at 100 and a width of 12, the window moves by 94 and its content by -94.
  const viewPlace = useAnimatedStyle(() => ({
    transform: [{ translateX: barWidth / 2 - (bars[index.value]?.x ?? 0) }],
  }))

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View role="img" aria-label="柱状图" style={styles.chart}>
        <Scale top={top} labels={labels} hasGrid={hasGrid} />
        <Animated.View style={[styles.bars, growing]}>
          <Bars layers={layers} width={barWidth} />
          <Animated.View style={[styles.window, { width: barWidth }, windowPlace]}>
            <Animated.View style={viewPlace}>
              <Bars layers={layers} width={barWidth} isSelected />
            </Animated.View>
          </Animated.View>
        </Animated.View>
        {target > 0 && target <= top && <TargetLine y={heightOf(target, top)} />}
        <Crosshair bars={bars} index={index} isShown={isTouched} />
      </View>
    </GestureDetector>
  )
}

/**
 * The lines stand at fixed quarters of the height, so their y values are distinct keys whatever
 * top is. Step 0 gives exactly the base, which is why the filter can compare with ===.
 */
function Scale({ top, labels, hasGrid }: { top: number; labels: BarLabel[]; hasGrid: boolean }) {
  const lines = generateLeftDatas(top)
  const { left, right, base } = barFrame
  return (
    <Svg width={barFrame.width} height={barFrame.height}>
      {lines
        .filter(({ y }) => hasGrid || y === base)
        .map(({ y }) => (
          <Line key={y} x1={left} x2={right} y1={y} y2={y} stroke={colors.line} strokeWidth={1} />
        ))}
      {lines.map(({ y, text }) => (
        <SvgText key={y} {...small} x={barFrame.valuesTo} y={y + 3.5} textAnchor="end">
          {text}
        </SvgText>
      ))}
      {labels.map(({ text, ...place }) => (
        <SvgText key={place.x} {...small} {...place} y={barFrame.datesY}>
          {text}
        </SvgText>
      ))}
    </Svg>
  )
}

function Bars({ layers, width, isSelected = false }: { layers: BarLayer[]; width: number; isSelected?: boolean }) {
  // The chart holds two copies of the bars with different paints, so each copy needs gradient ids
  // of its own. Characters other than letters, digits and underscores are removed to keep the id
  // usable inside url(#…).
  const id = `bars${useId().replaceAll(/\W/g, '')}`
  return (
    <Svg width={barFrame.width} height={barFrame.base}>
      <Defs>
        {layers.map(({ paint, selectedPaint }, layer) => {
          // The gradient runs from y 1 to y 0, so the first colour is at the bottom.
          const [from, to] = isSelected ? selectedPaint : paint
          return (
            <LinearGradient key={layer} id={`${id}${layer}`} x1="0" x2="0" y1="1" y2="0">
              <Stop offset="0" stopColor={from} />
              <Stop offset="1" stopColor={to} />
            </LinearGradient>
          )
        })}
      </Defs>
      {layers.map(({ bars }, layer) =>
        bars.map((bar, index) => (
          <Path
            key={`${layer}.${index}`}
            d={outline(bar, width)}
            fill={bar.length > 0 ? `url(#${id}${layer})` : NOTHING}
          />
        )),
      )}
    </Svg>
  )
}

/** An upright bar with a rounded top. A value of 0 is a stub on the base line. */
function outline({ x, length }: ChartBarObj, width: number): string {
  const height = length || 1
  // Keeps the two corners from overlapping on narrow or low bars. A bar 12 wide and 2 high gets
  // corners of 1 and a straight top of 10; the path then goes up 1, around, along and down again.
  const round = Math.min(3, width / 2, height / 2)
  const straight = width - 2 * round
  return [
    `M${x - width / 2} ${barFrame.base}`,
    `v${round - height}q0 ${-round} ${round} ${-round}`,
    `h${straight}q${round} 0 ${round} ${round}`,
    `v${height - round}z`,
  ].join('')
}

/**
 * Has a canvas outside the growing view, so the line stands at its final height while the bars
 * still grow.
 */
function TargetLine({ y }: { y: number }) {
  return (
    <Svg width={barFrame.width} height={barFrame.height} style={styles.cover}>
      <Line {...targetStroke} x1={barFrame.left} x2={barFrame.right} y1={y} y2={y} />
    </Svg>
  )
}

type CrosshairProps = { bars: ChartBarObj[]; index: SharedValue<number>; isShown: SharedValue<boolean> }

function Crosshair({ bars, index, isShown }: CrosshairProps) {
  // All three parts read this one value, so they move and vanish together. A missing bar gives
  // opacity 0, whatever the finger does.
  const place = useDerivedValue(() => {
    const bar = bars[index.value]
    return { x: bar?.x ?? 0, y: bar?.touchY ?? 0, opacity: bar && isShown.value ? 1 : 0 }
  })
  const upright = useAnimatedStyle(() => ({
    opacity: place.value.opacity,
    transform: [{ translateX: place.value.x }],
  }))
  const level = useAnimatedStyle(() => ({
    opacity: place.value.opacity,
    transform: [{ translateY: place.value.y }],
  }))
  // Half of the dot's size is taken off, so that its middle and not its corner lies on the
  // crossing.
  const dot = useAnimatedStyle(() => ({
    opacity: place.value.opacity,
    transform: [{ translateX: place.value.x - DOT / 2 }, { translateY: place.value.y - DOT / 2 }],
  }))
  return (
    <>
      <Animated.View style={[styles.upright, upright]} />
      <Animated.View style={[styles.level, level]} />
      <Animated.View style={[styles.dot, dot]} />
    </>
  )
}

/**
 * Exported so that a legend can show the same dashes as the line in the chart.
 */
export const targetStroke = { stroke: '#CA8C5F', strokeWidth: 1, strokeDasharray: [3.5, 3.5] }
const CROSSHAIR_COLOR = '#89681D'
/**
 * Fills the stub of a bar whose length is 0, in place of the layer's gradient.
 */
const NOTHING = '#E0E0E1'
const DOT = 8

const small = { fontFamily, fontSize: 10, fill: colors.contentLight }

/**
 * The upright line starts 8 above the highest bar and still ends at the base: with a top of 16 and
 * a base of 180 it runs from 8 over a height of 172.
 */
const styles = StyleSheet.create({
  chart: { alignSelf: 'center', width: barFrame.width, height: barFrame.height, userSelect: 'none' },
  // Ends at the base line, from which the bars grow.
  bars: { position: 'absolute', top: 0, left: 0, height: barFrame.base, transformOrigin: 'bottom' },
  window: { position: 'absolute', top: 0, left: 0, height: barFrame.base, overflow: 'hidden' },
  cover: { position: 'absolute', top: 0, left: 0 },
  // A browser may not draw a view as thin as this, but it draws a border.
  upright: {
    position: 'absolute',
    top: barFrame.top - 8,
    left: 0,
    height: barFrame.base - barFrame.top + 8,
    borderLeftWidth: dimensions.hair,
    borderColor: CROSSHAIR_COLOR,
  },
  level: {
    position: 'absolute',
    top: 0,
    left: barFrame.left,
    width: barFrame.right - barFrame.left,
    borderTopWidth: dimensions.hair,
    borderColor: CROSSHAIR_COLOR,
  },
  dot: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    borderWidth: 1,
    borderColor: CROSSHAIR_COLOR,
    backgroundColor: colors.white,
  },
})
