import { useEffect } from 'react'
import { View } from 'react-native'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import Svg, { Circle } from 'react-native-svg'
import { colors } from '@/res'
import { reachedShare } from './overviewRules'

type Share = number | null
type FamilyAssetPieChartProps = {
  /** `Zq` is the account for high returns, `Wj` that for steady growth, `Lh` that for cash. */
  currentZq: Share
  suggestZq: Share
  currentWj: Share
  suggestWj: Share
  currentLh: Share
  suggestLh: Share
}

const SIZE = 130
const STROKE = 23
const RADIUS = SIZE / 2 - 17.25
const RING = 2 * Math.PI * RADIUS
const GAP = 8
const SLICE = (RING - 3 * GAP) / 3

const AnimatedCircle = Animated.createAnimatedComponent(Circle)

/** Three equal slices, each filled by the share of the suggested amount that its account has reached. */
export function FamilyAssetPieChart(props: FamilyAssetPieChartProps) {
  const progress = useSharedValue(0)
  useEffect(() => {
    progress.set(withTiming(1, { duration: 600, easing: Easing.inOut(Easing.quad) }))
  }, [progress])

  const slices = [
    { color: '#3983FF', reached: reachedShare(props.currentZq, props.suggestZq) },
    { color: '#FFCC3A', reached: reachedShare(props.currentWj, props.suggestWj) },
    { color: '#FE903B', reached: reachedShare(props.currentLh, props.suggestLh) },
  ]
  return (
    <View>
      <Svg width={SIZE} height={SIZE}>
        {slices.map(({ color, reached }, index) => (
          <Slice key={color} start={120 * index - 90} color={color} reached={reached} progress={progress} />
        ))}
      </Svg>
    </View>
  )
}

type SliceProps = { start: number; color: string; reached: number; progress: SharedValue<number> }

function Slice({ start, color, reached, progress }: SliceProps) {
  const animatedProps = useAnimatedProps(() => ({ strokeDashoffset: RING - SLICE * reached * progress.get() }))
  const ring = {
    cx: SIZE / 2,
    cy: SIZE / 2,
    r: RADIUS,
    fill: 'none',
    strokeWidth: STROKE,
    strokeDasharray: [RING, RING],
    transform: `rotate(${start} ${SIZE / 2} ${SIZE / 2})`,
  }
  return (
    <>
      <Circle {...ring} stroke={colors.background} strokeDashoffset={RING - SLICE} />
      {reached > 0 && <AnimatedCircle {...ring} stroke={color} animatedProps={animatedProps} />}
    </>
  )
}
