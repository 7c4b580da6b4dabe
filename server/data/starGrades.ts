import dayjs from 'dayjs'
import type { Advisor } from './advisors'
import { holdsFundCertificate } from './certificates'
import { daysAgo } from './days'
import { isPrivate } from './friendFacts'
import { type Friend, friendsOf, stock } from './friends'
import { state } from './state'
import { isRatedPublic } from './stockHistory'

/** The requirements for one to five stars: holdings in 万 yuan, and the number of friends with holdings. */
export const targets = [
  [500, 20],
  [1500, 45],
  [4000, 120],
  [10_000, 300],
  [30_000, 800],
] as const

/** The yearly benefits for zero to five stars: additional service fees in percent, health gifts and gold coins. */
const awards = [0, 2, 4, 6, 8, 10]
export const yearlyGifts = [0, 1, 2, 3, 4, 6]
export const yearlyCoins = [0, 60, 120, 240, 480, 960]

export const starNames = ['财富顾问', '一星财富顾问', '二星财富顾问', '三星财富顾问', '四星财富顾问', '五星财富顾问']

const share = (reached: number, target: number) => Number((reached / target).toFixed(4))

type RatedFriend = ReturnType<typeof rate>
const rated = state(() => new Map<string, RatedFriend[]>())

/** A friend's holdings as they count for the rating. */
function rate(friend: Friend) {
  const [fhjStockAmount, simuStockAmount] = [stock(friend, isRatedPublic), stock(friend, isPrivate)]
  const fhjSimuStockAmount = Number((fhjStockAmount + simuStockAmount).toFixed(2))
  return { userId: friend.id, userName: friend.name, fhjStockAmount, simuStockAmount, fhjSimuStockAmount }
}

export function ratedFriends(advisor: Advisor): RatedFriend[] {
  const known = rated.value.get(advisor.id)
  if (known) return known
  const friends = friendsOf(advisor)
    .map(rate)
    .filter(({ fhjSimuStockAmount }) => fhjSimuStockAmount > 0)
  rated.value.set(advisor.id, friends)
  return friends
}

function standing(advisor: Advisor) {
  const friends = ratedFriends(advisor)
  const yuan = friends.reduce((sum, { fhjSimuStockAmount }) => sum + fhjSimuStockAmount, 0)
  return { scale: Math.round(yuan / 10_000), friends: friends.length }
}

/** 0 to 5 stars. */
export function starsOf(advisor: Advisor): number {
  const { scale, friends } = standing(advisor)
  return targets.filter(([scaleTarget, friendTarget]) => scale >= scaleTarget && friends >= friendTarget).length
}

/** The first day of the quarter so many quarters ago. Advisors are rated on that day. */
export const ratingDay = (quartersAgo: number) => {
  const start = dayjs()
    .startOf('month')
    .subtract(dayjs().month() % 3, 'month')
  return daysAgo(0).diff(start.subtract(quartersAgo * 3, 'month'), 'day')
}

export function showRating(advisor: Advisor) {
  const { scale, friends } = standing(advisor)
  const stars = starsOf(advisor)
  const next = Math.min(stars + 1, targets.length)
  const [scaleTarget, friendTarget] = targets[next - 1]!
  const progress = [share(scale, scaleTarget), share(friends, friendTarget)] as const
  const certificate = holdsFundCertificate(advisor) ? 1 : 0
  return {
    // Grade "1" means no star.
    currentStar: String(stars + 1),
    nextStar: String(next + 1),
    upgradeProgress: Math.min(...progress),
    stockScale: scale,
    stockScaleTarget: scaleTarget,
    stockScaleProgress: progress[0],
    stockCustomerNum: friends,
    stockCustomerNumTarget: friendTarget,
    stockCustomerNumProgress: progress[1],
    fundQualificationCertificate: String(certificate),
    fundQualificationCertificateProgress: certificate,
    groupSubscribeAwardTarget: awards[next],
    nextRatingDate: daysAgo(ratingDay(-1)).format('YYYY-MM-DD'),
  }
}

/** The holdings that the advisor needs to keep the stars, in yuan. */
export const stockToKeep = (advisor: Advisor) => (targets[starsOf(advisor) - 1]?.[0] ?? 0) * 10_000

/** The services that come with the second, third and fourth star. */
export function showPrivileges(advisor: Advisor) {
  const stars = starsOf(advisor)
  const from = (least: number) => (stars >= least ? '1' : '0')
  return {
    groupSubscribeAward: awards[stars],
    tervaleHealthGiftsNum: yearlyGifts[stars],
    bizcollegeGoldNum: yearlyCoins[stars],
    exclusiveTouguServeGroup: from(2),
    fundQualificationKaoZhengServe: from(2),
    exclusiveCustomerService: from(3),
    fundQualificationGuaKaoServe: from(3),
    briselClub: from(4),
  }
}

/** The ratings that brought the advisor another star, the latest first. */
export const risesOf = (advisor: Advisor) => {
  const stars = starsOf(advisor)
  return Array.from({ length: stars }, (_, index) => ({ star: stars - index, daysAgo: ratingDay(index) }))
}
