import { type Area, ok } from '../area'
import { isMoney, isPortfolio, isSingleFund } from '../data/friendFacts'
import { type Friend, friendsOf, riskTypeNames } from '../data/friends'

type Option = [name: string, fits: (friend: Friend) => boolean]

/** The number and percentage of friends for each option. */
const shares = (friends: readonly Friend[], options: Option[]) =>
  friends.length === 0
    ? []
    : options.map(([name, fits]) => {
        const num = friends.filter(fits).length
        return { option_desc: name, num, percent: Number(((num * 100) / friends.length).toFixed(2)) }
      })

const cycleNames = { '1': '每周', '2': '每双周', '3': '每月' }
const running = ({ plans }: Friend) => plans.filter(({ state }) => state === 'running')

/** Statistics about all friends of an advisor. */
export const area: Area = {
  rest: {
    '/wd/Personas/dataOverView': ({ advisor }) => {
      const friends = friendsOf(advisor)
      const count = (fits: (friend: Friend) => boolean) => friends.filter(fits).length
      return ok({
        total_num: friends.length,
        cun_num: count(({ holdings }) => holdings.length > 0),
        bk_num: count(({ isVerified, registeredDaysAgo }) => isVerified && registeredDaysAgo <= 7),
        wbk_num: count(({ isVerified }) => !isVerified),
      })
    },
    '/wd/Personas/labelPercent': ({ advisor }) => {
      const verified = friendsOf(advisor).filter(({ isVerified }) => isVerified)
      const investors = verified.filter((friend) => running(friend).length > 0)
      return ok({
        age: shares(verified, [
          ['35岁以下', ({ age }) => age < 35],
          ['35-50岁', ({ age }) => age >= 35 && age <= 50],
          ['50岁以上', ({ age }) => age > 50],
        ]),
        sex: shares(verified, [
          ['男', ({ isMale }) => isMale],
          ['女', ({ isMale }) => !isMale],
        ]),
        risk: shares(
          verified,
          riskTypeNames.map((name, index) => [name, ({ riskType }) => riskType === index + 1]),
        ),
        planPeriod: shares(
          investors,
          Object.entries(cycleNames).map(([cycle, name]) => [
            name,
            (friend) => running(friend).some((plan) => plan.cycle === cycle),
          ]),
        ),
        planFeature: shares(investors, [
          ['公募组合', (friend) => running(friend).some(({ product }) => isPortfolio(product))],
          ['单只基金', (friend) => running(friend).some(({ product }) => isSingleFund(product))],
          ['货币基金', (friend) => running(friend).some(({ product }) => isMoney(product))],
        ]),
      })
    },
  },
}
