import { useEffect, useRef } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { LabelPercentItem } from '@/core/requests/portrait'
import { dimensions } from '@/res'
import { SvgPieChart, type SvgPieChartHandle } from './SvgPieChart'

const COLORS = ['#07A4FF', '#FF6737', '#F2C200']

type AgeSvgPieChartProps = { ages: LabelPercentItem[]; style?: StyleProp<ViewStyle> }

export function AgeSvgPieChart({ ages, style }: AgeSvgPieChartProps) {
  const chart = useRef<SvgPieChartHandle>(null)
  useEffect(() => chart.current?.startAnimated(), [])
  const data = ages.map(({ option_desc, percent }, index) => ({
    value: percent,
    label: option_desc,
    color: COLORS[index] ?? COLORS[0]!,
  }))
  return <SvgPieChart ref={chart} data={data} style={[styles.chart, style]} />
}

const styles = StyleSheet.create({
  chart: { width: dimensions.sw - 40, height: 170, marginHorizontal: 20, marginVertical: 20 },
})
