import { isMoney, isPublic } from './friendFacts'
import { type Friend, type Holding, income, riskTypeNames, stock } from './friends'
import { netValue, type Product, sevenDayYield } from './products'

export const isSteady = (product: Product) => isPublic(product) && !isMoney(product) && product.risk <= 2
export const isGrowth = (product: Product) => isPublic(product) && !isMoney(product) && product.risk > 2
const round = (value: number) => Number(value.toFixed(2))

/** The profit of a holding on its last day. */
export function latestProfit({ product, share, value }: Holding): number {
  if (isMoney(product)) return round((value * sevenDayYield(product)) / 365)
  return round(share * (netValue(product) - netValue(product, 1)))
}
export const latestProfitOf = (friend: Friend, fits: (product: Product) => boolean) =>
  round(friend.holdings.filter(({ product }) => fits(product)).reduce((sum, held) => sum + latestProfit(held), 0))

const lifeStages = [
  { until: 35, name: '财富起步期', text: '您正处于早期储蓄阶段，收入快速上升，可承受较高风险，追求财富快速增长。' },
  { until: 50, name: '财富积累期', text: '您的收入稳定增长，家庭开支也在增加，可承受一定风险，追求财富稳健增长。' },
  { until: 65, name: '财富稳定期', text: '您的收入与开支逐步平稳，可承受较低风险，以财富保值为主。' },
  {
    until: Number.POSITIVE_INFINITY,
    name: '退休期',
    text: '您以资产和养老金收入维持生活，请留意财富安全和资金流动性。',
  },
]
/** The recommended part of growth funds without cash, in percent, by risk type. */
const suggestedGrowth = [10, 25, 40, 60, 75]

/** A friend's money as a family account with its parts: cash, steady growth and high returns. */
export function familyAsset(friend: Friend) {
  const risk = friend.riskType ?? 2
  const [steady, growth, cash] = [stock(friend, isSteady), stock(friend, isGrowth), stock(friend, isMoney)]
  const total = stock(friend, isPublic)
  const currentJq = steady + growth ? round((growth / (steady + growth)) * 100) : 0
  const suggestJq = suggestedGrowth[risk - 1]!
  const stage = lifeStages.find(({ until }) => friend.age < until)!
  const show = ({ product, value }: Holding) => ({ fundCode: product.code, fundName: product.name, totalAsset: value })
  return {
    totalAsset: total,
    wjFinanceAccountTotalAsset: steady,
    wjPreviousProfit: latestProfitOf(friend, isSteady),
    wjAccumulatedProfit: income(friend, isSteady),
    jqFinanceAccountTotalAsset: growth,
    jqPreviousProfit: latestProfitOf(friend, isGrowth),
    jqAccumulatedProfit: income(friend, isGrowth),
    cashTotalAsset: cash,
    cashPreviousProfit: latestProfitOf(friend, isMoney),
    cashAccumulatedProfit: income(friend, isMoney),
    platFormCashTotalAsset: Math.round(total * 0.15),
    financeAccountRatioInfoDTO: {
      currentJq,
      suggestJq,
      currentWj: steady + growth ? round(100 - currentJq) : 0,
      suggestWj: 100 - suggestJq,
    },
    financeAccountList: friend.holdings
      .filter(({ product }) => isSteady(product) || isGrowth(product))
      .map((held) => ({
        ...show(held),
        assetType: isSteady(held.product) ? 'wj' : 'jq',
        fundType: held.product.kind === 'fund' ? '1' : '2',
      })),
    cashList: friend.holdings.filter(({ product }) => isMoney(product)).map(show),
    cLifeModuleDescDTO: {
      riskLevel: String(risk),
      riskDesc: riskTypeNames[risk - 1]!,
      wealthDesc: stage.name,
      desc: stage.text,
      age: friend.age,
    },
    analyseRuleSummaryDTO: {
      remark2:
        Math.abs(currentJq - suggestJq) < 5
          ? '您的权益类资产占比<b>合理</b>，请继续保持，并定期回顾。'
          : `您的权益类资产占比<b>${currentJq > suggestJq ? '偏高' : '偏低'}</b>，可结合自身情况逐步调整。`,
    },
  }
}
