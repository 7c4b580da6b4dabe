/*
 * Shows the trades of one friend, split by kind of product: portfolios, single funds, the cash
 * wallet, the e-wallet and one further wallet product. A request reads the friend, picks the
 * trades whose product fits, filters them by state and code, and shapes the rows for its page.
 * Portfolio adjustments and wallet income aren't stored as trades but are derived from the
 * holdings. The age of a trade in days decides whether it is still under way.
 */
import { type Area, ok, page } from '../area'
import { day, moment } from '../data/days'
import { isMoney, isPortfolio, isPrivate, lastAdjustment, mustAdjust } from '../data/friendFacts'
import { type Friend, holdingsOn } from '../data/friends'
import { funds, type Product, portfolios, sevenDayYield, wallets } from '../data/products'
import { dice } from '../data/random'
import { readFriend } from '../data/readFriend'
import type { Trade } from '../data/trades'

/** Orders are confirmed after two days. */
const isUnderWay = ({ daysAgo }: Pick<Trade, 'daysAgo'>) => daysAgo < 2
/**
 * State "1" keeps the trades under way and "2" the confirmed ones. Other values, or none, keep
 * both.
 */
const inState = (state: string | undefined) => (trade: Pick<Trade, 'daysAgo'>) =>
  state === '1' ? isUnderWay(trade) : state !== '2' || !isUnderWay(trade)
const tradesIn = (friend: Friend, fits: (product: Product) => boolean) =>
  friend.trades.filter(({ product }) => fits(product))

/**
 * Writes thousands separators and at least two decimals, so 1234.5 becomes "1,234.50".
 */
const grouped = (amount: number) => amount.toLocaleString('en', { minimumFractionDigits: 2 })
/**
 * A redemption is measured in shares, purchases and automatic investments in money.
 */
const amountText = ({ kind, amount, share }: Trade) =>
  kind === 'redeem' ? `${grouped(share)}份` : `${grouped(amount)}元`

// Portfolios

const portfolioCodes = { buy: 'A22', redeem: 'A24', autoInvest: 'A39', adjustment: 'A30' }

function portfolioRecords(friend: Friend) {
  // Replaces the amount by its text, so that trades and adjustments have the same form in one
  // list.
  const trades = tradesIn(friend, isPortfolio).map((trade) => ({ ...trade, amount: amountText(trade) }))
  // An adjustment is listed if the friend already held the portfolio before it took place and has
  // nothing left to adjust. A friend who joined later wasn't affected, and one who still has to
  // adjust hasn't carried it out.
  const adjustments = friend.holdings
    .filter((held) => isPortfolio(held.product) && held.sinceDaysAgo > lastAdjustment(held.product))
    .filter((held) => !mustAdjust(friend, held))
    .map(({ product }) => {
      const daysAgo = lastAdjustment(product)
      // The literal type lets portfolioCodes be indexed by the kind of either sort of record.
      return { id: `A${product.code}`, product, kind: 'adjustment' as const, amount: '--', daysAgo, time: '14:20:00' }
    })
  // The smallest number of days ago comes first, so the list starts with the latest. On the same
  // day, trades stay before adjustments, whatever their time.
  return [...trades, ...adjustments].sort((one, other) => one.daysAgo - other.daysAgo)
}

// Single funds

const fundCodes = { buy: '020|022', redeem: '024', autoInvest: '039' }
/**
 * Compares the objects themselves, so a copy of a wallet product wouldn't be recognised.
 */
const isWallet = (product: Product) => Object.values(wallets).includes(product)
/**
 * Portfolios, private funds and wallets are kept out of the list of single funds.
 */
const isInFundRecords = (product: Product) => !isPortfolio(product) && !isPrivate(product) && !isWallet(product)

// The cash wallet

const tillFunds = funds.filter((fund) => isMoney(fund) && !isWallet(fund))

/**
 * Fills in details that a trade doesn't hold by drawing them with dice tied to its id. The draws
 * happen in the order of the code, so a new one should come after the existing ones, or it shifts
 * those that follow.
 */
function showTransfer(trade: Trade) {
  const chance = dice(`transfer ${trade.id}`)
  const isOut = trade.kind === 'redeem'
  // Deposits of 50,000 or more get "17". Smaller ones draw from a list in which "11" has two of
  // the three places.
  const kind = isOut ? chance.pick(['21', '22', '23']) : trade.amount >= 50_000 ? '17' : chance.pick(['11', '11', '12'])
  const fund = chance.pick(tillFunds)
  // A source fund is named for kind "23" alone. While a trade is under way, its flag is "10" for
  // kind "17" and "01" otherwise, and it can't have failed yet. Afterwards the flag is "07", with
  // a 4% chance of the return code "2001".
  return {
    RECORD_TYPE: isOut ? '2' : '1',
    PURCHASE_REDEMPTION_TYPE: kind,
    PROMOTION: 0,
    PURCHASE_REDEMPTION_FUND_NAME: kind === '23' ? chance.pick(funds).name : '',
    TRADE_FUND_NAME: fund.name,
    FUND_CODE: fund.code,
    ACCEPT_DATE: day(trade.daysAgo),
    ACCEPT_TIME: trade.time,
    CONFIRM_AMOUNT: trade.amount,
    APPLY_SHARE: trade.share,
    CONFIRM_FLAG: isUnderWay(trade) ? (kind === '17' ? '10' : '01') : '07',
    RETURN_CODE: !isUnderWay(trade) && chance.happens(0.04) ? '2001' : '0000',
    PAY_STATUS: '01',
  }
}

// The e-wallet

function showWalletOrder(trade: Trade) {
  const isOut = trade.kind === 'redeem'
  const titles = { buy: '银行卡转入', redeem: '转出至银行卡', autoInvest: '定投转入' }
  // Money coming in is sent as an amount and money going out as shares, with the other field left
  // empty. The statuses change after the day of the order, without the two days of isUnderWay.
  return {
    titleDesc: titles[trade.kind],
    tradeAmount: isOut ? '' : trade.amount,
    tradeShare: isOut ? trade.share : '',
    fundOrderCode: isOut ? 'W03' : 'W01',
    payStatus: trade.daysAgo === 0 ? '0' : isOut ? '4' : '1',
    confirmStatus: trade.daysAgo === 0 ? '0' : '2',
    orderCreatedOn: moment(trade.daysAgo, trade.time),
  }
}

/** The income from the wallet on each of the last thirty days, the latest first. */
function walletIncome(friend: Friend) {
  // Runs from yesterday, 1, to thirty days ago, so today is left out.
  return Array.from({ length: 30 }, (_, index) => index + 1).flatMap((daysAgo) => {
    const held = holdingsOn(friend, daysAgo).find(({ product }) => product === wallets.eWallet)
    // A day without the wallet gets no row, rather than a row with zero.
    if (!held) return []
    // One day's part of the yearly yield: 10,000 yuan at 0.0182 earn 182 / 365, which is sent as
    // "0.50".
    const income = (held.value * sevenDayYield(held.product, daysAgo)) / 365
    return [{ latestDate: day(daysAgo), previousProfit: income.toFixed(2) }]
  })
}

/** The trades of a friend, by kind of product. */
export const area: Area = {
  rest: {
    '/wd/tradeRecord/getGroupNameList': () =>
      ok(portfolios.map(({ code, name }) => ({ groupCode: code, groupName: name }))),
    '/wd/tradeRecord/groupRecord/list': ({ params: { userId, businCode, state, groupCode } }) => {
      // This list expects the word "all" to show every kind, so a request without businCode
      // matches no row. An empty groupCode does include all portfolios.
      const rows = portfolioRecords(readFriend(userId))
        .filter(inState(state))
        .filter(({ kind }) => businCode === 'all' || portfolioCodes[kind] === businCode)
        .filter(({ product }) => !groupCode || product.code === groupCode)
      return ok(
        rows.map((row) => ({
          orderNo: row.id,
          groupCode: row.product.code,
          groupName: row.product.name,
          orderTime: moment(row.daysAgo, row.time),
          amount: row.amount,
          stateDesc: isUnderWay(row) ? '确认中' : row.kind === 'adjustment' ? '调仓成功' : '确认成功',
        })),
      )
    },
    '/wd/tradeRecord/fundRecord/list': ({ params: { userId, businessCode, state } }) => {
      // Here an empty businessCode shows every kind. The code for purchases, "020|022", is
      // compared as one text and not as two alternatives.
      const list = tradesIn(readFriend(userId), isInFundRecords)
        .filter(inState(state))
        .filter(({ kind }) => !businessCode || fundCodes[kind] === businessCode)
      return ok({
        list: list.map((trade) => ({
          fundCode: trade.product.code,
          fundName: trade.product.name,
          orderTime: moment(trade.daysAgo, trade.time),
          amount: amountText(trade),
          stateDesc: isUnderWay(trade) ? '确认中' : '确认成功',
        })),
      })
    },
    '/wd/tradeRecord/fundSmartWalletApplyTradeHistory': ({ params }) => {
      const { userId, FUND_CODE, queryType = '0', beforeMonthNum } = params
      // The period is counted in months of 30.5 days, so 3 months reach back 91 days. The last two
      // filters must follow showTransfer, because the record type and the fund code come from its
      // rows. That fund code is the one drawn there, not the code of the wallet.
      const dataList = tradesIn(readFriend(userId), (product) => product === wallets.cofferly)
        .filter(({ daysAgo }) => daysAgo <= Number(beforeMonthNum) * 30.5)
        .map(showTransfer)
        .filter((row) => queryType === '0' || row.RECORD_TYPE === queryType)
        .filter((row) => !FUND_CODE || row.FUND_CODE === FUND_CODE)
      return ok({ dataList })
    },
    '/fund/fundInfoCommonUsed/fundTillNetValueList': () => {
      // A yield of 0.0182 is sent as "1.8200" percent, and as a daily income of "0.4986" yuan for
      // 10,000 yuan.
      const yieldOf = sevenDayYield(wallets.cofferly)
      return ok({
        firstData: {
          fundCode: wallets.cofferly.code,
          moneyFundSevenDayAnnualProfit: (yieldOf * 100).toFixed(4),
          fundNewestNetValue: ((yieldOf / 365) * 10_000).toFixed(4),
        },
        showList: tillFunds.map(({ code, name }) => ({ fundCode: code, fundName: name })),
      })
    },

    '/fund/wdCustomer/getProfits': ({ params }) => {
      const rows = walletIncome(readFriend(params.userId))
      return ok({ total: rows.length, rows })
    },
    '/fund/wdCustomer/getWalletOrders': (call) => {
      const trades = tradesIn(readFriend(call.params.userId), (product) => product === wallets.eWallet)
      // The same page settings apply to the three kinds separately, so one request brings a page
      // of each.
      const show = (kind: Trade['kind']) =>
        page(
          call,
          trades.filter((trade) => trade.kind === kind),
        ).rows.map(showWalletOrder)
      return ok({ IN: { rows: show('buy') }, OUT: { rows: show('redeem') }, OTHER: { rows: show('autoInvest') } })
    },
    '/fund/wdCustomer/getTradeRecordListNew': ({ params: { userId, state } }) => {
      const names = { buy: '买入', redeem: '卖出', autoInvest: '定投' }
      const trades = tradesIn(readFriend(userId), (product) => product === wallets.trivane).filter(inState(state))
      // The confirmation date is the day after the order, one day less ago, and stays empty while
      // the trade is under way. An order from five days ago shows the date of four days ago.
      return ok(
        trades.map((trade) => ({
          combCode: trade.product.code,
          combName: trade.product.name,
          fundBusinName: names[trade.kind],
          confirmDate: isUnderWay(trade) ? '' : day(trade.daysAgo - 1),
          applySum: trade.amount,
        })),
      )
    },
  },
}
