/*
 * Feeds RemindReport with tomorrow's debits, as a sentence about the payment followed by a
 * sentence with the friends' cards. It uses the same request as RemindAssistantDetailScreen but
 * works out the date itself.
 */
import type { ScreenProps } from '@/core/navigation'
import { type DebitRemindDetail, requestRemindAssistantDetail } from '@/core/requests/reminders'
import { getNextDay } from '@/platform/dates'
import { formatMoney } from '@/platform/formatters'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { RemindReport } from './RemindReport'
import { TIMING_DEDUCATION_REMIND } from './remindReportRoutes'

/**
 * The date is taken when the request runs, not when the module loads, so a retry after midnight
 * asks for the new next day.
 */
const requestTomorrow = () => requestRemindAssistantDetail({ payDate: getNextDay(new Date()) })

/** Friends whose automatic investments are paid tomorrow. */
function TimingDeducationRemindScreen({ navigation }: ScreenProps) {
  // The first block has no cards and yields just its sentence. The date shown is the one in the
  // reply.
  const blocks = ({ payDate, data }: DebitRemindDetail) => [
    { text: `明天(${payDate})上午10:00，您将有好友进行定投扣款。请与好友及时沟通以确保扣款成功。` },
    {
      text: '以下为明天执行定投计划好友信息：',
      cards: data?.map((friend) => ({
        name: friend.USER_CNAME,
        subject: friend.poName,
        left: friend.payTypeInfo,
        right: `${formatMoney(friend.tradeAmount)}元`,
        onPress: () => pushToCustomerDetailScreen(navigation, { userId: friend.USER_ID }),
      })),
    },
  ]
  return (
    <RemindReport title="定投扣款提醒" request={requestTomorrow} count={({ data }) => data?.length} blocks={blocks} />
  )
}

export const STACK_CONFIG = { name: TIMING_DEDUCATION_REMIND, component: TimingDeducationRemindScreen }
