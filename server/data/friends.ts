/*
 * Builds the friends of an advisor when they are first asked for and keeps them in shared state,
 * so that later calls meet the same objects. Each friend is drawn from dice keyed by the id: plans
 * come first, trades build on them, and holdings and level are reckoned from the trades. `sumUp`
 * does the reckoning for today and, through `holdingsOn`, for past days.
 */
import { type Advisor, allAdvisors, findAdvisor } from './advisors'
import { createPerson, type Person } from './people'
import { netValue, type Product, sevenDayYield } from './products'
import { dice } from './random'
import { state } from './state'
import { createPlans, createTrades, type InvestPlan, type Trade } from './trades'

/** A customer of the fund company with an advisor. Amounts are in yuan. */
export type Friend = Person & {
  id: string
  advisorId: string
  /** Only friends with a proved identity can buy. */
  isVerified: boolean
  /** Bought private funds on paper and has never used the app. */
  isOfflineOnly: boolean
  needsIdCardPicture: boolean
  registeredDaysAgo: number
  lastLoginDaysAgo: number
  /** 1 to 5, or null before the first risk test. */
  riskType: number | null
  riskTestedDaysAgo: number
  /**
   * 0 to 5, the number of limits in `levelOf` that the holdings reached when the friend was
   * created.
   */
  level: number
  heat: number
  satisfaction: number
  satisfactionTrend: -1 | 0 | 1
  remark: string
  bank: { name: string; tail: string }
  /** The newest first. The holdings follow from these. */
  trades: Trade[]
  holdings: Holding[]
  /** Automatic investments. */
  plans: InvestPlan[]
}

export type Holding = {
  product: Product
  share: number
  /** The price that was paid for the remaining shares. */
  cost: number
  value: number
  /**
   * Value less cost of what is still held. Gains from shares already sold aren't in it.
   */
  income: number
  /**
   * Counts from the first purchase since the product was last sold completely.
   */
  sinceDaysAgo: number
}

export const riskTypeNames = ['保守型', '稳健型', '平衡型', '成长型', '积极型']
export const levelNames = ['普通', '白银', '黄金', '铂金', '钻石', '黑钻']

const friendsByAdvisor = state(() => new Map<string, Friend[]>())

export function friendsOf(advisor: Advisor): Friend[] {
  const known = friendsByAdvisor.value.get(advisor.id)
  if (known) return known
  const friends = Array.from({ length: advisor.friendCount }, (_, index) => createFriend(advisor, index))
  friendsByAdvisor.value.set(advisor.id, friends)
  return friends
}

/**
 * The id 2000120007 leads to the advisor 100012 and that advisor's seventh friend. The whole id is
 * still compared, so a number beyond the advisor's friends gives undefined.
 */
export function findFriend(id: string | undefined): Friend | undefined {
  const advisor = findAdvisor(`1${id?.slice(1, 6)}`)
  return advisor && friendsOf(advisor).find((friend) => friend.id === id)
}
/**
 * An id card doesn't tell the advisor, so this builds the friends of every advisor, unless they
 * are kept already, before it searches.
 */
export const findFriendByIdCard = (idCard: string | undefined) =>
  allAdvisors()
    .flatMap(friendsOf)
    .find((friend) => friend.idCard === idCard)

/** The value of a friend's holdings, of all products or of those that `fits` accepts. */
export function stock(friend: Friend, fits: (product: Product) => boolean = () => true): number {
  return round(friend.holdings.filter(({ product }) => fits(product)).reduce((sum, { value }) => sum + value, 0))
}
export function income(friend: Friend, fits: (product: Product) => boolean = () => true): number {
  return round(friend.holdings.filter(({ product }) => fits(product)).reduce((sum, holding) => sum + holding.income, 0))
}

const remarks = [
  '',
  '',
  '',
  '',
  '喜欢稳健产品',
  '孩子明年上大学',
  '周末联系',
  '关注养老规划',
  '对股票基金感兴趣',
  '朋友介绍',
]
const banks = ['青禾银行', '临江银行', '云岭银行', '远山银行']

function createFriend(advisor: Advisor, index: number): Friend {
  // "2", the advisor's number and the friend's, so that the advisor can be found by the id.
  const id = `2${advisor.id.slice(1)}${String(index + 1).padStart(4, '0')}`
  // The person, the trades and the fields below share these dice, so a draw added in between
  // changes what comes after it.
  const chance = dice(`friend ${id}`)
  const person = createPerson(chance, Number(id.slice(-8)))
  const isVerified = index < 8 || chance.happens(0.78)
  const registeredDaysAgo = chance.int(3, 1800)
  const isOfflineOnly = isVerified && index > 8 && chance.happens(0.02)
  const plans = isVerified && !isOfflineOnly ? createPlans(id, registeredDaysAgo) : []
  const trades = isVerified ? createTrades({ id, registeredDaysAgo, isOfflineOnly, plans }, chance) : []
  const holdings = sumUp(trades)
  const total = holdings.reduce((sum, { value }) => sum + value, 0)
  return {
    ...person,
    id,
    advisorId: advisor.id,
    isVerified,
    isOfflineOnly,
    needsIdCardPicture: isVerified && chance.happens(0.06),
    registeredDaysAgo,
    lastLoginDaysAgo: Math.min(registeredDaysAgo, chance.int(0, chance.happens(0.7) ? 20 : 400)),
    riskType: isVerified ? chance.int(1, 5) : null,
    riskTestedDaysAgo: Math.min(registeredDaysAgo, chance.int(1, 380)),
    level: levelOf(total),
    heat: chance.int(5, 98),
    satisfaction: chance.int(60, 100),
    satisfactionTrend: chance.pick([-1, 0, 0, 1, 1]),
    remark: chance.pick(remarks),
    bank: { name: chance.pick(banks), tail: String(chance.int(1000, 9999)) },
    trades,
    holdings,
    plans,
  }
}

function levelOf(total: number): number {
  // A total of 600,000 reaches 1e4, 1e5 and 5e5, which gives level 3. A total equal to a limit
  // reaches it.
  return [1e4, 1e5, 5e5, 1e6, 5e6].filter((limit) => total >= limit).length
}

/** The friend's holdings at the end of that day, at its prices. */
export const holdingsOn = (friend: Friend, daysAgo: number) =>
  sumUp(
    friend.trades.filter((trade) => trade.daysAgo >= daysAgo),
    daysAgo,
  )

function sumUp(trades: Trade[], today = 0): Holding[] {
  const holdings = new Map<string, Holding>()
  // Trades come newest first but must be replayed from the oldest, since a sale needs the shares
  // and cost gathered before it.
  for (const { product, kind, share, amount, daysAgo } of trades.toReversed()) {
    const held = holdings.get(product.code) ?? {
      product,
      share: 0,
      cost: 0,
      value: 0,
      income: 0,
      sinceDaysAgo: daysAgo,
    }
    if (kind === 'redeem') {
      // Must come before `share` changes. Selling 250 of 1,000 shares that cost 1,200 leaves a
      // cost of 900.
      held.cost *= 1 - share / held.share
      held.share -= share
    } else {
      held.cost += amount
      held.share += share
    }
    // Rounding can leave a tiny remainder after a full sale. Dropping it lets a later purchase
    // start with a new date and no old cost.
    if (held.share < 0.01) holdings.delete(product.code)
    else holdings.set(product.code, held)
  }
  return [...holdings.values()].map((held) => {
    const days = held.sinceDaysAgo - today
    // Half of the simple interest for the time held: a yield of 2% over 365 days raises the value
    // by 1%.
    const interest = held.product.kind === 'money' ? (sevenDayYield(held.product) * days) / 365 / 2 : 0
    const value = round(held.share * netValue(held.product, today) * (1 + interest))
    return { ...held, share: round(held.share), cost: round(held.cost), value, income: round(value - held.cost) }
  })
}

const round = (value: number) => Number(value.toFixed(2))
