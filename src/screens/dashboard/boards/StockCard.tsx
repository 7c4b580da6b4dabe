/*
 * Charts the holdings by period. The picker's index selects an entry of periods, which says both
 * which list of the stock data to read and how to name its records. Each record is then turned
 * into the fields that the chart takes.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { StockDataTemp } from '@/components/charts/StockDataTemp'
import { TimeDimensionsPicker } from '@/components/pickers/TimeDimensionsPicker'
import type { StockData } from '@/core/requests/dashboard'
import { Card } from '../Card'
import { quarterName } from '../figures'

/**
 * In the order of the picker's tabs. A record of 2023-08-31 is named 2023-08, 2023三季度 or 2023. The
 * const assertion keeps the list names literal, so that stock[list] has a type.
 */
const periods = [
  { list: 'monthList', nameOf: (date: string) => date.slice(0, 7) },
  { list: 'quarterList', nameOf: quarterName },
  { list: 'yearList', nameOf: (date: string) => date.slice(0, 4) },
] as const

/** The holdings that the manager's people look after, by month, quarter or year. */
export function StockCard({ stock }: { stock: StockData }) {
  const [index, setIndex] = useState(0)
  const { list, nameOf } = periods[index]!
  return (
    <Card>
      <TimeDimensionsPicker title="存量数据" tabIndex={index} onTabIndexChanged={setIndex} />
      <View style={styles.panel}>
        {/* The key makes the bars grow again for another period. */}
        <StockDataTemp
          key={list}
          periods={stock[list].map((record) => ({
            name: nameOf(record.dataDate),
            publicStock: record.fhuoStockAmount,
            privateStock: record.smStockAmount,
            portfolioAmount: record.fhuoGroupAmount,
            publicAmount: record.fhuoAmount,
            privateAmount: record.smAmount,
          }))}
        />
      </View>
    </Card>
  )
}

const styles = StyleSheet.create({ panel: { paddingVertical: 12 } })
