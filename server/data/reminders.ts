/*
 * Invents an advisor's reminders from the trades and plans of the friends. Trades in private funds
 * give one reminder each at most, and automatic investments give one for each of the last 14 days.
 * Both lists are merged by age and kept per advisor, so later calls get the same objects back.
 */
import type { Advisor } from './advisors'
import { isPrivate } from './friendFacts'
import { type Friend, friendsOf } from './friends'
import type { Product } from './products'
import { dice } from './random'
import { state } from './state'

/** A reminder from the company for an advisor. */
export type Reminder = {
  id: string
  /** The kind of reminder, such as "PERIOD_END". */
  code: string
  title: string
  content: string
  daysAgo: number
  isRead: boolean
  /** The holding to which a reminder about a private fund belongs. */
  holding?: { friend: Friend; product: Product; share: number; comment: string }
}

/**
 * The comment is optional here, and privateReminders replaces a missing one with an empty text.
 */
type Kind = { code: string; title: string; comment?: string }

/** Reminders about holdings. */
const ofHoldings = [
  { code: 'WD_PRODUCT_MATURITY_NOTICE', title: '产品到期提醒' },
  { code: 'WD_DIVIDEND_NOTICE', title: '产品分红提醒' },
  { code: 'PERIOD_NOTICE', title: '锁定期即将结束' },
  { code: 'PERIOD_END', title: '锁定期已结束' },
  { code: 'SM_ACCRUAL', title: '业绩报酬计提提醒' },
  { code: 'REDEEM_APPLY', title: '赎回申请待审核' },
  { code: 'CANCEL_APPLY', title: '赎回申请已撤单', comment: '好友主动撤回申请' },
  { code: 'REDEEM_APPLY_SUCCESS', title: '赎回申请已通过' },
  { code: 'REDEEM_APPLY_FAIL', title: '赎回申请被驳回', comment: '资料不完整，请重新提交' },
  { code: 'CONFIRM_REDEMPTION_FAIL', title: '赎回确认失败', comment: '未到产品开放日' },
]
/** Reminders about sold funds. */
const ofRedemptions = [
  { code: 'CONFIRM_REDEMPTION', title: '赎回已确认' },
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

/**
 * In days. Older redemptions give no reminder, and reminders about holdings are never dated
 * further back.
 */
const MEMORY = 60

const privateReminders = (friends: Friend[]) =>
  friends.flatMap((friend) =>
    friend.trades.flatMap(({ id, product, kind, share, daysAgo: tradedDaysAgo }): Reminder[] => {
      if (!isPrivate(product)) return []
      const isRedeemed = kind === 'redeem'
      // Zero if the friend no longer holds the product. Purchases of it then give no reminder,
      // while recent redemptions still do.
      const held = friend.holdings.find((holding) => holding.product === product)?.share ?? 0
      if (isRedeemed ? tradedDaysAgo > MEMORY : !held) return []
      // Seeded by the trade, so its reminder keeps the same kind and age whenever the list is
      // built again.
      const chance = dice(`reminder ${id}`)
      const { code, title, comment = '' } = chance.pick<Kind>(isRedeemed ? ofRedemptions : ofHoldings)
      // A reminder can't be older than its trade: one of 20 days ago gives 0 to 20, a purchase of
      // 400 days ago gives 0 to 60.
      const daysAgo = chance.int(0, isRedeemed ? tradedDaysAgo : Math.min(tradedDaysAgo, MEMORY))
      return [
        {
          id: `R${id}`,
          code,
          title,
          content: `${friend.name}持有的${product.name}：${title}`,
          daysAgo,
          isRead: daysAgo > 5,
          holding: { friend, product, share: isRedeemed ? share : Math.min(share, held), comment },
        },
      ]
    }),
  )

/** Sent on the day before automatic investments are paid. */
function debitReminders(friends: Friend[]): Reminder[] {
  // A single plan among all friends is enough for the whole series. The ids D0 to D13 repeat for
  // other advisors, so they are unique only within one list.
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
