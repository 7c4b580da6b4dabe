import type { Advisor } from './advisors'
import { isPrivate } from './friendFacts'
import { type Friend, friendsOf } from './friends'
import type { Product } from './products'
import { dice } from './random'
import { state } from './state'

/** What the company reminds an advisor of. */
export type Reminder = {
  id: string
  /** Names the kind, such as "PERIOD_END". */
  code: string
  title: string
  content: string
  daysAgo: number
  isRead: boolean
  /** What a reminder of a private fund is about. */
  holding?: { friend: Friend; product: Product; share: number; comment: string }
}

const kinds = [
  { code: 'WD_PRODUCT_MATURITY_NOTICE', title: '产品到期提醒' },
  { code: 'WD_DIVIDEND_NOTICE', title: '产品分红提醒' },
  { code: 'PERIOD_NOTICE', title: '锁定期即将结束' },
  { code: 'PERIOD_END', title: '锁定期已结束' },
  { code: 'SM_ACCRUAL', title: '业绩报酬计提提醒' },
]
const redemptions = [
  { code: 'REDEEM_APPLY', title: '赎回申请待审核' },
  { code: 'REDEEM_APPLY_SUCCESS', title: '赎回申请已通过' },
  { code: 'REDEEM_APPLY_FAIL', title: '赎回申请被驳回' },
  { code: 'SM_REDEMPTION', title: '赎回款项到账提醒' },
]

const remindersByAdvisor = state(() => new Map<string, Reminder[]>())

/** The newest first. */
export function remindersOf(advisor: Advisor): Reminder[] {
  const known = remindersByAdvisor.value.get(advisor.id)
  if (known) return known
  const friends = friendsOf(advisor)
  const reminders = [...privateReminders(friends), ...debitReminders(friends)].sort(
    (one, other) => one.daysAgo - other.daysAgo,
  )
  remindersByAdvisor.value.set(advisor.id, reminders)
  return reminders
}

const privateReminders = (friends: Friend[]) =>
  friends.flatMap((friend) =>
    friend.trades
      .filter(({ product }) => isPrivate(product))
      .map(({ id, product, kind, share }): Reminder => {
        const chance = dice(`reminder ${id}`)
        const { code, title } = chance.pick(kind === 'redeem' ? redemptions : kinds)
        const daysAgo = chance.int(0, 60)
        return {
          id: `R${id}`,
          code,
          title,
          content: `${friend.name}持有的${product.name}：${title}`,
          daysAgo,
          isRead: daysAgo > 5,
          holding: { friend, product, share, comment: code === 'REDEEM_APPLY_FAIL' ? '资料不完整，请重新提交' : '' },
        }
      }),
  )

/** Sent each day before automatic investments are paid. */
function debitReminders(friends: Friend[]): Reminder[] {
  if (!friends.some(({ plans }) => plans.length)) return []
  return Array.from({ length: 14 }, (_, daysAgo) => ({
    id: `D${daysAgo}`,
    code: 'FIXED_INVEST',
    title: '定投扣款提醒',
    content: '明天将有好友进行定投扣款，请提醒好友留足余额。',
    daysAgo,
    isRead: daysAgo > 1,
  }))
}
