import Svg, { Path } from 'react-native-svg'
import { ringArcs } from '@/components/charts/ringArcs'

const RADIUS = 45

type AssetsRatioPieChartProps = { /** In percent. */ share: number | null; color: string; restColor: string }

/** One share of a whole, from the top clockwise. */
export function AssetsRatioPieChart({ share, color, restColor }: AssetsRatioPieChartProps) {
  const part = share ?? 0
  const slices = [
    { value: part, color },
    { value: 100 - part, color: restColor },
  ].filter(({ value }) => value > 0)
  return (
    <Svg width={2 * RADIUS} height={2 * RADIUS}>
      {/* A ring as thick as its radius is a disc. */}
      {ringArcs(slices, { x: RADIUS, y: RADIUS }, RADIUS / 2).map(({ d, color: stroke }) => (
        <Path key={stroke} d={d} stroke={stroke} strokeWidth={RADIUS} fill="none" />
      ))}
    </Svg>
  )
}
