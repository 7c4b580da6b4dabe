import { useEffect } from 'react'
import Animated, { type SharedValue, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import type { RingArc, RingItem } from '@/components/charts/ringArcs'
import { generateDPs, getSpecialDP, RING_SIZE } from './premiumRing'

/** The members' shares of the family's premium, as a ring that is drawn once it is started. */
export function InsuranceResultPieChart({ data, startAnimated }: { data: RingItem[]; startAnimated: boolean }) {
  const progress = useSharedValue(0)
  useEffect(() => {
    if (startAnimated) progress.set(withTiming(1, { duration: 1000 }))
  }, [startAnimated, progress])

  // The round ends of an arc without length would still be drawn.
  const shares = data.filter(({ value }) => value > 0)
  const arcs = generateDPs(shares)
  return (
    <Svg width={RING_SIZE} height={RING_SIZE}>
      {arcs.map((arc) => (
        <Arc key={arc.startAngle} arc={arc} from={0} progress={progress} />
      ))}
      <Arc arc={getSpecialDP(arcs[0]!)} from={0.5} progress={progress} />
    </Svg>
  )
}

const AnimatedPath = Animated.createAnimatedComponent(Path)

/** An arc that is drawn from its beginning while `progress` runs from `from` to 1. */
function Arc({
  arc: { d, color, arcLength },
  from,
  progress,
}: {
  arc: RingArc
  from: number
  progress: SharedValue<number>
}) {
  const animatedProps = useAnimatedProps(() => {
    const drawn = Math.max(0, (progress.get() - from) / (1 - from))
    return { strokeDashoffset: arcLength * (1 - drawn), strokeOpacity: drawn > 0 ? 1 : 0 }
  })
  return (
    <AnimatedPath
      d={d}
      fill="none"
      stroke={color}
      strokeWidth={23}
      strokeLinecap="round"
      strokeDasharray={[arcLength, arcLength]}
      animatedProps={animatedProps}
    />
  )
}
