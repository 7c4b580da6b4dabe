import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { SegmentedControl } from '@/components/tabs/SegmentedControl'
import type { TrendRecord } from '@/core/requests/manageRange'
import { Card, CardHead } from '../Card'
import { AreaTrendTemp } from './AreaTrendTemp'
import { type BarChartType, measures } from './measures'

type AreaTrendViewProps = { chartTypes: BarChartType[]; trendList: TrendRecord[] }

/** The trend of a place, team or person, with buttons that choose the measure. */
export function AreaTrendView({ chartTypes, trendList }: AreaTrendViewProps) {
  const [index, setIndex] = useState(0)
  const chartType = chartTypes[index]!
  return (
    <Card>
      <CardHead title="走势图" />
      <SegmentedControl
        values={chartTypes.map((each) => measures[each])}
        index={index}
        onValueChange={(_measure, position) => setIndex(position)}
        style={[styles.segments, { width: 72 * chartTypes.length }]}
      />
      {/* The key makes the bars grow again for another measure. */}
      <AreaTrendTemp key={chartType} chartType={chartType} dataList={trendList} />
    </Card>
  )
}

const styles = StyleSheet.create({ segments: { height: 32, marginVertical: 16, alignSelf: 'center' } })
