import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { SegmentedControl } from '@/components/SegmentedControl'
import type { TrendRecord } from '@/core/requests/manageRange'
import { Card, CardHead } from '../Card'
import { type MeasureName, measures } from './measures'
import { TrendChart } from './TrendChart'

/** The course of a place, a team or a person, one measure at a time. */
export function TrendCard({ names, records }: { names: MeasureName[]; records: TrendRecord[] }) {
  const [index, setIndex] = useState(0)
  const name = names[index]!
  return (
    <Card>
      <CardHead title="走势图" />
      <SegmentedControl
        values={names.map((each) => measures[each])}
        index={index}
        onValueChange={(_measure, position) => setIndex(position)}
        style={[styles.segments, { width: 72 * names.length }]}
      />
      {/* Each measure has bars of its own, which grow anew. */}
      <TrendChart key={name} measure={name} records={records} />
    </Card>
  )
}

const styles = StyleSheet.create({ segments: { height: 32, marginVertical: 16, alignSelf: 'center' } })
