/*
 * Shows what a friend holds, with a different row format for each type of product. The type in the
 * request selects an entry of kinds, which both filters the holdings and converts them; exchange
 * products come from their own source. For private products, further routes split a holding into
 * its purchases and lead from there to a single subscription. The friend is read again from the
 * parameters on each request.
 */
import { type Area, type Call, ok, page, refuse } from '../area'
import { day } from '../data/days'
import { exchangeHoldings } from '../data/exchange'
import { isMoney, isPortfolio, isPrivate, isSingleFund, mustAdjust } from '../data/friendFacts'
import type { Friend, Holding } from '../data/friends'
import { isOfSecondProvider } from '../data/investPlans'
import { lockOf, purchasesOf, reportsOf, showSubscription, subscriptionsOf } from '../data/privateHoldings'
import { findProduct, netValue, type Product, wallets } from '../data/products'
import { readFriend } from '../data/readFriend'

/**
 * Gain as a fraction of the cost, to four decimals: 250 on 10000 gives 0.025. The cost must not be
 * 0, or the result isn't a finite number.
 */
const rate = ({ income, cost }: Holding) => Number((income / cost).toFixed(4))
const bank = (friend: Friend) => ({ BANK_NAME: friend.bank.name, BANK_ACCOUNT: `620099000000${friend.bank.tail}` })

/**
 * The rate is sent as a percentage here, so 0.025 becomes 2.5. Rounding again removes the noise
 * that multiplying by 100 can add.
 */
const showFund = (friend: Friend, holding: Holding) => ({
  ...bank(friend),
  IS_LC: 0,
  FUND_CODE: holding.product.code,
  FUND_NAME: holding.product.name,
  FUND_TYPE: holding.product.type,
  MARKET_VALUE: holding.value,
  HOLD_SHARE: holding.share,
  NAV_VALUE: netValue(holding.product),
  FUND_HOLDING_INCOME: holding.income,
  FUND_HOLDING_RATE: Number((rate(holding) * 100).toFixed(2)),
})

/**
 * The friend isn't needed, but the parameter keeps the signature that kinds expects. The wallet is
 * recognised by identity, so the holding must refer to the very object in wallets.
 */
const showCash = (_friend: Friend, { product, value, share, income }: Holding) => ({
  IS_JV: product === wallets.cofferly ? 1 : 0,
  FUND_CODE: product.code,
  FUND_NAME: product.name,
  FUND_TYPE: product.type,
  MARKET_VALUE: value,
  HOLD_SHARE: share,
  NAV_VALUE: netValue(product),
  CHI_SHOU: income,
})

/**
 * Unlike showFund, this sends the rate as a fraction. Income and rate each appear under two names
 * with equal values.
 */
const showPortfolio = (friend: Friend, holding: Holding) => ({
  ...bank(friend),
  FUND_CODE: holding.product.code,
  FUND_NAME: holding.product.name,
  MARKET_VALUE: holding.value,
  GROUP_SOURCE: isOfSecondProvider(holding) ? 'hs_group' : 'ym_group',
  CHI_SHOU: holding.income,
  ACCUMULATED_PROFIT_RATE: rate(holding),
  HOLDING_INCOME: holding.income,
  HOLDING_INCOME_RATE: rate(holding),
  CAN_ADJUST: mustAdjust(friend, holding) ? 1 : 0,
})

const showPrivate = (friend: Friend, holding: Holding) => {
  const { product, value, share, income } = holding
  // The purchases make up one holding: 1,000,000 and 500,000 give an originalAmount of 1,500,000
  // and an investCount of 2. At least one must exist, since the first provides the investmentId.
  const purchases = purchasesOf(friend, product)
  const lock = lockOf(product)
  return {
    productId: product.code,
    productName: product.name,
    originalAmount: purchases.reduce((sum, { amount }) => sum + amount, 0),
    currentMarketValue: value,
    actual_share: share,
    investCount: purchases.length,
    investmentId: purchases[0]!.id,
    productStartDate: day(holding.sinceDaysAgo),
    lastNetValue: netValue(product),
    periodType: lock.unit,
    periodLockUpTime: lock.length,
    allIncome: income,
    allIncomeRate: rate(holding),
  }
}

type Kind = { fits: (product: Product) => boolean; show: (friend: Friend, holding: Holding) => object }
/**
 * Keys are the TYPE values of the request. A new type needs an entry here, with a filter that
 * decides which holdings belong to it.
 */
const kinds: Record<string, Kind> = {
  '3': { fits: isSingleFund, show: showFund },
  '4': { fits: isMoney, show: showCash },
  '5': { fits: isPortfolio, show: showPortfolio },
  '8': { fits: isPrivate, show: showPrivate },
}

/**
 * Day counts run backwards, so one less is a day later: invested 10 days ago, interest starts 9
 * days ago. A negative count lies ahead, which is why endsInDays is negated.
 */
const showExchange = (friend: Friend) =>
  exchangeHoldings(friend).map(({ name, amount, investedDaysAgo, endsInDays }) => ({
    PRODUCT_NAME: name,
    INVEST_AMOUNT: amount,
    INVEST_DATE: day(investedDaysAgo),
    INTEREST_DATE: day(investedDaysAgo - 1),
    END_DATE: day(-endsInDays),
  }))

function holdingRows(friend: Friend, type = '') {
  // Must come before the lookup, as "9" has no entry in kinds and would give an empty list.
  if (type === '9') return showExchange(friend)
  const kind = kinds[type]
  // An unknown or missing type gives no rows rather than a refusal.
  if (!kind) return []
  return friend.holdings.filter(({ product }) => kind.fits(product)).map((holding) => kind.show(friend, holding))
}

const friendOf = ({ params }: Call) => readFriend(params.CUSTOMER_USER_ID, params.CUSTOMER_IDCARD_NO)

/**
 * Returns the friend too, because showing a single subscription needs both. A product that the
 * friend doesn't hold gives no rows.
 */
function subscriptions(call: Call) {
  const friend = friendOf(call)
  const holding = friend.holdings.find(({ product }) => product.code === call.params.productId)
  return { friend, rows: holding ? subscriptionsOf(friend, holding) : [] }
}

/** The holdings of a friend, by product. */
export const area: Area = {
  rest: {
    '/wd/achievements/tradeDetailList': (call) => ok(page(call, holdingRows(friendOf(call), call.params.TYPE))),
    '/wd/achievements/smProductDetailList': (call) =>
      ok({
        rows: subscriptions(call).rows.map(({ trade, value }) => ({
          productId: trade.product.code,
          productName: trade.product.name,
          investmentId: trade.id,
          productStartDate: day(trade.daysAgo),
          currentMarketValue: value,
          originalAmount: trade.amount,
        })),
      }),
    '/fund/privateFund/productDetail': (call) => {
      const { friend, rows } = subscriptions(call)
      // The investmentId is the id of the trade, as listed by smProductDetailList. If none
      // matches, the answer is a successful null.
      const subscription = rows.find(({ trade }) => trade.id === call.params.investmentId)
      return ok(subscription ? showSubscription(friend, subscription) : null)
    },
    '/fund/privateFund/productAccessories': (call) =>
      ok(page(call, reportsOf(findProduct(call.params.productId) ?? refuse('产品不存在')))),
  },
}
