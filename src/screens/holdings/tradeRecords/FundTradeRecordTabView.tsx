/*
 * Shows one customer's fund trades under two filters, state and business code. The chosen values
 * live in local state and are spread into the query's parameters, so a new choice changes what is
 * asked for. The query's result drives both the container around the list and the rows inside it,
 * and pulling the list down calls the query's own refetch.
 */
import { useState } from 'react'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { FilterBar, type FilterList } from '@/components/tabs/FilterBar'
import { useQueryFundTradeRecordList } from '@/core/requests/tradeRecords'
import { ALL, RecordRows } from './RecordRows'
import { TradeRecordRow } from './TradeRecordRow'

/**
 * Each `field` has to be a key of the filter state below, because the chosen value is written back
 * under that name.
 */
const lists: FilterList<'state' | 'businessCode'>[] = [
  {
    field: 'state',
    name: '交易状态',
    options: [
      { title: '全部', value: '0' },
      { title: '进行中', value: '1' },
      { title: '已完成', value: '2' },
    ],
  },
  {
    field: 'businessCode',
    name: '交易类型',
    options: [
      ALL,
      { title: '认/申购', value: '020|022' },
      { title: '赎回', value: '024' },
      { title: '定投', value: '039' },
      { title: '分红', value: '143' },
      { title: '其他', value: 'qita' },
    ],
  },
]

/** A friend's trades in single funds. */
export function FundTradeRecordTabView({ customerId }: { customerId: string }) {
  // These match the first option of each list: '' is the value of ALL, '0' that of 全部 under 交易状态.
  const [filters, setFilters] = useState({ businessCode: '', state: '0' })
  const result = useQueryFundTradeRecordList({ ...filters, userId: customerId })
  return (
    <FilterBar lists={lists} onChange={(field, value) => setFilters({ ...filters, [field]: value })}>
      <QueryContainer result={result}>
        <RecordRows
          rows={result.data?.rows ?? []}
          refresh={result.refetch}
          renderRow={({ fundName, orderTime, amount, stateDesc }) => (
            <TradeRecordRow title={fundName} details={[orderTime]} amount={amount} state={stateDesc} />
          )}
        />
      </QueryContainer>
    </FilterBar>
  )
}
