import { useEffect } from 'react'
import Animated, { type SharedValue, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { type RingArc, type RingItem, ringArcs } from '@/components/ringArcs'
import { lappingArcs } from './premiumRing'

/** How the family's premium is shared among the members. The ring draws itself once it is started. */
export function InsuranceResultPieChart({ data, isStarted }: { data: RingItem[]; isStarted: boolean }) {
  const progress = useSharedValue(0)
  useEffect(() => {
    if (isStarted) progress.set(withTiming(1, { duration: 1000 }))
  }, [isStarted, progress])

  // The round ends of an arc without length would still be drawn.
  const shares = data.filter(({ value }) => value > 0)
  const { arcs, end } = lappingArcs(ringArcs(shares, CENTRE, RADIUS), CENTRE, RADIUS)
  return (
    <Svg width={SIZE} height={SIZE}>
      {arcs.map((arc) => (
        <Arc key={arc.startAngle} arc={arc} from={0} progress={progress} />
      ))}
      <Arc arc={end} from={0.5} progress={progress} />
    </Svg>
  )
}

const AnimatedPath = Animated.createAnimatedComponent(Path)

/** Drawn from its beginning, in the time between `from` and 1. */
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

const SIZE = 130
const CENTRE = { x: SIZE / 2, y: SIZE / 2 }
const RADIUS = 51.2
