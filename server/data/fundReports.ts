/*
 * Derives a fund's reported assets, industries and largest holdings from a fixed mix for its type.
 * `assetsOf` is the base: `industriesOf` splits its shares, and `largestHoldings` spreads a
 * fraction of its shares and bonds, so the lists fit the totals. Parts are percentages of the
 * fund, and values follow from its size.
 */
import { daysAgo } from './days'
import type { Product } from './products'
import { dice } from './random'

// A fund's holdings at the end of the last quarter but one, as its reports show them.

/** In percent: shares, bonds and cash. Bond funds borrow money, so their parts add up to more than 100. */
const mixes: Record<string, [stocks: number, bonds: number, cash: number]> = {
  '1': [91, 2, 6],
  '2': [72, 15, 11],
  '3': [0, 112, 3],
  '4': [0, 58, 41],
  '6': [94, 0, 5],
  '8': [86, 0, 12],
  '9': [12, 6, 5],
}

const industries = ['制造业', '信息传输、软件和信息技术服务业', '金融业', '卫生和社会工作', '交通运输、仓储和邮政业']
const companies = '云岫 恒岳 晨晖 东篱 听澜 远山 启川 明澈 南栖 知行 长野 清源 北辰 青石 观复 映月'.split(' ')
const trades = ['科技', '医药', '新能', '食品', '电子', '银行', '材料', '智造', '物流', '软件']

export function reportDate(): string {
  const today = daysAgo(0)
  // Goes to the first month of this quarter, where day 0 is the last day of the month before: May
  // 20 gives March 31.
  return today
    .month(Math.floor(today.month() / 3) * 3)
    .date(0)
    .format('YYYY-MM-DD')
}

const round = (value: number) => Number(value.toFixed(2))
const mixOf = ({ name, type }: Product) => (name.includes('增强债券') ? [14, 96, 4] : (mixes[type] ?? [0, 0, 100]))
/** In 万 yuan. */
const worthOf = ({ size }: Product, part: number) => round((size * part) / 100 / 10_000)

export function assetsOf(fund: Product) {
  // `part &&` keeps a zero at zero, so a fund without shares doesn't gain a few.
  const [stocks = 0, bonds = 0, cash = 0] = mixOf(fund).map((part) => round(part && part + dice(fund.code).next() * 2))
  // A mix of 0, 112 and 3 would leave -15, so the floor of 0.3 keeps the rest positive.
  const rest = round(Math.max(0.3, 100 - stocks - bonds - cash))
  const parts = [
    { name: '股票', part: stocks },
    { name: '债券', part: bonds },
    { name: '银行存款', part: cash },
    { name: fund.type === '9' ? '基金及其他' : '其他', part: rest },
  ]
  return parts.filter(({ part }) => part > 0).map((each) => ({ ...each, value: worthOf(fund, each.part) }))
}

export function industriesOf(fund: Product) {
  const stocks = assetsOf(fund).find(({ name }) => name === '股票')?.part ?? 0
  if (!stocks) return []
  const chance = dice(`industries ${fund.code}`)
  let left = stocks
  return industries.map((name, index) => {
    // Each industry takes a portion of what is left and the last takes the remainder, so the parts
    // add up to all shares before rounding.
    const part = index === industries.length - 1 ? left : left * (0.45 + chance.next() * 0.2)
    left -= part
    return { name, part: round(part), value: worthOf(fund, part) }
  })
}

/** The ten largest holdings of each kind. */
export function largestHoldings(fund: Product) {
  const parts = Object.fromEntries(assetsOf(fund).map(({ name, part }) => [name, part]))
  return { stocks: stocksOf(fund, parts.股票 ?? 0), bonds: bondsOf(fund, parts.债券 ?? 0) }
}

function stocksOf({ code }: Product, all: number) {
  const chance = dice(`stocks ${code}`)
  const first = chance.int(0, companies.length - 1)
  return shares(all * 0.55).map((part, index) => {
    // Takes ten neighbours out of 16 companies, continuing at the start of the list after its end,
    // so no company comes twice.
    const company = companies[(first + index) % companies.length]!
    const name = company + trades[(first * 3 + index) % trades.length]!
    // No exchange uses numbers of this range.
    return { name, code: `99${dice(name).int(1000, 9999)}`, change: round(chance.swing() * 2.4), part }
  })
}

function bondsOf({ code }: Product, all: number) {
  const chance = dice(`bonds ${code}`)
  // Two digits: in 2030, the bonds' names start with 29, 28 and 27 in turn.
  const year = daysAgo(0).year() % 100
  return shares(all * 0.4).map((part, index) => {
    const kind = ['国债', '国开', '农发', '进出', '国债'][index % 5]!
    const number = String(chance.int(1, 28)).padStart(2, '0')
    return { name: `${year - 1 - (index % 3)}${kind}${number}`, code: `99${chance.int(10_000, 99_999)}`, part }
  })
}

/** Ten decreasing parts that add up to the given one. */
function shares(all: number): number[] {
  if (all < 1) return []
  // The weights 16 down to 7 add up to 115. With 50 to share out, the first part is 6.96 and the
  // last 3.04.
  return Array.from({ length: 10 }, (_, index) => round((all * (16 - index)) / 115))
}
