/*
 * Shows one customer's portfolio trades with filters for type, state and, once their names have
 * loaded, the portfolio. The filters go to a hook that requests the records and, when nothing is
 * filtered, also writes the reply to the store under the customer's id. A later visit reads that
 * copy while its own request runs. The names load separately, so the records don't depend on them.
 */
import { useState } from 'react'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { FilterBar, type FilterList } from '@/components/tabs/FilterBar'
import { requestGroupNameList, requestGroupRecord } from '@/core/requests/tradeRecords'
import { useSimpleRedux } from '@/core/store/hooks'
import { setTradeRecordById } from '@/core/store/slices/tradeRecordById'
import { useLoad } from '@/core/useLoad'
import { ALL, RecordRows } from './RecordRows'
import { TradeRecordRow } from './TradeRecordRow'

/**
 * Both the starting filters and the yardstick for "unfiltered": usePortfolioTrades compares the
 * current values with these to decide whether to store a reply.
 */
const EVERYTHING = { businCode: 'all', state: '0', groupCode: '' }
type Filters = typeof EVERYTHING

/**
 * The value that filters nothing differs by field: 'all' here, '0' for the state and '' for the
 * portfolio. Each must equal its entry in EVERYTHING.
 */
const types: FilterList<keyof Filters> = {
  field: 'businCode',
  name: '交易类型',
  options: [
    { title: '全部', value: 'all' },
    { title: '申购', value: 'A22' },
    { title: '赎回', value: 'A24' },
    { title: '定投', value: 'A39' },
    { title: '调仓', value: 'A30' },
    { title: '投顾服务费', value: 'A98' },
    { title: '分红', value: 'A43' },
  ],
}
const states: FilterList<keyof Filters> = {
  field: 'state',
  name: '交易状态',
  options: [
    { title: '全部', value: '0' },
    { title: '进行中', value: '1' },
    { title: '已完成', value: '2' },
  ],
}

/** A friend's trades in portfolios. */
export function GroupTradeRecordTabView({ customerId }: { customerId: string }) {
  const [filters, setFilters] = useState(EVERYTHING)
  const { type, rows, load, refresh } = usePortfolioTrades(customerId, filters)
  const names = useLoad(requestGroupNameList)
  // Wraps the retry and the pull to refresh alike, so that names that failed to load get another
  // attempt along with the records. The promise returned is that of the records alone; a caller
  // awaiting it doesn't wait for the names.
  const withNames = (loadRecords: () => Promise<void>) => () => {
    if (names.type === 'error') void names.load()
    return loadRecords()
  }

  const portfolios = (names.data ?? []).map(({ groupName, groupCode }) => ({ title: groupName, value: groupCode }))
  const lists = [types, states]
  // Without names ALL would be the only choice, so the filter is left out. `lists` is a new array
  // in each render, which is why pushing to it doesn't pile up entries.
  if (portfolios.length > 0) lists.push({ field: 'groupCode', name: '产品名称', options: [ALL, ...portfolios] })
  return (
    <FilterBar lists={lists} onChange={(field, value) => setFilters({ ...filters, [field]: value })}>
      <StatefulContainer type={type} onErrorPress={withNames(load)}>
        <RecordRows
          rows={rows}
          refresh={withNames(refresh)}
          renderRow={({ groupName, orderTime, amount, stateDesc }) => (
            <TradeRecordRow title={groupName} details={[orderTime]} amount={amount} state={stateDesc} />
          )}
        />
      </StatefulContainer>
    </FilterBar>
  )
}

/** The unfiltered trades are kept in the store, and shown on the next visit until the new ones arrive. */
function usePortfolioTrades(customerId: string, filters: Filters) {
  const { state: kept, dispatch } = useSimpleRedux({
    selector: (state) => state.tradeRecordById[customerId]?.groupData,
  })
  // Joins the values in key order: untouched filters give 'all,0,' and redemptions 'A24,0,'.
  // Setting a filter overwrites an existing key in place, so the order stays that of EVERYTHING
  // and the comparison below holds.
  const choice = Object.values(filters).join()
  const isEverything = choice === Object.values(EVERYTHING).join()
  const { type, data, load, refresh } = useLoad(async () => {
    const { businCode, state, groupCode } = filters
    const period = { startDate: '', endDate: '' }
    const groupData = await requestGroupRecord({ businCode, state, groupCode, ...period, userId: customerId })
    // A filtered reply must not be stored, or the next visit would show it as the full list.
    if (isEverything) dispatch(setTradeRecordById(customerId, { groupData }))
    return groupData
  }, choice)
  // Kept rows stand in for the loading view only while no filter is set, since they could include
  // trades that a filter excludes. An empty kept list leaves the loading view in place.
  const isKept = type === 'loading' && isEverything && kept !== undefined && kept.length > 0
  return { type: isKept ? 'content' : type, rows: isKept ? kept : (data ?? []), load, refresh }
}
