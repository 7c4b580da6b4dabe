import dayjs from 'dayjs'
import { type Area, ok } from '../area'
import { invested } from '../data/achievements'
import type { Advisor } from '../data/advisors'
import { day } from '../data/days'
import { isPortfolio, isSingleFund } from '../data/friendFacts'
import { type Friend, friendsOf } from '../data/friends'
import type { Product } from '../data/products'
import { signedAgreementsOf } from '../data/signedAgreements'
import { monthOf } from '../data/summaries'
import { visitorsOf } from '../data/visitors'

/** Portfolios for beginners. A friend who only buys these isn't counted as a new investor. */
const beginners = ['DunmoreAmbry', 'DunmoreSorrel']
const counts = (product: Product) => isPortfolio(product) && !beginners.includes(product.name)
const firstPortfolio = ({ trades }: Friend) => trades.findLast(({ product }) => counts(product))

function yesterdaysVisits(advisor: Advisor) {
  const yesterday = day(1)
  return visitorsOf(advisor)
    .map(({ visits }) => visits.filter(({ time }) => time.startsWith(yesterday)).length)
    .filter((count) => count > 0)
}

/** The tab "我的". */
export const area: Area = {
  rest: {
    '/wd/MyPlanner/queryPlannerDataList': ({ advisor }) => {
      const month = monthOf(dayjs())
      const visitors = yesterdaysVisits(advisor)
      return ok({
        firstInvestUsersMonth: friendsOf(advisor).filter((friend) => {
          const first = firstPortfolio(friend)
          return first !== undefined && first.daysAgo <= month.from
        }).length,
        stockAmountAddMonth: invested(advisor, month, (product) => isPortfolio(product) || isSingleFund(product)),
        visitorNumsYest: visitors.length,
        visitorCountYest: visitors.reduce((sum, count) => sum + count, 0),
      })
    },
    '/wd/AgreeManager/querySignContract': ({ advisor }) =>
      ok(
        signedAgreementsOf(advisor).map(({ id, name, daysAgo }) => ({
          CONTRACT_ID: id,
          CONTRACT_NAME: name,
          CONTRACT_ADDRESS: `/documents/${name}.pdf`,
          SIGN_DATE: day(daysAgo),
        })),
      ),
  },
}
