/*
 * Shows failed trades before confirmed ones through RemindReport, which takes the reply's total as
 * its count. Both lists share cardOf, and their blocks add the status text. Every card has a
 * subject, so FriendCard uses its layout with the arrow at the side.
 */
import type { ScreenProps } from '@/core/navigation'
import { requestTradeRemind, type TradeRemind, type TradeRemindRow } from '@/core/requests/assistant'
import { formatMoney } from '@/platform/formatters'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { RemindReport } from './RemindReport'
import { TRADE_FOLLOW_REMIND } from './remindReportRoutes'

/** The friends' trades that failed or went through. */
function TradeFollowRemindScreen({ navigation }: ScreenProps) {
  const cardOf = (trade: TradeRemindRow) => ({
    name: trade.realname,
    subject: trade.busTypeStr + trade.fundName,
    right: `${formatMoney(trade.showFee)}元`,
    onPress: () => pushToCustomerDetailScreen(navigation, { userId: trade.beituijianUserid }),
  })
  // A block without cards is dropped together with its sentence: 0 failures and 2 confirmed trades
  // leave one block. Only failed trades carry failure, which brings up the red line on the card.
  const blocks = ({ failList, cuccessList }: TradeRemind) =>
    [
      {
        text: '以下好友交易确认失败，请关注好友的失败原因：',
        cards: failList.map((trade) => ({ ...cardOf(trade), left: '下单失败', failure: trade.failMsg })),
      },
      {
        text: '以下好友的交易已经确认成功：',
        cards: cuccessList.map((trade) => ({ ...cardOf(trade), left: `${trade.showDate}确认` })),
      },
    ].filter(({ cards }) => cards.length > 0)
  return <RemindReport title="交易跟进提醒" request={requestTradeRemind} count={({ total }) => total} blocks={blocks} />
}

export const STACK_CONFIG = { name: TRADE_FOLLOW_REMIND, component: TradeFollowRemindScreen }
