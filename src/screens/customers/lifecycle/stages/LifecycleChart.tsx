/*
 * Draws a bar for each stage with a trend line above the bars, and reports which stage is touched.
 * The chart doesn't keep the selection: a touch that starts and ends in the same column calls
 * onSelect, and the parent passes the new index back to move the highlight. Shares from 0 to 1 are
 * scaled to drawing units, while touches are measured in layout units.
 */
import { useId, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Svg, { Circle, Defs, G, Line, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg'
import type { LifecycleOverview } from '@/core/requests/lifecycle'
import { colors, dimensions } from '@/res'
import { fontFamily } from '@/res/fontFamily'
import { lifecycleStages, stageShares } from './lifecycleStages'

// The drawing is 1000 wide and 500 high, with a column of 200 for each stage.
const COLUMN = 200
/**
 * The y axis points down, so bars stand on y = 400 and a share of 1 would reach y = 0. The 100
 * units below hold the stage names.
 */
const HIGHEST = 400
/**
 * Lines at each quarter: a share of 0.25 ends at y = 300.
 */
const GRID = [0, 100, 200, 300, 400]
const TREND_COLOR = '#E9DCB5'

const width = dimensions.sw - 2 * dimensions.h
/**
 * Turns a touch's x into a stage. With a width of 350 a column is 70: x = 70 gives 0 and x = 71
 * gives 1. Math.max keeps x = 0 and anything left of the chart in stage 0. Right of the chart the
 * result is 5, which matches no stage.
 */
const stageAt = (x: number) => Math.max(1, Math.ceil(x / (width / lifecycleStages.length))) - 1

type LifecycleChartProps = {
  overview: LifecycleOverview
  /** The stage that is picked out. */
  index: number
  onSelect: (index: number) => void
}

/** The number of friends in each stage. A touch on the chart doesn't scroll the page. */
export function LifecycleChart({ overview, index, onSelect }: LifecycleChartProps) {
  // A ref, as remembering where the touch began needs no new render.
  const touchedStage = useRef(0)
  // With a minimum distance of 0 the pan takes hold at the touch itself and not after a movement,
  // which keeps the page from scrolling. The callbacks use a ref and a React callback, so they
  // have to run on the JS thread.
  const touch = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .maxPointers(1)
    .shouldCancelWhenOutside(false)
    .onBegin(({ x }) => {
      touchedStage.current = stageAt(x)
    })
    .onFinalize(({ x }) => {
      // A finger that slid to another column selects nothing, which leaves a way to take a touch
      // back.
      if (stageAt(x) === touchedStage.current) onSelect(touchedStage.current)
    })
  // null without friends; the grid and the names are then drawn without bars.
  const shares = stageShares(overview)
  return (
    <GestureDetector gesture={touch}>
      <View style={styles.chart} accessibilityLabel="生命周期分布">
        <Svg width={width} height={width / 2} viewBox="0 0 1000 500" style={styles.drawing}>
          {GRID.map((y) => (
            <Line
              key={y}
              x1={0}
              x2={1000}
              y1={y}
              y2={y}
              stroke={colors.line}
              strokeWidth={0.6}
              vectorEffect="non-scaling-stroke"
            />
          ))}
          {lifecycleStages.map(({ name }, stage) => (
            <Text
              key={name}
              x={COLUMN * stage + 46}
              y={468}
              fontSize={36}
              fontFamily={fontFamily}
              fill={colors.content}
            >
              {name}
            </Text>
          ))}
          {shares && <Bars heights={shares.map((share) => share * HIGHEST)} selected={index} />}
        </Svg>
      </View>
    </GestureDetector>
  )
}

/**
 * Draws in order, so the highlight lies at the back and the bars in front. The highlight's 64 + 72
 * / 2 and the bar's 84 + 32 / 2 both give 100, the middle of a column.
 */
function Bars({ heights, selected }: { heights: number[]; selected: number }) {
  // useId can contain characters that don't work inside url(#...), so only word characters are
  // kept.
  const gradientId = `stage${useId().replaceAll(/\W/g, '')}`
  // Each point floats 24 above its bar. A share of 0.25 in the second stage has a height of 100
  // and gives x = 300, y = 276.
  const points = heights.map((height, stage) => ({ x: COLUMN * stage + COLUMN / 2, y: HIGHEST - height - 24 }))
  return (
    <G>
      <Defs>
        <LinearGradient id={gradientId} x1="0" y1="1" x2="0" y2="0">
          <Stop offset="0" stopColor="#FF9B7B" />
          <Stop offset="1" stopColor="#FF6737" />
        </LinearGradient>
      </Defs>
      <Rect x={COLUMN * selected + 64} y={0} width={72} height={HIGHEST} fill="#FF6D3F" fillOpacity={0.1} />
      <Path
        d={`M${points.map(({ x, y }) => `${x} ${y}`).join('L')}`}
        fill="none"
        stroke={TREND_COLOR}
        strokeWidth={3}
      />
      {points.map(({ x, y }) => (
        <Circle key={x} cx={x} cy={y} r={6} fill={colors.white} stroke={TREND_COLOR} strokeWidth={3} />
      ))}
      {heights.map((height, stage) => (
        <Rect
          key={stage}
          x={COLUMN * stage + 84}
          y={HIGHEST - height}
          width={32}
          height={height}
          fill={`url(#${gradientId})`}
        />
      ))}
    </G>
  )
}

/**
 * The drawing ignores touches, so they land on the view around it, whose coordinates stageAt
 * expects.
 */
const styles = StyleSheet.create({
  chart: { width, height: width / 2, marginHorizontal: dimensions.h, marginVertical: 20 },
  drawing: { pointerEvents: 'none' },
})
