/*
 * Splits a friend's holding of a private fund into its purchases, and derives the fund's lock and
 * reports. subscriptionsOf spreads the present value and share over the buy trades, and
 * showSubscription turns one such part into the fields of a reply. Sales aren't matched to single
 * purchases; they shrink each part in proportion. Locks and report dates are drawn by the
 * product's code instead of being stored.
 */
import { day, daysAgo } from './days'
import type { Friend, Holding } from './friends'
import { netValue, type Product, weeklyPrices } from './products'
import { dice } from './random'

/** A friend's holding of a private fund, by purchase. */

const round = (value: number) => Number(value.toFixed(2))

/** The time in which a purchase can't be sold. `unit`: "0" none, "1" days, "2" months, "3" years, "4" for ever. */
export function lockOf({ code }: Product) {
  // length and unit are for display, days is for reckoning dates: six months count as 183 days.
  return dice(`lock ${code}`).pick([
    { unit: '0', length: 0, days: 0 },
    { unit: '1', length: 180, days: 180 },
    { unit: '2', length: 6, days: 183 },
    { unit: '2', length: 12, days: 365 },
    { unit: '3', length: 1, days: 365 },
  ])
}

/**
 * Products are compared by identity, so the caller must pass the same object that the trades hold.
 */
export const purchasesOf = (friend: Friend, product: Product) =>
  friend.trades.filter((trade) => trade.product === product && trade.kind === 'buy')

/** The remaining part of each purchase, the newest first. */
export function subscriptionsOf(friend: Friend, { product, share, value }: Holding) {
  const purchases = purchasesOf(friend, product)
  const bought = purchases.reduce((sum, trade) => sum + trade.share, 0)
  const parts = purchases.map((trade) => ({ trade, value: round((value * trade.share) / bought) }))
  // The parts must add up to the exact total.
  const [newest, ...others] = parts
  // newest is the same object as parts[0], so this changes the result. A value of 100 over three
  // equal purchases gives 33.33 each, and the newest becomes 33.34.
  if (newest) newest.value = round(value - others.reduce((sum, part) => sum + part.value, 0))
  return parts.map((part) => ({ ...part, share: round((share * part.trade.share) / bought) }))
}

export function showSubscription(friend: Friend, { trade, value, share }: ReturnType<typeof subscriptionsOf>[number]) {
  const { product } = trade
  const prices = weeklyPrices(product)
  const distance = (point: { daysAgo: number }) => Math.abs(point.daysAgo - trade.daysAgo)
  // Prices are weekly, so the purchase day may have none; the nearest is taken, and the newer one
  // if two are equally near. An empty list would make reduce throw.
  const bought = prices.reduce((nearest, point) => (distance(point) < distance(nearest) ? point : nearest))
  // Days count backwards: a purchase 100 days ago with a lock of 180 gives -80, which is 80 days
  // ahead.
  const { days } = lockOf(product)
  return {
    marketValue: value,
    actual_share: share,
    redeemShare: round(trade.share - share),
    endNav: prices[0]!.netValue,
    endNavDate: prices[0]!.date,
    openNav: netValue(product, trade.daysAgo),
    openNavDate: day(trade.daysAgo),
    startNavDate: day(trade.daysAgo),
    lockDate: days ? day(trade.daysAgo - days) : '',
    bankName: friend.bank.name,
    bankNo: friend.bank.tail,
    contractNo: `SM${trade.id}`,
    hasDetail: true,
    possessDayNum: trade.daysAgo,
    productOpenDate: [{ openDate: daysAgo(bought.daysAgo).valueOf() }],
  }
}

/** The reports of a private fund's manager, the newest first. */
export function reportsOf({ code, name, ageInDays }: Product) {
  const reports = []
  for (let days = dice(`reports ${code}`).int(5, 40); days < ageInDays; days += 91) {
    // Months count from zero, so April is 3 and gives quarter 2. It is the quarter in which the
    // report appears.
    const [year, quarter] = [daysAgo(days).year(), Math.floor(daysAgo(days).month() / 3) + 1]
    const title = `${name}${year}年第${quarter}季度运作报告`
    reports.push({
      fileName: title,
      createTime: day(days),
      uri: `documents/${encodeURIComponent(title)}.pdf`,
      reportDetail:
        reports.length % 3 === 0
          ? `<p>本季度净值平稳，仓位保持中性。</p>\r\n<p>管理人认为&nbsp;&ldquo;震荡市&rdquo;&nbsp;仍将持续，后续以均衡配置为主。</p><br />`
          : '',
    })
  }
  return reports
}
