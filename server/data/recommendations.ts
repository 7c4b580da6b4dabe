import { funds, privateFunds } from './products'
import { webPage } from './webPage'

/** A product that a plan recommends, with its share of the money. */
export type Recommendation = {
  name: string
  code: string
  isPrivate: boolean
  part: number
  /** The smallest amount that can be invested. */
  least: number
  url: string
}

const steadyLimits = [0.03, 0.06, 0.09]

/** Products for a yearly return. A higher return needs riskier ones. */
export function recommend(rate: number): Recommendation[] {
  const risk = 2 + steadyLimits.filter((limit) => rate > limit).length
  const chosen = funds.filter((fund) => fund.kind === 'fund' && fund.risk === risk).slice(0, 3)
  const wild = risk === 5 ? privateFunds.slice(0, 1) : []
  const products = [...chosen, ...wild]
  return products.map(({ code, name, kind }, index) => ({
    name,
    code,
    isPrivate: kind === 'private',
    part: (products.length === 4 ? [0.4, 0.3, 0.2, 0.1] : [0.5, 0.3, 0.2])[index]!,
    least: kind === 'private' ? 1_000_000 : 1000,
    url: kind === 'private' ? '' : webPage('/fund/detail', { fundcode: code }),
  }))
}

/** The same for pension and education plans: single funds, and each fund together with an annuity. */
export function fundProgramme(rate: number, annuity: 'children' | 'pension') {
  const funds = recommend(rate).map(({ name, code, isPrivate, part, least, url }) => ({
    productName: name,
    investStart: least,
    combinedProportion: part,
    productType: isPrivate ? '3' : '1',
    productUrl: url,
    productCode: code,
    smProductType: isPrivate ? '1' : '',
  }))
  const combination = funds.slice(0, 2).map((fund, index) => ({
    fundProgramme: { ...fund, combinedProportion: 0.7 },
    annuityPlan: {
      productName: annuity === 'children' ? '晴护教育年金' : '长青养老年金',
      investStart: 10_000,
      combinedProportion: 0.3,
      productUrl: webPage('/insurance/detail', { id: annuity }),
    },
    combinedRate: Number((rate * 0.7 + 0.009).toFixed(4)),
    combinedRisk: ['中低风险', '中风险'][index],
    combineUrl: webPage('/insurance/combination', { id: `${annuity}${index + 1}` }),
  }))
  return { fundProgramme: funds, combination }
}
