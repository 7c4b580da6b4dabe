import { useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import Svg, { Line, Text as SvgText } from 'react-native-svg'
import { Text } from '@/components/basics'
import { validProgress } from '@/components/charts/progressShares'
import type { LabelPercentItem } from '@/core/requests/portrait'
import { colors, dimensions } from '@/res'
import { fontFamily } from '@/res/fontFamily'

const WIDTH = dimensions.cw
const HEIGHT = 210
const TOP = 20
const BASE = HEIGHT - 20
const SHARE_WIDTH = 60
const GRID = [0, 20, 40, 60, 80, 100]

const AnimatedLine = Animated.createAnimatedComponent(Line)

type RiskFeatureBarChartProps = {
  risks: LabelPercentItem[]
  /** False while the chart is out of sight; the bars grow when it appears. */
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
      {risks.map((risk, index) => (
        <Share key={index} risk={risk} x={(index + 0.5) * space} growth={growth} />
      ))}
    </View>
  )
}

type BarProps = { risk: LabelPercentItem; x: number; width: number; growth: SharedValue<number> }

function Bar({ risk: { option_desc, percent }, x, width, growth }: BarProps) {
  const length = BASE - heightOf(percent)
  const animatedProps = useAnimatedProps(() => ({ y2: BASE - length * growth.get() }))
  return (
    <>
      <AnimatedLine
        x1={x}
        x2={x}
        y1={BASE}
        stroke={colors.primaryLight}
        strokeWidth={width}
        animatedProps={animatedProps}
      />
      <SvgText x={x} y={BASE + 14} fontSize={10} fontFamily={fontFamily} textAnchor="middle" fill={colors.title}>
        {option_desc}
      </SvgText>
    </>
  )
}

/** Stands on top of its bar. */
function Share({ risk: { percent }, x, growth }: Omit<BarProps, 'width'>) {
  const length = BASE - heightOf(percent)
  const riding = useAnimatedStyle(() => ({ transform: [{ translateY: -length * growth.get() }] }))
  return (
    <Animated.View style={[styles.share, { left: x - SHARE_WIDTH / 2 }, riding]}>
      <Text style={styles.shareText}>{`${Number(percent.toFixed(2))}%`}</Text>
    </Animated.View>
  )
}

const heightOf = (percent: number) => BASE - ((BASE - TOP) * validProgress(percent)) / 100

const styles = StyleSheet.create({
  chart: { marginHorizontal: dimensions.h, marginVertical: 10 },
  share: { position: 'absolute', top: BASE - 18, width: SHARE_WIDTH, alignItems: 'center' },
  shareText: { fontSize: 10, lineHeight: 14, color: colors.title },
})
