import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { StockDataTemp } from '@/components/charts/StockDataTemp'
import { QueryResultView } from '@/components/lists/QueryResultView'
import { useQueryResultDataEffect } from '@/components/lists/useQueryResultDataEffect'
import { TimeDimensionsPicker } from '@/components/pickers/TimeDimensionsPicker'
import { type StockPeriodType, useQueryStarWealthStockData } from '@/core/requests/starRating'
import { colors } from '@/res'
import { periodName } from './stockPeriods'

const types = [1, 2, 3] as const

/** The advisor's stock over time, and the target of the present grade. */
export function StockScaleView({ currentStar }: { currentStar: string }) {
  const [dataDate, setDataDate] = useState('')
  const [index, setIndex] = useState(0)
  /** A period is loaded when it is first chosen, and stays. */
  const [opened, setOpened] = useState([0])
  const choose = (next: number) => {
    setIndex(next)
    if (!opened.includes(next)) setOpened([...opened, next])
  }
  return (
    <>
      <Text style={styles.date}>{dataDate && `本页数据更新于：${dataDate}`}</Text>
      <View style={styles.panel}>
        <TimeDimensionsPicker title="存量规模" tabIndex={index} onTabIndexChanged={choose} />
        {opened.map((position) => (
          <View key={position} style={position !== index && styles.hidden}>
            <StockScaleContent type={types[position]!} currentStar={currentStar} onSuccseeDate={setDataDate} />
          </View>
        ))}
      </View>
    </>
  )
}

type StockScaleSceneProps = {
  type: StockPeriodType
  currentStar: string
  /** Called with the day of the figures. */
  onSuccseeDate: (date: string) => void
}

function StockScaleContent({ type, currentStar, onSuccseeDate }: StockScaleSceneProps) {
  const stock = useQueryStarWealthStockData({ type })
  useQueryResultDataEffect(({ dataDate }) => onSuccseeDate(dataDate), stock)
  return (
    <QueryResultView
      result={stock}
      style={styles.scene}
      emptyStyle={styles.notice}
      errorStyle={styles.notice}
      isEmpty={({ stockList }) => stockList.length === 0}
      renderContent={({ stockList, stockScaleStar }) => (
        <StockDataTemp
          periods={stockList.map((row) => ({ ...row, name: periodName(type, row.date) }))}
          // Without a star there is no target to keep.
          target={currentStar === '1' ? 0 : stockScaleStar}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({
  // Keeps its height while the day is unknown, so that the figures below don't move.
  date: { height: 36, fontSize: 12, lineHeight: 36, color: colors.contentLight, textAlign: 'center' },
  panel: { backgroundColor: colors.white },
  hidden: { display: 'none' },
  scene: { minHeight: 416, paddingVertical: 12 },
  notice: { height: 392 },
})
