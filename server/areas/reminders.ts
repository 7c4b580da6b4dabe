/*
 * Lists an advisor's reminders, shows the details of one about a private fund, and finds the
 * friends whose automatic investments fall on a given day. Dates are handled as a number of days
 * ago, so a smaller number is a later day and a negative one lies in the future. The details are
 * derived from the reminder and its holding when they are requested.
 */
import dayjs from 'dayjs'
import { type Area, ok, page, refuse } from '../area'
import { day, daysAgo, moment } from '../data/days'
import { paysIn } from '../data/followUps'
import { friendsOf } from '../data/friends'
import { netValue } from '../data/products'
import { dice } from '../data/random'
import { type Reminder, remindersOf } from '../data/reminders'

/**
 * Returns a number again, so trailing zeros are lost: 12.50 is sent as 12.5.
 */
const round = (value: number) => Number(value.toFixed(2))

/** The details of a reminder about a private fund. Which of them the app shows depends on the reminder's kind. */
function showDetail({ id, title, daysAgo: pushed, code, holding }: Reminder) {
  // A reminder without a holding has nothing to show here and is refused.
  const { friend, product, share, comment } = holding ?? refuse('该提醒没有详情')
  // The text holds the reminder's id, which ties the draws to that reminder. Keep the order of the
  // draws below, because the dividend is drawn after the choice between cash and shares.
  const chance = dice(`detail ${id}`)
  const isCash = chance.happens(0.5)
  const price = netValue(product, pushed)
  // The dividend for one share, in yuan. With 1,000 shares, a price of 1.25 and a dividend of
  // 0.05, a cash dividend pays 50, and a reinvested one adds 50 / 1.25 = 40 shares.
  const dividend = chance.int(1, 6) / 100
  const whose = { clientName: friend.name, productName: product.name }
  // Subtracting from pushed gives a later date and adding gives an earlier one, so the record date
  // lies one day before the reminder.
  return {
    ...whose,
    siMuCunXuTitle: title,
    pushTime: moment(pushed),
    clearDate: day(pushed - 30),
    list: [
      {
        ...whose,
        productId: product.code,
        actualShare: round(share * price),
        dividendRecordDateStr: day(pushed + 1),
        dividendType: isCash ? '1' : '0',
        dividendsShare: isCash ? 0 : round((share * dividend) / price),
        dividendAmount: isCash ? round(share * dividend) : 0,
      },
    ],
    confirmDate: day(pushed - 3),
    confirmAmount: round(share * price),
    periodLockUpEndDate: day(code === 'PERIOD_END' ? pushed : pushed - 14),
    actualShare: share,
    dividendRecordDate: day(pushed + 1),
    adjustShare: round(share * 0.012),
    applyShare: share,
    applyDateStr: day(pushed + 4),
    auditTimeStr: moment(pushed + 2, '15:20:00'),
    auditResult: code === 'REDEEM_APPLY_FAIL' ? '驳回' : '通过',
    comment,
    netValue: price.toFixed(4),
    redemptionShare: share,
    redemptionAmount: round(share * price),
    netvalueDateStr: day(pushed),
  }
}

export const area: Area = {
  rest: {
    '/wd/recommnd/queryRemindList': (call) => {
      const { total, rows } = page(call, remindersOf(call.advisor))
      const show = ({ id, code, title, content, daysAgo: pushed, isRead }: Reminder) => {
        // The app expects the flag as 1 or 0 and the code under the name bustype.
        return { id, title, content, bustype: code, is_read: isRead ? 1 : 0, pushTime: moment(pushed) }
      }
      return ok({ total, rows: rows.map(show) })
    },
    '/wd/recommnd/queryPriFundNoticeDetail': ({ advisor, params }) =>
      ok(showDetail(remindersOf(advisor).find(({ id }) => id === params.remindId) ?? refuse('提醒不存在'))),
    /** The friends whose automatic investments are paid on that day. */
    '/wd/recommnd/queryInvestBeforeTradeDetial': ({ advisor, params: { payDate = '' } }) => {
      // Positive for a coming day and negative for a past one. A missing or unreadable date gives
      // NaN, which is refused next.
      const inDays = dayjs(payDate).diff(daysAgo(0), 'day')
      if (Number.isNaN(inDays)) refuse('日期有误')
      const isDue = paysIn(inDays)
      // Coming payments are found by the plan's schedule and past ones by its recorded payments:
      // for a day three days ago, inDays is -3 and a payment with daysAgo 3 matches. A friend with
      // two matching plans gets two rows.
      const data = friendsOf(advisor).flatMap((friend) =>
        friend.plans
          .filter((plan) => isDue(plan) || plan.payments.some((payment) => payment.daysAgo === -inDays))
          .map(({ product, amount }) => ({
            USER_ID: friend.id,
            USER_CNAME: friend.name,
            poName: product.name,
            payTypeInfo: `${friend.bank.name}（尾号${friend.bank.tail}）`,
            tradeAmount: amount,
          })),
      )
      return ok({ curDate: day(0), payDate, data })
    },
  },
}
