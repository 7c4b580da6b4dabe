/*
 * Shows an e-wallet's daily income and its orders under four tabs. The tab's key picks the list:
 * PROFIT has a request and a row layout of its own, and the other three share one list that passes
 * the key on as the direction. Both lists end in the same kind of row, with amounts in yuan.
 */
import { Divider } from '@/components/Divider'
import { AllLoadType, LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { requestEarningList, requestTransferList } from '@/core/requests/tradeRecords'
import { formatTimestamp } from '@/platform/dates'
import { formatMoney, withUnit } from '@/platform/formatters'
import { colors } from '@/res'
import { InnerTabs } from './InnerTabs'
import { TradeRecordRow } from './TradeRecordRow'
import { walletOrderState } from './walletRules'

/**
 * Apart from PROFIT, the keys go to the request unchanged, so they must be directions it accepts.
 */
const titles = { PROFIT: '收益', IN: '转入', OUT: '转出', OTHER: '其他' }

type EwalletTabViewProps = { customerId: string; onlyOffline?: number }

/** The income and the orders of a friend's e-wallet. */
export function EwalletTabView({ customerId, onlyOffline }: EwalletTabViewProps) {
  // The check for PROFIT also narrows the key's type, which lets the rest be passed as a
  // direction.
  return (
    <InnerTabs
      titles={titles}
      onlyOffline={onlyOffline}
      renderPage={(key) =>
        key === 'PROFIT' ? <Incomes userId={customerId} /> : <Orders direction={key} userId={customerId} />
      }
    />
  )
}

function Incomes({ userId }: { userId: string }) {
  // Takes no page, as the income comes in one answer.
  const load = () => requestEarningList({ userId })
  // An empty profit is shown as "--" ahead of the unit.
  return (
    <LoadMoreList
      allLoadType={AllLoadType.NoPagination}
      onLoad={load}
      ItemSeparatorComponent={Divider}
      renderFlatItem={({ item: { latestDate, previousProfit } }) => (
        <TradeRecordRow
          title={latestDate}
          amount={withUnit(previousProfit || '--', '元')}
          amountColor={colors.positive}
        />
      )}
    />
  )
}

/**
 * Derived from the request's first parameter, so the two can't drift apart.
 */
type OrdersProps = { direction: Parameters<typeof requestTransferList>[0]; userId: string }

function Orders({ direction, userId }: OrdersProps) {
  const load = async ({ pageToLoad, pageSize }: PageLoad) => {
    const rows = await requestTransferList(direction, { page: String(pageToLoad), rows: String(pageSize), userId })
    return { total: rows.length, rows }
  }
  // The amount falls back to the shares when tradeAmount is empty or 0. The time and the order's
  // state are joined into a single line of details.
  return (
    <LoadMoreList
      pageSize={20}
      allLoadType={AllLoadType.NoPagination}
      onLoad={load}
      ItemSeparatorComponent={Divider}
      renderFlatItem={({ item: order }) => (
        <TradeRecordRow
          title={order.titleDesc}
          details={[`${formatTimestamp(order.orderCreatedOn, true)} | ${walletOrderState(order)}`]}
          amount={withUnit(formatMoney(order.tradeAmount || order.tradeShare), '元')}
          amountColor={colors.positive}
        />
      )}
    />
  )
}
