/*
 * Shows a friend's orders under two tabs, one for those in progress and one for those completed.
 * The key of the open tab is sent to the server as the state, and each order becomes one row with
 * its date and amount.
 */
import { Divider } from '@/components/Divider'
import { AllLoadType, LoadMoreList } from '@/components/lists/LoadMoreList'
import { requestTrivaneOrders } from '@/core/requests/tradeRecords'
import { formatMoney, withUnit } from '@/platform/formatters'
import { InnerTabs } from './InnerTabs'
import { TradeRecordRow } from './TradeRecordRow'

/** By the server's codes. */
const titles = { '1': '进行中交易', '2': '已完成交易' }

type CurrencyTabViewProps = { customerId: string; onlyOffline?: number }

/** A friend's orders in Trivane. */
export function CurrencyTabView({ customerId, onlyOffline }: CurrencyTabViewProps) {
  return (
    <InnerTabs
      titles={titles}
      onlyOffline={onlyOffline}
      renderPage={(state) => <Orders state={state} userId={customerId} />}
    />
  )
}

/**
 * The type of state comes from the titles, so a new tab there is accepted here too.
 */
function Orders({ state, userId }: { state: keyof typeof titles; userId: string }) {
  // The answer is a plain array, so its own length is given as the total.
  const load = async () => {
    const rows = await requestTrivaneOrders({ state, subAccountCode: 'CASH_ACCOUNT', userId })
    return { total: rows.length, rows }
  }
  // The index is part of the key because several orders can share a combCode.
  return (
    <LoadMoreList
      allLoadType={AllLoadType.NoPagination}
      onLoad={load}
      keyExtractor={({ combCode }, index) => combCode + index}
      ItemSeparatorComponent={Divider}
      renderFlatItem={({ item: { combName, fundBusinName, confirmDate, applySum } }) => (
        <TradeRecordRow
          title={`${combName} ${fundBusinName}`}
          details={[confirmDate]}
          amount={withUnit(formatMoney(applySum), '元')}
        />
      )}
    />
  )
}
