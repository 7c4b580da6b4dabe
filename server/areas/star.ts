import { type Area, ok } from '../area'
import { stockOf } from '../data/achievements'
import type { Advisor } from '../data/advisors'
import { day, monthStart } from '../data/days'
import { friendsOf, stock } from '../data/friends'

/** What the next grade asks for, from the first star to the fifth: stock in ten thousand yuan, and friends who hold it. */
const targets = [
  [500, 20],
  [1500, 50],
  [4000, 120],
  [10_000, 300],
  [30_000, 800],
] as const

const share = (reached: number, target: number) => Number((reached / target).toFixed(4))

function grade(advisor: Advisor) {
  const scale = Math.round(stockOf(advisor, () => true) / 10_000)
  const friends = friendsOf(advisor).filter((friend) => stock(friend) > 0).length
  const stars = targets.filter(([scaleTarget, friendTarget]) => scale >= scaleTarget && friends >= friendTarget).length
  const next = Math.min(stars + 1, targets.length)
  const [scaleTarget, friendTarget] = targets[next - 1]!
  const progress = [share(scale, scaleTarget), share(friends, friendTarget)] as const
  return {
    // Grade "1" is the one without a star.
    currentStar: String(stars + 1),
    nextStar: String(next + 1),
    upgradeProgress: Math.min(...progress),
    stockScale: scale,
    stockScaleTarget: scaleTarget,
    stockScaleProgress: progress[0],
    stockCustomerNum: friends,
    stockCustomerNumTarget: friendTarget,
    stockCustomerNumProgress: progress[1],
    fundQualificationCertificate: '1',
    fundQualificationCertificateProgress: 1,
    groupSubscribeAwardTarget: next * 2,
    nextRatingDate: day(monthStart(-1)),
  }
}

/** How the company rates its advisors. */
export const area: Area = {
  rest: {
    '/star/detail': ({ advisor }) => ok(grade(advisor)),
    /** Whoever has a star is given health gifts. */
    '/star/checkUserGiftNotActivate': ({ advisor }) => ok({ isActivate: grade(advisor).currentStar > '1' ? 1 : 0 }),
  },
}
