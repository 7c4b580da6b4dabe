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

/** How the advisor's stock has grown, beside what the present star asks for. */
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
  /** Told to which day the figures are complete. */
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
          // Who has no star has none to keep.
          target={currentStar === '1' ? 0 : stockScaleStar}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({
  // Keeps its room while the day isn't known, so that the figures don't move when it comes.
  date: { height: 36, fontSize: 12, lineHeight: 36, color: colors.contentLight, textAlign: 'center' },
  panel: { backgroundColor: colors.white },
  hidden: { display: 'none' },
  scene: { minHeight: 416, paddingVertical: 12 },
  notice: { height: 392 },
})
