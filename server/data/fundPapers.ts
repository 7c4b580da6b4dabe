/*
 * Composes a fund's notices, descriptive texts and dividends from its own data without storing
 * them. `noticesOf` walks back from today to the fund's start, and `findNotice` builds the same
 * list again to look up an id, so the ids must come out the same on each call. The descriptive
 * texts are chosen by `type`.
 */
import dayjs from 'dayjs'
import { day, daysAgo } from './days'
import type { Product } from './products'
import { dice } from './random'

/** The documents and dividends of a fund. */
export type FundNotice = {
  id: string
  /** "1" about its sale, "2" a regular report, "3" anything else. */
  type: '1' | '2' | '3'
  title: string
  /** "2030-05-01 00:00:00". */
  time: string
  content: string
}

const others = [
  '关于调整大额申购业务限额的公告',
  '关于增加销售机构的公告',
  '关于参加费率优惠活动的公告',
  '关于系统升级期间暂停服务的公告',
  '关于旗下部分基金继续参加申购（含定期定额投资）费率优惠活动并调整适用机构范围的提示性公告',
]
/**
 * The first two alternate among the running notices, and the last two belong to the fund's start.
 */
const sales = ['招募说明书（更新）', '基金产品资料概要更新', '基金份额发售公告', '基金合同生效公告']
/**
 * Begins with the fourth quarter, since a report appears in the quarter after the one it covers.
 */
const quarters = ['第4季度报告', '第1季度报告', '第2季度报告', '第3季度报告']

/** The newest first. */
export function noticesOf(fund: Product): FundNotice[] {
  const chance = dice(`papers ${fund.code}`)
  const notices: FundNotice[] = []
  for (let days = chance.int(3, 12), index = 0; days < fund.ageInDays; days += chance.int(18, 45), index++) {
    const date = daysAgo(days)
    const type = (['2', '3', '3', '1'] as const)[index % 4]!
    // All three titles are built each time, so every turn draws an entry of `others` even if it
    // isn't used. Building just one would shift the later dates. May 2030 gives the first
    // quarter's report of 2030, February 2030 the fourth quarter's of 2029.
    const title = {
      '1': sales[Math.floor(index / 4) % 2]!,
      '2': `${date.month() < 3 ? date.year() - 1 : date.year()}年${quarters[Math.floor(date.month() / 3)]}`,
      '3': others[chance.int(0, others.length - 1)]!,
    }[type]
    notices.push(notice(fund, notices.length, type, title, days))
  }
  // These two are older than everything above, so adding them last keeps the order.
  notices.push(notice(fund, notices.length, '1', sales[3]!, fund.ageInDays))
  notices.push(notice(fund, notices.length, '1', sales[2]!, fund.ageInDays + 20))
  return notices
}

const notice = (fund: Product, index: number, type: FundNotice['type'], title: string, days: number): FundNotice => ({
  id: `${fund.code}${String(index).padStart(3, '0')}`,
  type,
  title: `${fund.name}${title}`,
  time: `${day(days)} 00:00:00`,
  content: [
    `公告送出日期：${daysAgo(days).format('YYYY年M月D日')}`,
    `一、公告基本信息\n基金名称    ${fund.name}\n基金代码    ${fund.code}\n基金管理人  ${fund.firm}管理有限公司`,
    `二、公告内容\n    根据法律法规及基金合同的有关规定，现将《${fund.name}${title}》的主要内容予以公告。投资者可登录本公司网站或拨打客户服务电话了解详情。`,
    '三、风险提示\n    本公司承诺以诚实信用、勤勉尽责的原则管理和运用基金资产，但不保证基金一定盈利，也不保证最低收益。投资者投资于本基金前应认真阅读基金合同和招募说明书。',
    '    特此公告。',
  ].join('\n\n'),
})

/**
 * The fund code at the start of the id narrows the search, so notices are built just for matching
 * funds.
 */
export const findNotice = (id: string | undefined, funds: readonly Product[]) =>
  funds
    .filter(({ code }) => id?.startsWith(code))
    .flatMap(noticesOf)
    .find((notice) => notice.id === id)

export const fullNameOf = ({ name, kind }: Product) => {
  // A name ending in 债券C loses the C and later gains 型, while 货币A goes as a whole, so that 货币
  // doesn't appear twice.
  const plain = name.replace(/(货币)?[AC]$/, '')
  if (kind === 'money') return `${plain}货币市场基金`
  return `${plain}${/(债券|混合|股票|指数)$/.test(plain) ? '型' : ''}证券投资基金`
}

export const goalOf = ({ type }: Product) =>
  ({
    '1': '在严格控制风险的前提下，精选具有长期竞争力的上市公司，追求基金资产的长期稳健增值。',
    '2': '通过股票与债券资产的动态配置，在控制回撤的基础上，力争实现超越业绩比较基准的投资回报。',
    '3': '在保持资产流动性和严格控制投资风险的前提下，追求基金资产的长期稳定增值。',
    '4': '在控制投资组合风险、保持流动性的前提下，力争实现超越业绩比较基准的投资回报。',
    '6': '紧密跟踪标的指数，追求跟踪偏离度和跟踪误差的最小化。',
    '8': '通过全球范围内的分散配置，分享海外市场的长期增长。',
    '9': '随着目标日期的临近逐步降低权益资产的比例，追求养老资产的长期稳健增值。',
  })[type] ?? ''

export const benchmarkOf = ({ type }: Product) =>
  ({
    '1': '沪深300指数收益率×85%＋中债综合指数收益率×15%',
    '2': '沪深300指数收益率×60%＋中债综合指数收益率×40%',
    '3': '中债综合全价指数收益率',
    '4': '七天通知存款利率（税后）',
    '6': '标的指数收益率×95%＋银行活期存款利率（税后）×5%',
    '8': '全球股票指数收益率（经汇率调整）×90%＋银行活期存款利率×10%',
    '9': '沪深300指数收益率×X＋中债综合指数收益率×(100%－X)',
  })[type] ?? ''

export const strategyOf = ({ type }: Product) =>
  [
    '1、资产配置策略\n本基金综合考量宏观经济趋势、货币政策、估值水平与市场情绪，动态确定各类资产的配置比例，并随市场变化适时调整。',
    type === '3' || type === '4'
      ? '2、债券投资策略\n本基金运用久期管理、收益率曲线配置、信用利差与骑乘等策略，在控制信用风险的基础上精选个券，优先选择流动性良好、信用资质较高的品种。'
      : '2、股票投资策略\n本基金采用自下而上的方法，从行业格局、商业模式、公司治理与财务质量四个维度评估企业的长期价值，结合估值水平构建组合，并对持仓进行持续跟踪。',
    '3、风险管理策略\n通过分散投资、仓位约束与定期压力测试，控制组合在极端市场环境下的回撤。',
  ].join('\n')

export const scopeOf = ({ type }: Product) =>
  type === '4'
    ? '现金，期限在一年以内（含一年）的银行存款、债券回购、同业存单，以及剩余期限在397天以内的债券等。'
    : '国内依法发行上市的股票、债券、货币市场工具、同业存单，以及法律法规或监管机构允许基金投资的其他金融工具。'

/**
 * The amount is for ten shares: `accumulated` divides it by 10 before adding it to the net value.
 */
export type Dividend = { recordDate: string; payDate: string; amount: number }

/** Low-risk funds pay dividends every quarter, others once a year or never. */
export function dividendsOf(fund: Product): Dividend[] {
  if (fund.kind === 'money' || fund.risk === 5) return []
  const chance = dice(`dividends ${fund.code}`)
  const rhythm = fund.risk <= 2 ? 91 : 365
  // A low-risk fund of 300 days gets 3 dividends, recorded 40, 131 and 222 days ago. As 40 is less
  // than either rhythm, none falls before the fund's start.
  const times = Math.floor(fund.ageInDays / rhythm)
  return Array.from({ length: times }, (_, index) => {
    const recorded = dayjs(day(index * rhythm + 40))
    return {
      recordDate: recorded.format('YYYY-MM-DD'),
      payDate: recorded.add(2, 'day').format('YYYY-MM-DD'),
      amount: Number((chance.int(5, 60) / 100).toFixed(4)),
    }
  })
}
