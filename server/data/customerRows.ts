/*
 * Turns an advisor's friends into the rows of the friends list, filtered by a tag and sorted by a
 * code. Each friend's figures are worked out once from holdings, trades and plans, then kept for
 * later queries; the remark is added fresh each time. The filter and sort tables refer to row
 * fields by name, so a new figure has to be added to the row first. Filtering comes before
 * sorting, and both work on pairs of friend and row because some rules need facts that the row
 * leaves out.
 */
import type { Advisor } from './advisors'
import { moment } from './days'
import {
  daysOfThisMonth,
  hasLeftPrivateFunds,
  hasNotSignedAdvice,
  isMoney,
  isPortfolio,
  isPrivate,
  isPublic,
  isSingleFund,
  mustAdjust,
  traded,
  tradesOf,
} from './friendFacts'
import { type Friend, friendsOf, income, levelNames, stock } from './friends'
import { type Product, type Series, wallets } from './products'

export type CustomerRow = ReturnType<typeof customerRow>
/**
 * Only the names of numeric row fields remain: the others map to never and drop out of the union.
 * This lets the sort subtract two figures without a check.
 */
type Figure = { [Name in keyof CustomerRow]: CustomerRow[Name] extends number ? Name : never }[keyof CustomerRow]

/**
 * Keyed by tag. A tag that isn't listed here matches nobody, so the result is empty rather than
 * unfiltered.
 */
const filters: Record<string, (row: CustomerRow, friend: Friend) => boolean> = {
  '4': (_row, { isVerified }) => !isVerified,
  '34': (_row, { isVerified }) => isVerified,
  '35': ({ IDCARD_FLAG }) => IDCARD_FLAG === '1',
  '14': ({ ALL_INVEST_AMOUNT }) => ALL_INVEST_AMOUNT > 0,
  '36': ({ RETRIEVE_FLAG }) => RETRIEVE_FLAG === '1',
  '37': (_row, friend) => tradesOf(friend, { kind: 'out', within: 45, of: isPrivate }).length > 0,
  '11': (row) => row.TILL_CUN + row.TRV_CUN + row.JVJ_CUN + row.HJ_CUN > 0,
  '22': ({ CVXL_CUNLIANG }) => CVXL_CUNLIANG > 0,
  '24': ({ OZXL_CUNLIANG }) => OZXL_CUNLIANG > 0,
  '23': ({ DKXL_CUNLIANG }) => DKXL_CUNLIANG > 0,
  '25': ({ HQWXL_CUNLIANG }) => HQWXL_CUNLIANG > 0,
  '7': (row) => row.P_GROUP_MONTH_BUY_AMOUNT + row.HJ_INVEST_AMOUNT + row.FHJ_INVEST_AMOUNT > 0,
  '8': (row) => row.P_GROUP_MONTH_REDEEM_AMOUNT + row.HJ_REDEEM_AMOUNT + row.FHJ_REDEEM_AMOUNT > 0,
  '13': ({ AIP_COUNT }) => AIP_COUNT > 0,
  '17': ({ CAN_ADJUST }) => CAN_ADJUST === '1',
}

/**
 * These codes are separate from the filter tags, even where the numbers agree: tag "23" filters by
 * DKXL_CUNLIANG, while sort code "23" uses TRV_CUN.
 */
const sorts: Record<string, Figure> = {
  '3': 'FUND_STOCK_AMOUNT',
  '39': 'TOTAL_HOLD_SHOUYI',
  '33': 'STOCK_AMOUNT',
  '300': 'TILL_CUN',
  '23': 'TRV_CUN',
  '24': 'JVJ_CUN',
  '25': 'HJ_CUN',
  '221': 'CVXL_CUNLIANG',
  '241': 'OZXL_CUNLIANG',
  '231': 'DKXL_CUNLIANG',
  '251': 'HQWXL_CUNLIANG',
  '20': 'P_GROUP_MONTH_BUY_AMOUNT',
  '6': 'HJ_INVEST_AMOUNT',
  '7': 'FHJ_INVEST_AMOUNT',
  '21': 'P_GROUP_MONTH_REDEEM_AMOUNT',
  '9': 'HJ_REDEEM_AMOUNT',
  '10': 'FHJ_REDEEM_AMOUNT',
  '30': 'AIP_COUNT',
  '31': 'AIP_AMOUNT',
}
/** Under compliance rules, these codes sort by the figure that is shown instead of holdings. */
const complianceSorts: Record<string, Figure> = { '3': 'HOT_VALUE', '39': 'SATISFACTION' }

/**
 * Leaving out friendIds means no restriction, whereas an empty list lets no friend through.
 * Without a tag, the verified friends are shown.
 */
export type CustomerQuery = { tag?: string; orderBy?: string; orderWay?: string; friendIds?: readonly string[] }

/** The friends as the friends list filters and sorts them. Without a sort they are in alphabetical order. */
export function customerRows(advisor: Advisor, { tag = '34', orderBy = '', orderWay, friendIds }: CustomerQuery) {
  const members = friendIds && new Set(friendIds)
  const rows = friendsOf(advisor)
    .filter(({ id }) => !members || members.has(id))
    .map((friend) => ({ friend, row: rowOf(friend) }))
    .filter(({ friend, row }) => filters[tag]?.(row, friend))
  // Only "1" sorts upwards; any other value, or none, sorts downwards.
  const direction = orderWay === '1' ? 1 : -1
  // The compliance figure wins where there is one, and other codes keep their usual figure. An
  // unknown code gives undefined and so ends in alphabetical order.
  const figure = (advisor.isComplianceOn && complianceSorts[orderBy]) || sorts[orderBy]
  // Code "16" sorts by registration date, but the field counts days back from today, so the
  // operands are swapped. With "1", a friend registered 400 days ago comes before one registered
  // 10 days ago.
  if (orderBy === '16')
    rows.sort((one, other) => direction * (other.friend.registeredDaysAgo - one.friend.registeredDaysAgo))
  else if (figure) rows.sort((one, other) => direction * (one.row[figure] - other.row[figure]))
  else rows.sort((one, other) => (one.friend.pinyin < other.friend.pinyin ? -1 : 1))
  return rows.map(({ friend, row }) => ({ ...row, remark: friend.remark }))
}

/**
 * The key is the friend object itself, so a row can be freed along with its friend. A field that
 * may change while the friend lives belongs with the remark in customerRows, not in the kept row.
 */
const knownRows = new WeakMap<Friend, CustomerRow>()

/** All fields except the remark, which can change. */
function rowOf(friend: Friend): CustomerRow {
  const row = knownRows.get(friend) ?? customerRow(friend)
  knownRows.set(friend, row)
  return row
}

const flag = (isSet: boolean) => (isSet ? '1' : '0')
const isOf = (series: Series) => (product: Product) => product.series === series
/**
 * Wallets are compared by identity, so a holding must refer to the very object in wallets to be
 * counted.
 */
const is = (wallet: Product) => (product: Product) => product === wallet
/**
 * Leaving out the wallets keeps HJ_CUN apart from the three wallet figures, so tag "11" can add
 * all four without counting a holding twice.
 */
const isOtherMoney = (product: Product) => isMoney(product) && !Object.values(wallets).includes(product)

/** One friend as the friends list shows them. */
function customerRow(friend: Friend) {
  const month = daysOfThisMonth()
  // The monthly HJ amounts use isMoney and so include the wallets, unlike HJ_CUN.
  const bought = (of: (product: Product) => boolean) => traded(friend, { kind: 'in', within: month, of })
  const redeemed = (of: (product: Product) => boolean) => traded(friend, { kind: 'out', within: month, of })
  // Plans in any other state count neither in AIP_COUNT nor in AIP_AMOUNT. The amount is what has
  // been paid so far: 500 paid 6 times and 1,000 paid twice give 5,000.
  const running = friend.plans.filter(({ state }) => state === 'running')
  // An unverified friend has an empty CUSTOMER_USER_ID and card number, but BEITUIJIAN_USERID
  // holds the id in either case.
  return {
    CUSTOMER_USER_ID: friend.isVerified ? friend.id : '',
    BEITUIJIAN_USERID: friend.id,
    CUSTOMER_IDCARD_NO: friend.isVerified ? friend.idCard : '',
    // Until the identity has been proved, the phone number is shown instead of the name.
    USER_CNAME: friend.isVerified ? friend.name : friend.phone,
    USER_CNAME_ORDER: friend.pinyin,
    PHONE_NUM: friend.phone,
    REGIST_TIME: moment(friend.registeredDaysAgo),
    ONLY_OFFLINE: friend.isOfflineOnly ? 1 : 0,

    CAN_ADJUST: flag(friend.holdings.some((holding) => mustAdjust(friend, holding))),
    IDCARD_FLAG: flag(friend.needsIdCardPicture),
    FOLLOW_UP_FLAG: flag(tradesOf(friend, { kind: 'out', within: 7 }).length > 0),
    RETRIEVE_FLAG: flag(hasLeftPrivateFunds(friend)),
    WQYTG_FLAG: flag(hasNotSignedAdvice(friend)),

    FUND_STOCK_AMOUNT: stock(friend, isPublic),
    TOTAL_INCOME: income(friend, isPublic),
    PUBLICLY_GROUP_STOCK_AMOUNT: stock(friend, isPortfolio),
    TOTAL_HOLD_SHOUYI: income(friend, isPortfolio),
    DZFHJ_CUNLIANG_AMOUNT: stock(friend, isSingleFund),
    DZFHJ_TOTAL_INCOME: income(friend, isSingleFund),
    TILL_CUN: stock(friend, is(wallets.cofferly)),
    TRV_CUN: stock(friend, is(wallets.trivane)),
    JVJ_CUN: stock(friend, is(wallets.eWallet)),
    HJ_CUN: stock(friend, isOtherMoney),
    CVXL_CUNLIANG: stock(friend, isOf('CV')),
    OZXL_CUNLIANG: stock(friend, isOf('OZ')),
    DKXL_CUNLIANG: stock(friend, isOf('DK')),
    HQWXL_CUNLIANG: stock(friend, isOf('HQW')),

    STOCK_AMOUNT: stock(friend, isPrivate),
    STOCK_PRODUCT_NUM: friend.holdings.filter(({ product }) => isPrivate(product)).length,
    ALL_INVEST_AMOUNT: traded(friend, { kind: 'in', of: isPrivate }),

    P_GROUP_MONTH_BUY_AMOUNT: bought(isPortfolio),
    HJ_INVEST_AMOUNT: bought(isMoney),
    FHJ_INVEST_AMOUNT: bought(isSingleFund),
    P_GROUP_MONTH_REDEEM_AMOUNT: redeemed(isPortfolio),
    HJ_REDEEM_AMOUNT: redeemed(isMoney),
    FHJ_REDEEM_AMOUNT: redeemed(isSingleFund),
    AIP_AMOUNT: running.reduce((sum, { amount, paidTimes }) => sum + amount * paidTimes, 0),
    AIP_COUNT: running.length,

    HOT_VALUE: friend.heat,
    SATISFACTION: friend.satisfaction,
    SATISFACTION_TYPE: String(friend.satisfactionTrend),
    LEVEL_NAME: levelNames[friend.level]!,
  }
}
