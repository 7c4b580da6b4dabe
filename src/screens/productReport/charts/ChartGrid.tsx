import { Line, Text } from 'react-native-svg'
import { isIOS } from '@/res/device'
import { fontFamily } from '@/res/fontFamily'
import { CHART_TEXT } from '../reportColors'
import { FRAME } from './chartGeometry'

type ChartGridProps = {
  width: number
  /** One label for each line, from top to bottom. */
  labels: string[]
}

/** The level lines of a chart with their values, and the axis on the left. */
export function ChartGrid({ width, labels }: ChartGridProps) {
  const lines = Array.from({ length: FRAME.lines }, (_, index) => FRAME.top + index * FRAME.lineGap)
  // Long values are drawn smaller instead of being cut.
  const fontSize = Math.min(10, 68 / Math.max(...labels.map(({ length }) => length)))
  return (
    <>
      {lines.map((y, index) => {
        const isBase = index === FRAME.lines - 1
        return (
          <Line
            key={y}
            x1={isBase ? FRAME.gridX - 3 : FRAME.gridX}
            x2={FRAME.gridX + width}
            y1={y}
            y2={y}
            strokeDasharray={isBase ? undefined : '2.5 2.5'}
            {...stroke}
          />
        )
      })}
      <Line x1={FRAME.gridX} x2={FRAME.gridX} y1={7} y2={FRAME.base + 3} {...stroke} />
      {labels.map((label, index) => (
        <Text
          key={index}
          x={FRAME.labelsEndX}
          y={lines[index]! + 3.5}
          textAnchor="end"
          fontFamily={fontFamily}
          fontSize={fontSize}
          fill={CHART_TEXT}
        >
          {label}
        </Text>
      ))}
    </>
  )
}

const stroke = { stroke: '#C9CAD4', strokeWidth: isIOS ? 0.8 : 0.5, strokeOpacity: 0.8 }
