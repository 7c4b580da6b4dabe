import { type Area, ok, refuse } from '../area'
import { moment } from '../data/days'
import type { Friend } from '../data/friends'
import { findPlan, payments, portfolioPage } from '../data/investPlans'
import { portfolioFunds } from '../data/portfolioFunds'
import { netValue } from '../data/products'
import { dice } from '../data/random'
import { readFriend } from '../data/readFriend'
import type { InvestPlan } from '../data/trades'

type Payment = ReturnType<typeof payments>[number]

const results = { '3': '已下单', '5': '确认成功', '6': '确认失败' }

/** "3" ordered, "5" confirmed, "6" failed. */
function resultOf({ id, daysAgo }: Payment): keyof typeof results {
  if (daysAgo < 2) return '3'
  return dice(`payment ${id}`).happens(0.03) ? '6' : '5'
}

const round = (value: number) => Number(value.toFixed(2))

function showOrder(friend: Friend, plan: InvestPlan, payment: Payment) {
  const { amount, daysAgo } = payment
  const code = resultOf(payment)
  const [isConfirmed, confirmDay] = [code === '5', moment(Math.max(0, daysAgo - 2)).slice(0, 10)]
  const parts = portfolioFunds(plan.product)
  return {
    combName: plan.product.name,
    fundBusinCode: '39',
    fundBusinName: '定投',
    applySum: amount,
    confirmAmount: isConfirmed ? amount : 0,
    confirmCode: code,
    confirmInfo: results[code],
    fundBusinResult: `${isConfirmed ? parts.length : 0}/${parts.length}`,
    predictInfo: code === '3' ? '预计两个交易日内确认份额' : '',
    failReason: code === '6' ? '银行卡余额不足' : '',
    acceptDate: moment(daysAgo, '09:30:12'),
    shareAffirmDate: isConfirmed ? confirmDay : '',
    bankName: friend.bank.name,
    bankAccount: `620099000000${friend.bank.tail}`,
    buyMethod: '0',
    fundList: parts.map(({ fund, part }) => {
      const price = netValue(fund, daysAgo)
      const fee = round(amount * part * 0.0015)
      return {
        fundCode: fund.code,
        fundName: fund.name,
        fundBusinCode: '39',
        fundBusinName: '定投',
        applySum: round(amount * part),
        applyShare: isConfirmed ? round((amount * part - fee) / price) : 0,
        confirmDate: code === '3' ? '预计两个交易日内确认' : '',
        confirmInfo: results[code],
        shareAffirmDate: isConfirmed ? confirmDay : '',
        fareSx: isConfirmed ? fee : 0,
        netvalue: isConfirmed ? price : '',
      }
    }),
  }
}

/** Automatic investments into the portfolios of the second provider. */
export const area: Area = {
  rest: {
    '/fund/groupFixedInvestment/getFixedInvestDetail': ({ params }) => {
      const plan = findPlan(readFriend(params.custUserId), params.scheduledProtocolId) ?? refuse('定投计划不存在')
      return ok({
        groupUrl: portfolioPage(plan),
        totalPayMoney: plan.amount * plan.paidTimes,
        totalPayCount: plan.paidTimes,
        fixRecord: payments(plan).map((payment) => ({
          combRequestNo: payment.id,
          applyDate: payment.date,
          applySum: payment.amount,
          combStatus: resultOf(payment),
        })),
      })
    },
    /** An order's number begins with that of its plan. */
    '/fund/fundPortfolioQuery/getTransactionDetail': ({ params: { custUserId, combRequestNo = '' } }) => {
      const friend = readFriend(custUserId)
      const plan = findPlan(friend, combRequestNo.slice(0, -3))
      const payment = plan && payments(plan).find(({ id }) => id === combRequestNo)
      return ok(plan && payment ? showOrder(friend, plan, payment) : null)
    },
  },
}
