/*
 * Derives who manages a fund, since when, and with what return and rank. Tenures are drawn from
 * dice keyed by the fund's code and aren't stored, so a manager is found by going through the
 * current tenures of all funds and comparing codes. Times are days before today: a larger number
 * is earlier, and a null `until` means still in office.
 */
import { portraitOf } from './managerPortrait'
import { funds, growth, managersOf, type Product, portfolios } from './products'
import { dice } from './random'

/** The time in which somebody manages or managed a fund. */
export type Tenure = { manager: string; from: number; until: number | null }

/** The present and former managers of a fund, the newest first, in days before today. */
export function tenuresOf(fund: Product): Tenure[] {
  const chance = dice(`managers ${fund.code}`)
  // With one other manager at the firm, `third` is the same person as `second`. With none, both
  // are the fund's own manager.
  const [second = fund.manager, third = second] = managersOf(fund.firm).filter((name) => name !== fund.manager)
  const from = chance.happens(0.4) ? fund.ageInDays : Math.min(fund.ageInDays, chance.int(200, fund.ageInDays))
  const tenures: Tenure[] = [{ manager: fund.manager, from, until: null }]
  if (chance.happens(0.3)) tenures.unshift({ manager: second, from: chance.int(40, from), until: null })
  // If a fund of 1,000 days got its manager 400 days ago, the predecessor served from 1000 until
  // 400. A manager who has been there from the start has no predecessor.
  if (from < fund.ageInDays) tenures.push({ manager: third, from: fund.ageInDays, until: from })
  return tenures
}

export const currentTenures = (fund: Product) => tenuresOf(fund).filter(({ until }) => until === null)

/** In percent. */
export const tenureReturn = (fund: Product, { from }: Tenure) => Number(((growth(fund, from) ?? 0) * 100).toFixed(2))

export type Manager = { code: string; name: string; introduction: string; portrait: string; funds: ManagedFund[] }
type ManagedFund = { fund: Product; tenure: Tenure }

export const managerCode = (name: string) => String(30_000 + (dice(name).int(0, 9999) * 7 + 13))

export function findManager(code: string | undefined): Manager | undefined {
  const managed = funds.flatMap((fund) =>
    currentTenures(fund)
      .filter(({ manager }) => managerCode(manager) === code)
      .map((tenure) => ({ fund, tenure })),
  )
  // Name and firm come from the first fund found. Without a match, as for an undefined code, the
  // result is undefined.
  const name = managed[0]?.tenure.manager
  return name === undefined ? undefined : { ...describe(name, managed[0]!.fund.firm), funds: managed }
}

export function describe(name: string, firm: string): Omit<Manager, 'funds'> {
  const chance = dice(`manager ${name}`)
  const years = chance.int(6, 18)
  const subject = chance.pick(['金融学', '应用数学', '经济学', '统计学', '工商管理'])
  const field = chance.pick(['宏观与利率', '信用债', '消费行业', '科技行业', '医药行业', '资产配置'])
  const career = [
    `${name}，${subject}硕士，${years}年证券从业经验。`,
    `现任${firm}管理有限公司投资部基金经理，专注于${field}研究与投资。`,
    `早年在券商研究所担任${field}分析师，后加入${firm}，历任研究员、高级研究员、基金经理助理，亲历多轮市场周期，形成了以基本面研究为核心、以风险预算为约束的投资框架。`,
    '在组合管理上坚持分散与均衡，重视回撤控制，换手率长期低于同类平均水平，追求风险调整后的长期回报。',
  ]
  const introduction = career.slice(0, chance.happens(0.2) ? 2 : 4).join('')
  return { code: managerCode(name), name, introduction, portrait: portraitOf(name) }
}

/** The product's rank among all of its type over the same time. */
export function rankOf(fund: Product, { from }: Tenure) {
  const peers = fund.kind === 'portfolio' ? portfolios : funds.filter(({ type }) => type === fund.type)
  const results = peers.map((each) => growth(each, from))
  const own = growth(fund, from) ?? 0
  const compared = results.filter((result) => result !== null)
  // Equal returns share a rank: among 8, 5, 5 and 2 percent, both fives are second of four.
  // Products without a return for the time aren't counted.
  return { rank: compared.filter((result) => result > own).length + 1, of: compared.length }
}
