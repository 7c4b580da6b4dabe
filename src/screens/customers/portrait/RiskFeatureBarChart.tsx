import { useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import Svg, { G, Line, Text as SvgText } from 'react-native-svg'
import { validProgress } from '@/components/progressShares'
import type { LabelPercentItem } from '@/core/requests/portrait'
import { colors, dimensions } from '@/res'
import { fontFamily } from '@/res/fontFamily'

const WIDTH = dimensions.cw
const HEIGHT = 210
const TOP = 20
const BASE = HEIGHT - 20
const GRID = [0, 20, 40, 60, 80, 100]

const AnimatedLine = Animated.createAnimatedComponent(Line)
const AnimatedText = Animated.createAnimatedComponent(SvgText)

type RiskFeatureBarChartProps = {
  risks: LabelPercentItem[]
  /** The bars lie flat until somebody can see them grow. */
  isRevealed: boolean
  style?: StyleProp<ViewStyle>
}

/** Thin bars over a grid from 0 to 100 percent. */
export function RiskFeatureBarChart({ risks, isRevealed, style }: RiskFeatureBarChartProps) {
  const growth = useSharedValue(0)
  useEffect(() => {
    growth.set(isRevealed ? withTiming(1, { duration: 1600, easing: Easing.inOut(Easing.quad) }) : 0)
  }, [isRevealed, growth])
  const space = WIDTH / risks.length
  return (
    <View style={[styles.chart, style]}>
      <Svg width={WIDTH} height={HEIGHT}>
        {GRID.map((percent) => (
          <Line
            key={percent}
            x1={0}
            x2={WIDTH}
            y1={heightOf(percent)}
            y2={heightOf(percent)}
            stroke={colors.line}
            strokeDasharray={[1, 1]}
          />
        ))}
        {risks.map((risk, index) => (
          <Bar key={index} risk={risk} x={(index + 0.5) * space} width={0.035 * space} growth={growth} />
        ))}
      </Svg>
    </View>
  )
}

type BarProps = { risk: LabelPercentItem; x: number; width: number; growth: SharedValue<number> }

function Bar({ risk: { option_desc, percent }, x, width, growth }: BarProps) {
  const length = BASE - heightOf(percent)
  const share = `${Number(percent.toFixed(2))}%`
  const barProps = useAnimatedProps(() => ({ y2: BASE - length * growth.get() }))
  const textProps = useAnimatedProps(() => ({ y: BASE - length * growth.get() - 6 }))
  const text = { x, fontSize: 10, fontFamily, textAnchor: 'middle', fill: colors.title } as const
  return (
    <G>
      <AnimatedLine x1={x} x2={x} y1={BASE} stroke={colors.primaryLight} strokeWidth={width} animatedProps={barProps} />
      <AnimatedText {...text} animatedProps={textProps}>
        {share}
      </AnimatedText>
      <SvgText {...text} y={BASE + 14}>
        {option_desc}
      </SvgText>
    </G>
  )
}

const heightOf = (percent: number) => BASE - ((BASE - TOP) * validProgress(percent)) / 100

const styles = StyleSheet.create({ chart: { marginHorizontal: dimensions.h, marginVertical: 10 } })
