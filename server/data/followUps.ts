import { day } from './days'
import type { Dynamic } from './dynamics'
import { hasNotSignedAdvice, isPortfolio } from './friendFacts'
import { type Friend, riskTypeNames } from './friends'
import { funds } from './products'
import { dice } from './random'
import type { InvestPlan } from './trades'

/** Friends whom an advisor should contact today, with the reasons. */

export function birthdayFriends(friends: readonly Friend[]): Friend[] {
  const today = day(0).slice(5)
  return friends.filter(({ birthday }) => birthday.endsWith(today))
}

export const isNewlyRegistered = ({ isVerified, registeredDaysAgo }: Friend) => !isVerified && registeredDaysAgo <= 7

export const paysIn =
  (days: number) =>
  ({ state, nextPaymentInDays }: InvestPlan) =>
    state === 'running' && nextPaymentInDays === days
export const paysTomorrow = ({ plans }: Friend) => plans.some(paysIn(1))

/** A risk test is valid for a year. */
export const hasExpiredRiskTest = ({ riskType, riskTestedDaysAgo }: Friend) =>
  riskType !== null && riskTestedDaysAgo >= 365 && riskTestedDaysAgo < 372
export const hasNewRiskTest = ({ riskType, riskTestedDaysAgo }: Friend) => riskType !== null && riskTestedDaysAgo <= 1

export const showRiskTest = ({ id, name, riskType, riskTestedDaysAgo }: Friend) => ({
  realname: name,
  riskEnddateStr: day(riskTestedDaysAgo - 365),
  riskTypeName: riskTypeNames[(riskType ?? 1) - 1],
  beituijianUserid: id,
})

export const unsignedPortfolios = (friend: Friend) =>
  hasNotSignedAdvice(friend)
    ? friend.holdings.filter(({ product }) => isPortfolio(product)).map(({ product }) => product.name)
    : []

/** Orders that failed. They can't be seen in the holdings. */
export function failedTrades(friends: readonly Friend[]) {
  return friends
    .filter(({ id, isVerified, isOfflineOnly }) => isVerified && !isOfflineOnly && dice(`failed ${id}`).happens(0.004))
    .map(({ id, name }) => {
      const chance = dice(`failure ${id}`)
      return {
        realname: name,
        busTypeStr: '申购',
        fundName: chance.pick(funds).name,
        showFee: chance.amount(1000, 50_000),
        failMsg: chance.pick(['银行卡余额不足', '超过单笔支付限额', '风险等级不匹配']),
        beituijianUserid: id,
      }
    })
}

/** Orders are confirmed after two days. */
export const isNewlyConfirmed = ({ trade }: Dynamic) => trade.daysAgo === 2
