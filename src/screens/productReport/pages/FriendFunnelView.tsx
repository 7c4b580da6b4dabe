import { StyleSheet, View } from 'react-native'
import Svg, { Circle, G, Line, Polygon, Text as SvgText } from 'react-native-svg'
import { Text } from '@/components/basics'
import { colors, dimensions, fontWeights } from '@/res'
import { fontFamily } from '@/res/fontFamily'
import type { FunnelRow } from './friendCards'
import { ReportCard } from './ReportPage'

/** The number of friends at each step on the left, and their share of all friends in the funnel. */
export function FriendFunnelView({ rows }: { rows: FunnelRow[] }) {
  return (
    <ReportCard style={styles.card}>
      <Text style={styles.title}>好友经营漏斗</Text>
      <View style={styles.heads}>
        <Text style={[styles.head, { width: LEFT }]}>好友数</Text>
        <Text style={[styles.head, styles.rateHead]}>转化率</Text>
      </View>
      <Svg width={WIDTH} height={166}>
        {rows.map((row, index) => (
          <Step key={row.title} row={row} index={index} />
        ))}
      </Svg>
    </ReportCard>
  )
}

function Step({ row, index }: { row: FunnelRow; index: number }) {
  const { inset, color } = STEPS[index]!
  const top = index * STEP
  const [left, right] = [LEFT + inset, WIDTH - inset]
  const corners = [
    [left, top],
    [right, top],
    [right - 19, top + 50],
    [left + 19, top + 50],
  ]
  return (
    <G fontFamily={fontFamily}>
      <Polygon points={corners.join(' ')} fill={color} />
      <SvgText x={0} y={top + 17} fontSize={13} fill={colors.contentLight}>
        {row.title}
      </SvgText>
      <SvgText x={0} y={top + 38} fontSize={15} fontWeight={fontWeights.Semibold} fill={colors.title}>
        {row.count}
      </SvgText>
      <Circle cx={65} cy={top + 14} r={2} fill={color} />
      <Line x1={65} x2={left + 5} y1={top + 14} y2={top + 14} stroke={color} strokeWidth={0.7} />
      <SvgText
        x={(LEFT + WIDTH) / 2}
        y={top + 29}
        fontSize={14}
        fontWeight={fontWeights.Semibold}
        textAnchor="middle"
        fill="#5B3B12"
      >
        {row.rate}
      </SvgText>
    </G>
  )
}

const WIDTH = dimensions.cw - 40
const LEFT = (WIDTH * 124) / 303
const STEP = 58
const STEPS = [
  { inset: 0, color: '#E4B577' },
  { inset: 27, color: '#EFC993' },
  { inset: 48, color: '#F5D5AD' },
]

const styles = StyleSheet.create({
  card: { flexGrow: 1, justifyContent: 'center', paddingVertical: 20, paddingHorizontal: 20 },
  title: {
    fontSize: 16,
    lineHeight: 22,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
    textAlign: 'center',
  },
  heads: { flexDirection: 'row', marginTop: 16, marginBottom: 10 },
  head: { fontSize: 13, lineHeight: 18, color: colors.contentLight },
  rateHead: { flex: 1, textAlign: 'center' },
})
