/*
 * Lists the months page by page under a header with the year's paid total. LoadMoreList asks load
 * for each page; load also takes the year's total out of the reply for the header, so one request
 * serves both. Pressing a month turns its list item into route params with detailParams and opens
 * the detail screen.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestIncomeList } from '@/core/requests/income'
import { colors } from '@/res'
import { IncomeHeaderView } from '../IncomeHeaderView'
import { IncomeItemView } from './IncomeItemView'
import { detailParams } from './incomeMonths'
import { INCOME, pushToIncomeDetailScreen } from './incomeRoute'
import { useFeeInstruction } from './useFeeInstruction'

/** The advisor's service fees, month by month. */
function IncomeScreen({ navigation }: ScreenProps) {
  // Null until the first page has arrived, which lets the header tell "not known yet" from a total
  // of 0.
  const [yearIncome, setYearIncome] = useState<number | null>(null)
  const actions = useFeeInstruction()

  // If the request fails, the error goes on to the list and the total from an earlier page stays.
  const load = async ({ pageToLoad, pageSize }: PageLoad) => {
    const page = await requestIncomeList({ page: String(pageToLoad), rows: String(pageSize) })
    setYearIncome(page.yearIncome)
    return page
  }
  return (
    <Scaffold titleBar={{ title: '收入', actions }}>
      <Text style={styles.notice}>服务费于每月15日后3个工作日内发放</Text>
      <LoadMoreList
        onLoad={load}
        keyExtractor={({ comminssionDate }) => comminssionDate}
        renderFlatItem={({ item }) => (
          <IncomeItemView incomItem={item} onPress={() => pushToIncomeDetailScreen(navigation, detailParams(item))} />
        )}
        ListHeaderComponent={<IncomeHeaderView title="本年实收" yearIncom={yearIncome} isCard />}
      />
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  notice: {
    paddingVertical: 9,
    fontSize: 13,
    color: colors.warning,
    textAlign: 'center',
    backgroundColor: '#FDF4E0',
  },
})

export const STACK_CONFIG = { name: INCOME, component: IncomeScreen }
