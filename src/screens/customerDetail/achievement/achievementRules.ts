import type { CustomerTransInfo } from '@/core/requests/customerDetail'

type Stock = Exclude<keyof CustomerTransInfo, 'profitDate'>

const accounts: [title: string, figure: Stock][] = [
  ['组合累计收益', 'accumulatedProfit'],
  ['本月申购金额(元)', 'purchaseAmount'],
  ['本月赎回金额(元)', 'redeemAmount'],
]
const portfolios: [title: string, stock: Stock][] = [
  ['Corvane平衡(元)', 'cvStock'],
  ['Corvane全股(元)', 'cvqgcun'],
  ['Corvane港股(元)', 'cvggcun'],
  ['Corvane稳健(元)', 'cvwjcun'],
  ['Corvane进取(元)', 'cvjqcun'],
  ['Ostrel权益(元)', 'ozqyyxCun'],
  ['Ostrel稳步(元)', 'ozwbqyCun'],
  ['Ostrel指数(元)', 'ozzsldCun'],
  ['DunmoreAmbry(元)', 'dkyfcun'],
  ['DunmoreSorrel(元)', 'dkaxcun'],
  ['DunmoreTrevin(元)', 'dkjycun'],
  ['Hearthly60后(元)', 'hqwSixCun'],
  ['Hearthly70后(元)', 'hqwSevenCun'],
  ['Hearthly80后(元)', 'hqwEightCun'],
  ['Hearthly90后(元)', 'hqwNineCun'],
  ['Pellow全球配置(元)', 'pqqqCun'],
  ['QuinseyTamsin(元)', 'qzCun'],
]
const singleFunds: [title: string, stock: Stock][] = [
  ['非货基(元)', 'fhjStock'],
  ['货基(元)', 'hjcun'],
]

export type StatisticsRow = { title: string; value: number }

/** Portfolios and funds that the friend doesn't hold are left out. */
export function statisticsOf(info: CustomerTransInfo): Record<'account' | 'portfolio' | 'fund', StatisticsRow[]> {
  const read = ([title, figure]: [string, Stock]) => ({ title, value: info[figure] })
  const isHeld = ({ value }: StatisticsRow) => value > 0
  return {
    account: accounts.map(read),
    portfolio: portfolios.map(read).filter(isHeld),
    fund: singleFunds.map(read).filter(isHeld),
  }
}

/** "2030-05-10" is "更新至05-10数据". */
export const updateText = (profitDate: string) => (profitDate.length > 5 ? `更新至${profitDate.slice(5)}数据` : '')
