import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Svg, { Line, Text as SvgText } from 'react-native-svg'
import { colors } from '@/res'
import { fontFamily } from '@/res/fontFamily'
import { type ChartFrame, type DateLabel, gridRows } from './chartGeometry'

type ChartCanvasProps = {
  frame: ChartFrame
  /** One for each grid line, from top to bottom. */
  labels: string[]
  /** The right end of the labels. */
  labelsTo: number
  dates: DateLabel[]
  children: ReactNode
}

/** The grid of a chart with its values and dates. The curves are its children. */
export function ChartCanvas({ frame, labels, labelsTo, dates, children }: ChartCanvasProps) {
  const rows = gridRows(frame)
  return (
    <Svg width={frame.width} height={frame.height} style={styles.canvas}>
      {rows.map((y) => (
        <Line key={y} {...grid} x1={frame.left} x2={frame.left + frame.lineWidth} y1={y} y2={y} />
      ))}
      {labels.map((label, row) => (
        <SvgText key={row} {...small} x={labelsTo} y={rows[row]! + 3.5} textAnchor="end">
          {label}
        </SvgText>
      ))}
      {dates.map(({ text, ...place }, index) => (
        <SvgText key={index} {...small} {...place} y={frame.height - 10}>
          {text}
        </SvgText>
      ))}
      {children}
    </Svg>
  )
}

const grid = { stroke: colors.line, strokeWidth: 1, strokeDasharray: [2.5, 2.5] }
const small = { fontFamily, fontSize: 10, fill: colors.title }

// The view around the chart takes the touches, as they are measured from its edges.
const styles = StyleSheet.create({ canvas: { pointerEvents: 'none' } })
