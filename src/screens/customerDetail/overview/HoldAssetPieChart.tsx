import Svg, { Text as SvgText } from 'react-native-svg'
import { DrawnArc, useRingProgress } from '@/components/charts/DrawnArc'
import { ringArcs } from '@/components/charts/ringArcs'
import { colors } from '@/res'
import { fontFamily } from '@/res/fontFamily'
import type { HoldAssetSlice } from './overviewRules'

const SIZE = 130
const CENTRE = { x: SIZE / 2, y: SIZE / 2 }
const RADIUS = 50
const GAP = 0.8
/** 0.9 points of the ring's length in a millisecond. */
const DURATION = (2 * Math.PI * RADIUS) / 0.9

/** Font size times letters that fit into the ring; a longer figure is written smaller. */
const ROOM = 152

type HoldAssetPieChartProps = { data: HoldAssetSlice[]; text1: string; text2: string }

/** A ring of what the friend holds. It draws itself around two lines of text, again whenever the figures change. */
export function HoldAssetPieChart({ data, text1, text2 }: HoldAssetPieChartProps) {
  const arcs = ringArcs(data, CENTRE, RADIUS)
  // Beside an empty arc a gap would look like a crack.
  const gap = data.length > 1 && data.every(({ value }) => value > 0) ? GAP : 0
  const progress = useRingProgress(data, DURATION)
  return (
    <Svg width={SIZE} height={SIZE}>
      {arcs.map((arc, index) => (
        <DrawnArc key={index} arc={arc} strokeWidth={15} gap={gap} progress={progress} />
      ))}
      <SvgText {...textStyle} x={CENTRE.x} y={60} fill={colors.contentLight}>
        {text1}
      </SvgText>
      <SvgText {...textStyle} x={CENTRE.x} y={80} fontSize={Math.min(12, ROOM / text2.length)} fill={colors.title}>
        {text2}
      </SvgText>
    </Svg>
  )
}

const textStyle = { fontSize: 12, fontFamily, textAnchor: 'middle' } as const
