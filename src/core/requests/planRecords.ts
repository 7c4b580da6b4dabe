import { figure, list, record, text } from './requestData'

// The plans for retirement, education and freedom have these members in common. Amounts are yuan, rates fractions.

/** An investment towards a goal, as it is sent. Everything travels as text; amounts in yuan, times in years. */
export type InvestmentPlanInput = {
  inFirstInvestAmount: string
  inDingTouAmount: string
  /** "1" every week, "2" every two weeks, "3" every month, "4" once. */
  inDingTouTimes: string
  inDingTouPeriod: string
  /** "1" when the regular amount grows. */
  isIncrease: string
  /** "0" by a part of it, "1" by an amount. */
  increaseType: string
  increase: string
  intervalTime: string
  /** The regular amount at which it stops growing. */
  increaseTarget: string
}

/** The stored investment, as a part of each plan's reply. */
export const investment = {
  inDingTouTimes: text,
  isIncrease: text,
  increaseType: text,
  inFirstInvestAmount: figure,
  inDingTouAmount: figure,
  increase: figure,
  intervalTime: figure,
  increaseTarget: figure,
  investTotal: figure,
}
const readInvestment = record(investment)
export type StoredInvestment = ReturnType<typeof readInvestment>

/** The return that a goal needs, as a part of each plan's reply. */
export const rateResult = {
  outIncomeRate: figure,
  degreeOfCompletion: figure,
  investmentIncome: figure,
  gapAmount: figure,
  /** "1" a fixed rate reaches the goal, "3" it falls short, "2" this rate is needed. */
  rateFlag: text,
}
export const toRateResult = record(rateResult)
export type RateResult = ReturnType<typeof toRateResult>

/** A recommended product with its part of the money. */
const readProduct = record({
  productName: text,
  /** "1" has a page, "3" is a private fund known by its code. */
  productType: text,
  productUrl: text,
  productCode: text,
  smProductType: text,
  investStart: figure,
  combinedProportion: figure,
})
export type FundProgrammeItem = ReturnType<typeof readProduct>

/** A fund together with an annuity. */
const readCombination = record({
  combinedRisk: text,
  combineUrl: text,
  combinedRate: figure,
  fundProgramme: readProduct,
  annuityPlan: readProduct,
})
export type CombinationItem = ReturnType<typeof readCombination>

export const programme = { fundProgramme: list(readProduct), combination: list(readCombination) }
