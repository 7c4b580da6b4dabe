/*
 * Turns the risk test reply into one or two blocks for RemindReport. Rows of both lists share
 * cardOf, and each block adds its own right-hand text. The reply's total, not the length of either
 * list, decides whether the page counts as empty.
 */
import type { ScreenProps } from '@/core/navigation'
import { type RiskExpire, type RiskExpireRow, requestRiskExpire } from '@/core/requests/assistant'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { RemindReport, type ReportBlock } from './RemindReport'
import { RISK_EXPIRE_REMIND } from './remindReportRoutes'

/** Friends whose risk test expires, and friends who have renewed theirs. */
function RiskExpireRemindScreen({ navigation }: ScreenProps) {
  // Holds what both kinds of card have in common; right is added by spreading the result into a
  // new object.
  const cardOf = (friend: RiskExpireRow) => ({
    name: friend.realname,
    left: `到期时间：${friend.riskEnddateStr}`,
    onPress: () => pushToCustomerDetailScreen(navigation, { userId: friend.beituijianUserid }),
  })
  const blocks = ({ endRiskList, todayRiskList }: RiskExpire) => {
    const due: ReportBlock = {
      text: '以下好友的风险测评状态需更新，请及时联系好友重新进行风险测评，以免影响好友交易。',
      cards: endRiskList.map((friend) => ({ ...cardOf(friend), right: `风测结果：${friend.riskTypeName}` })),
    }
    const renewed: ReportBlock = {
      text: '恭喜您，以下好友已成功完成风险测评更新',
      cards: todayRiskList.map((friend) => ({ ...cardOf(friend), right: `风测结：${friend.riskTypeName}` })),
    }
    // The due block is kept in either case. With 3 due and 0 renewed there is one block; with 3
    // and 2 there are two, due first.
    return todayRiskList.length > 0 ? [due, renewed] : [due]
  }
  return (
    <RemindReport title="风险测评到期提醒" request={requestRiskExpire} count={({ total }) => total} blocks={blocks} />
  )
}

export const STACK_CONFIG = { name: RISK_EXPIRE_REMIND, component: RiskExpireRemindScreen }
