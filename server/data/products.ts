import { day, isTradingDay } from './days'
import { dice } from './random'

/** A product that friends can hold. All names are invented. */
export type Product = {
  /** The fund code, or the id of a private fund. */
  code: string
  name: string
  kind: 'fund' | 'money' | 'portfolio' | 'private'
  /** A fund's type: "1" shares, "2" mixed, "3" bonds, "4" money market, "6" index, "8" abroad, "9" funds of funds. */
  type: string
  /** From 1 (low) to 5 (high). */
  risk: number
  firm: string
  manager: string
  ageInDays: number
  /** In yuan. */
  size: number
  sellingPoint: string
  /** A portfolio's series, and the letters that begin its fields in the servers' replies. */
  series?: Series
  field?: string
  /** The time of the first offer, in days before today. A negative number is in the future. */
  offer?: { from: number; until: number }
}
export type Series = 'CV' | 'OZ' | 'DK' | 'HQW' | 'PQ' | 'QZ'

const firms = ['青屿', '澜川', '砚山', '松庭', '栖云', '霁野', '临溪', '禾木', '远汀', '明栈']
/** Three for each company, in the same order. */
const managers =
  '方既明 顾知夏 周砚书 许闻笙 宋予白 叶舒然 韩其琛 唐予墨 何清越 陆景澄 沈知微 裴砚舟 程以宁 江望舒 谢云帆 苏清和 林见深 温时予 秦昭然 傅明远 姜若谷 乔思齐 孟怀瑾 罗承安 段知行 夏未央 贺怀川 金亦铭 白简初 邵立言'.split(
    ' ',
  )
export const managersOf = (firm: string) => {
  const first = firms.findIndex((name) => firm.startsWith(name)) * 3
  return managers.slice(first, first + 3)
}
const subjects: [name: string, type: string, risk: number, sellingPoint: string][] = [
  ['稳益纯债', '3', 2, '波动小，适合打底'],
  ['安和短债', '3', 1, '闲钱理财的好去处'],
  ['添利增强债券', '3', 2, '债券为主，少量股票增强'],
  ['均衡成长混合', '2', 3, '攻守兼备'],
  ['价值精选混合', '2', 4, '寻找被低估的好公司'],
  ['优选配置混合', '2', 3, '股债均衡，长期持有'],
  ['科技先锋股票', '1', 5, '聚焦科技创新'],
  ['消费升级股票', '1', 4, '分享消费升级红利'],
  ['医疗健康混合', '2', 4, '长坡厚雪的健康赛道'],
  ['绿色能源股票', '1', 5, '布局能源转型'],
  ['宽基300指数', '6', 4, '一键布局核心资产'],
  ['中小盘500指数', '6', 4, '捕捉成长机会'],
  ['全球精选', '8', 4, '分散配置海外资产'],
  ['养老目标2045', '9', 3, '为退休生活做准备'],
]

const publicFunds = firms.flatMap((firm, firmIndex) =>
  subjects.map(([name, type, risk, sellingPoint], index): Product => {
    const code = String(900100 + firmIndex * 100 + index * 7)
    const chance = dice(`fund ${code}`)
    return {
      code,
      name: `${firm}${name}${chance.pick(['A', 'A', 'C'])}`,
      kind: 'fund',
      type,
      risk,
      firm: `${firm}基金`,
      manager: chance.pick(managersOf(firm)),
      ageInDays: chance.int(400, 2600),
      size: chance.amount(2e8, 2e10),
      sellingPoint,
    }
  }),
)

const cash = (code: string, name: string, size: number): Product => ({
  code,
  name,
  kind: 'money',
  type: '4',
  risk: 1,
  firm: '青屿基金',
  manager: '方既明',
  ageInDays: 2600,
  size,
  sellingPoint: '灵活取用，每日有收益',
})
/** The wallets are based on these money-market funds. */
export const wallets = {
  cofferly: cash('001909', 'Cofferly', 3.2e10),
  trivane: cash('900011', 'Trivane', 8.6e9),
  eWallet: cash('900012', 'e钱包', 5.4e9),
}
const moneyFunds = firms.slice(1, 5).map((firm, index) => ({
  ...cash(String(900021 + index), `${firm}现金宝货币A`, 6e9),
  firm: `${firm}基金`,
  manager: managersOf(firm)[0]!,
}))

const newFund = (code: string, name: string, type: string, risk: number, offer: Product['offer']): Product => ({
  code,
  name,
  kind: 'fund',
  type,
  risk,
  firm: '栖云基金',
  manager: managersOf('栖云')[risk % 3]!,
  ageInDays: Math.max(0, offer!.until - 5),
  size: 6e8,
  sellingPoint: '新基金，认购期内可买',
  offer,
})
/** Funds that are offered for the first time, or whose first months aren't over. Nobody holds them yet. */
export const newFunds: readonly Product[] = [
  newFund('902001', '栖云智造升级混合A', '2', 4, { from: 6, until: -9 }),
  newFund('902002', '栖云悦享添利债券A', '3', 2, { from: 20, until: 2 }),
  newFund('902003', '栖云高端装备股票A', '1', 5, { from: 48, until: 30 }),
]

const portfolio = (series: Series, field: string, name: string, risk: number, sellingPoint: string): Product => ({
  code: `ZH${field}`,
  name,
  kind: 'portfolio',
  type: '9',
  risk,
  firm: 'Tavric',
  manager: '投顾研究团队',
  ageInDays: 900 + risk * 180,
  size: 4e8 * (6 - risk),
  sellingPoint,
  series,
  field,
})
export const portfolios: readonly Product[] = [
  portfolio('CV', 'CV', 'Corvane平衡', 3, '股债平衡，一份省心的长期方案'),
  portfolio('CV', 'CVQG', 'Corvane全股', 5, '全仓权益，追求长期增长'),
  portfolio('CV', 'CVGG', 'Corvane港股', 5, '布局港股核心资产'),
  portfolio('CV', 'CVWJ', 'Corvane稳健', 2, '稳字当头，控制回撤'),
  portfolio('CV', 'CVJQ', 'Corvane进取', 4, '进取型家庭的成长账户'),
  portfolio('OZ', 'OZQY', 'Ostrel权益', 4, '优选权益基金'),
  portfolio('OZ', 'OZWB', 'Ostrel稳步', 2, '稳步前行'),
  portfolio('OZ', 'OZZS', 'Ostrel指数', 4, '指数轮动'),
  portfolio('DK', 'DKYF', 'DunmoreAmbry', 3, '攻守均衡'),
  portfolio('DK', 'DKAX', 'DunmoreSorrel', 2, '安心持有'),
  portfolio('DK', 'DKJY', 'DunmoreTrevin', 4, '积极配置'),
  portfolio('HQW', 'HQW_SIX', 'Hearthly60后', 2, '为60后准备的养老组合'),
  portfolio('HQW', 'HQW_SEVEN', 'Hearthly70后', 3, '为70后准备的养老组合'),
  portfolio('HQW', 'HQW_EIGHT', 'Hearthly80后', 3, '为80后准备的养老组合'),
  portfolio('HQW', 'HQW_NINE', 'Hearthly90后', 4, '为90后准备的养老组合'),
  portfolio('PQ', 'PQQQ', 'Pellow全球配置', 4, '一键配置全球'),
  portfolio('QZ', 'QZ', 'QuinseyTamsin', 3, '低波动的全天候组合'),
]

const privateSubjects = ['量化对冲', '多策略', '股票精选', '稳健固收', '宏观配置', '事件驱动', '成长价值', '指数增强']
export const privateFunds: readonly Product[] = firms.slice(0, 4).flatMap((firm, firmIndex) =>
  privateSubjects.map((subject, index): Product => {
    const code = String(7001 + firmIndex * 10 + index)
    const chance = dice(`private ${code}`)
    return {
      code,
      name: `${firm}${subject}${chance.int(1, 6)}号`,
      kind: 'private',
      type: '2',
      risk: chance.int(3, 5),
      firm: `${firm}私募证券`,
      manager: chance.pick(managersOf(firm)),
      ageInDays: chance.int(300, 1500),
      size: chance.amount(5e7, 1e9),
      sellingPoint: chance.pick(['严控回撤', '风格稳定', '经历多轮牛熊', '规模适中']),
    }
  }),
)

/** All single public funds, including money-market funds and those of the wallets. */
export const funds: readonly Product[] = [...publicFunds, ...Object.values(wallets), ...moneyFunds]
const products = new Map(
  [...funds, ...newFunds, ...portfolios, ...privateFunds].map((product) => [product.code, product]),
)
export const findProduct = (code: string | undefined) => products.get(code ?? '')
export const findFund = (code: string | undefined) => {
  const product = findProduct(code)
  return product?.kind === 'fund' || product?.kind === 'money' ? product : undefined
}

export type NavPoint = {
  date: string
  daysAgo: number
  /** The net value of a share. For money-market funds it is the income for ten thousand shares. */
  netValue: number
  /** The change since the day before, as a fraction. For money-market funds it is the seven-day yield. */
  growth: number
}

const valuesByCode = new Map<string, number[]>()

/** The net value of each day, beginning with today. Without trading, it is that of the day before. */
function netValues(product: Product): number[] {
  const known = valuesByCode.get(product.code)
  if (known) return known
  const chance = dice(`values ${product.code}`)
  const yearly = [0.025, 0.04, 0.06, 0.08, 0.1][product.risk - 1]! + chance.swing() * 0.02 * product.risk
  const spread = product.kind === 'portfolio' ? 0.5 : 1
  const daily = [0.0004, 0.0012, 0.006, 0.01, 0.014][product.risk - 1]! * spread
  const values = [1]
  for (let days = product.ageInDays - 1; days >= 0; days--) {
    const growth = isTradingDay(days) ? yearly / 245 + chance.swing() * daily : 0
    values.push(values.at(-1)! * (1 + growth))
  }
  values.reverse()
  valuesByCode.set(product.code, values)
  return values
}

/** The price of a share on that day. For money-market funds it is always 1. */
export function netValue(product: Product, daysAgo = 0): number {
  if (product.kind === 'money') return 1
  const values = netValues(product)
  return round(values[Math.min(Math.max(0, Math.round(daysAgo)), values.length - 1)]!, 4)
}

/** The growth within so many days, as a fraction; null if the product is younger. */
export function growth(product: Product, days: number): number | null {
  if (days > product.ageInDays) return null
  if (product.kind === 'money') return (sevenDayYield(product, 0) * days) / 365
  return netValue(product) / netValue(product, days) - 1
}

/** The net value of each trading day, the newest first. */
export function navHistory(product: Product, days = product.ageInDays): NavPoint[] {
  const points: NavPoint[] = []
  for (let past = 0; past <= Math.min(days, product.ageInDays); past++) {
    if (!isTradingDay(past)) continue
    const isMoney = product.kind === 'money'
    points.push({
      date: day(past),
      daysAgo: past,
      netValue: isMoney ? round((sevenDayYield(product, past) / 365) * 10_000, 4) : netValue(product, past),
      growth: isMoney ? sevenDayYield(product, past) : netValue(product, past) / netValue(product, past + 1) - 1,
    })
  }
  return points
}

/** Private funds get a price once a week. */
export const weeklyPrices = (product: Product, days?: number): NavPoint[] =>
  navHistory(product, days).filter((_point, index) => index % 5 === 0)

/** As a fraction. It changes slowly around two percent. */
export function sevenDayYield(product: Product, days = 0): number {
  const base = 0.017 + dice(product.code).next() * 0.006
  return round(base + Math.sin(days / 19) * 0.001 + Math.sin(days / 5) * 0.0003, 6)
}

const round = (value: number, digits: number) => Number(value.toFixed(digits))
