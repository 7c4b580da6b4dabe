/*
 * Lists one customer's wallet transfers, filtered by direction and fund. The filters go into the
 * query for the records, while a second query supplies further funds to choose from. Each record
 * passes through the functions of walletRules, which turn its codes into a title, a signed amount
 * and a state for the shared row to draw.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { FilterBar, type FilterList, type FilterOption } from '@/components/tabs/FilterBar'
import {
  type TillNetValueList,
  useQueryFundTillNetValueList,
  useQueryWalletTradeRecord,
  type WalletTradeRecord,
} from '@/core/requests/cofferly'
import { settings } from '@/platform/settings'
import { colors, dimensions } from '@/res'
import { ALL, RecordRows } from './RecordRows'
import { TradeRecordRow } from './TradeRecordRow'
import { transferAmount, transferState, transferTitle } from './walletRules'

const directions: FilterList<'queryType'> = {
  field: 'queryType',
  name: '交易类型',
  options: [
    { title: '全部', value: '0' },
    { title: '转入', value: '1' },
    { title: '转出', value: '2' },
  ],
}

/**
 * Until the reply arrives, or if it has no list, the two fixed options remain and the filter can
 * still be used.
 */
const getTabDataByFundList = (till: TillNetValueList | undefined): FilterOption[] => [
  ALL,
  { title: settings.eWalletFundName, value: '000009' },
  ...(till?.showList ?? []).map(({ fundName, fundCode }) => ({ title: fundName, value: fundCode })),
]

/** The transfers into and out of a friend's cash wallet in the last six months. */
export function WalletTabView({ customerId }: { customerId: string }) {
  // The keys must match the `field` names of the filter lists, as a choice is written back under
  // them.
  const [filters, setFilters] = useState({ FUND_CODE: '', queryType: '0' })
  // The period is set by beforeMonthNum while both dates stay empty. The footer's text names the
  // same six months, so the two have to change together.
  const result = useQueryWalletTradeRecord({
    FUND_CODE: filters.FUND_CODE,
    START_DATE: '',
    END_DATE: '',
    queryType: filters.queryType,
    beforeMonthNum: '6',
    request_num: '',
    request_pageno: '',
    userId: customerId,
  })
  // Only the data is read: the records are shown whether or not this query is still running or has
  // failed.
  const { data: till } = useQueryFundTillNetValueList()
  const lists: FilterList<keyof typeof filters>[] = [
    directions,
    { field: 'FUND_CODE', name: '产品名称', options: getTabDataByFundList(till) },
  ]
  return (
    <FilterBar lists={lists} onChange={(field, value) => setFilters({ ...filters, [field]: value })}>
      <QueryContainer result={result}>
        <RecordRows
          rows={result.data?.rows ?? []}
          refresh={result.refetch}
          renderRow={(record) => <WalletItemView record={record} />}
          footer={<Text style={styles.end}>—— 近6月数据已加载完毕 ——</Text>}
        />
      </QueryContainer>
    </FilterBar>
  )
}

/**
 * An empty fund name is dropped by the row's filter. Date and time form one string with a space
 * between them, so that line is kept even if both parts are empty.
 */
function WalletItemView({ record }: { record: WalletTradeRecord }) {
  // Only a failure gets a colour of its own; otherwise undefined leaves the row's default in
  // place.
  const { state, hasFailed } = transferState(record)
  return (
    <TradeRecordRow
      title={transferTitle(record)}
      details={[record.TRADE_FUND_NAME, `${record.ACCEPT_DATE} ${record.ACCEPT_TIME}`]}
      amount={transferAmount(record)}
      state={state}
      stateColor={hasFailed ? '#E94543' : undefined}
    />
  )
}

const styles = StyleSheet.create({
  end: {
    paddingVertical: 20,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
    fontSize: 13,
    color: colors.content,
    textAlign: 'center',
  },
})
