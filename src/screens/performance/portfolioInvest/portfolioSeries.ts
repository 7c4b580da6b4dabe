/*
 * Describes six portfolio series in one table: what each is called on screen and under which field
 * names its amounts arrive. GroupInvest holds a series' month and year amounts, InvestAmountRow
 * its total and its products, and the field types tie an entry to the right one of the two.
 * investParams walks the table to copy the yearly amounts into the parameters of the route, so a
 * series added here is carried along without a change to the function.
 */
import type { GroupInvest, InvestAmountRow } from '@/core/requests/performance'
import type { PortfolioInvestParams } from './portfolioInvestRoute'

/** The servers' codes of the portfolio series. */
export const PortfolioType = {
  PortfolioCV: 'CV',
  PortfolioOZ: 'OZ',
  PortfolioDK: 'DK',
  PortfolioHQW: 'HQW',
  PortfolioPQ: 'PQ',
  PortfolioQZ: 'QZ',
} as const

/**
 * A row's date is no amount, so it can't be picked as a column; a misspelt field in the table
 * fails to compile.
 */
type AmountField = Exclude<keyof InvestAmountRow, 'date'>
type YearParam = Exclude<keyof PortfolioInvestParams, 'tabIndex'>

export type PortfolioSeries = {
  key: (typeof PortfolioType)[keyof typeof PortfolioType]
  name: string
  tabTitle: string
  /** The series' name within sentences. */
  word: string
  /**
   * month and year are read from GroupInvest, total and products from InvestAmountRow. Pellow and
   * Quinsey use one name for both month and total, yet the two still belong to different types.
   */
  month: keyof GroupInvest
  year: keyof GroupInvest
  yearParam: YearParam
  total: AmountField
  products: [title: string, field: AmountField][]
}

export const portfolioSeries: PortfolioSeries[] = [
  {
    key: PortfolioType.PortfolioCV,
    name: 'Corvane',
    tabTitle: 'Corvane组合',
    word: 'Corvane',
    month: 'cvMonthInvestAmount',
    year: 'cvYearAmount',
    yearParam: 'cvTotalAmount',
    total: 'cvMonthlytotalInvest',
    products: [
      ['Corvane平衡组合', 'cvphInvest'],
      ['Corvane全股组合', 'cvqgInvest'],
      ['Corvane港股组合', 'cvggInvest'],
      ['Corvane稳健组合', 'cvwjInvest'],
      ['Corvane进取组合', 'cvjqInvest'],
    ],
  },
  {
    key: PortfolioType.PortfolioOZ,
    name: 'Ostrel',
    tabTitle: 'Ostrel组合',
    word: 'Ostrel',
    month: 'ozMonthInvestAmount',
    year: 'ozxlYearInvestAmount',
    yearParam: 'ozTotalAmount',
    total: 'ozxlMonthInvestAmount',
    products: [
      ['OstrelHalden', 'ozwbMonthInvestAmount'],
      ['OstrelCorliss', 'ozqyMonthInvestAmount'],
      ['OstrelVantry', 'ozzsMonthInvestAmount'],
    ],
  },
  {
    key: PortfolioType.PortfolioDK,
    name: 'Dunmore',
    tabTitle: 'Dunmore组合',
    word: 'Dunmore',
    month: 'dkMonthInvestAmount',
    year: 'dkYearAmount',
    yearParam: 'dkTotalAmount',
    total: 'dkMonthlytotalInvest',
    products: [
      ['DunmoreAmbry组合', 'dkInvest'],
      ['DunmoreSorrel组合', 'dkaxInvest'],
      ['DunmoreTrevin组合', 'dkjyInvest'],
    ],
  },
  {
    key: PortfolioType.PortfolioHQW,
    name: 'Hearthly',
    tabTitle: 'Hearthly组合',
    word: 'Hearthly',
    month: 'hqwMonthInvestAmount',
    year: 'hqwxlYearInvestAmount',
    yearParam: 'hqwTotalAmount',
    total: 'hqwxlMonthInvestAmount',
    products: [
      ['Hearthly60后', 'hqwSixMonthInvestAmount'],
      ['Hearthly70后', 'hqwSevenMonthInvestAmount'],
      ['Hearthly80后', 'hqwEightMonthInvestAmount'],
      ['Hearthly90后', 'hqwNineFhjMonthInvestAmount'],
    ],
  },
  {
    key: PortfolioType.PortfolioPQ,
    name: 'Pellow',
    tabTitle: 'Pellow组合',
    word: 'Pellow组合',
    month: 'pqxlMonthInvestAmount',
    year: 'pqxlYearInvestAmount',
    yearParam: 'pqTotalAmount',
    total: 'pqxlMonthInvestAmount',
    products: [['Pellow全球配置', 'pqqqMonthInvestAmount']],
  },
  {
    key: PortfolioType.PortfolioQZ,
    name: 'Quinsey',
    tabTitle: 'Quinsey组合',
    word: 'Quinsey组合',
    month: 'qzxlMonthInvestAmount',
    year: 'qzxlYearInvestAmount',
    yearParam: 'qzTotalAmount',
    total: 'qzxlMonthInvestAmount',
    products: [['QuinseyTamsin', 'qzMonthInvestAmount']],
  },
]

/** The parameters that open the screen on the given tab, counted from 1. */
export function investParams(amounts: GroupInvest, tabIndex: number): PortfolioInvestParams {
  const years = portfolioSeries.map(({ year, yearParam }) => [yearParam, amounts[year]])
  // Object.fromEntries forgets which keys it was given, so the cast names them again. It checks
  // nothing at run time: the result is complete only while the table has an entry for every
  // YearParam. For Ostrel, amounts.ozxlYearInvestAmount ends up as ozTotalAmount.
  return { ...(Object.fromEntries(years) as Record<YearParam, number>), tabIndex }
}
