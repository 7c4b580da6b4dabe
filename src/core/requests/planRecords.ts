import { type Figures, type Reply, readFigures, readTexts, type Texts } from './requestData'

// What the plans for retirement, education and freedom have in common. Amounts are yuan, rates fractions.

/** How a friend invests towards a goal. Everything travels as text; amounts in yuan, times in years. */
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

export const investmentTexts = ['inDingTouTimes', 'isIncrease', 'increaseType'] as const
export const investmentFigures = [
  'inFirstInvestAmount',
  'inDingTouAmount',
  'increase',
  'intervalTime',
  'increaseTarget',
  'investTotal',
] as const

const rateFigures = ['outIncomeRate', 'degreeOfCompletion', 'investmentIncome', 'gapAmount'] as const
/**
 * What a goal asks of the money. `rateFlag`: "1" a fixed rate reaches the goal, "3" it falls short, "2" this rate is
 * needed.
 */
export type RateResult = Figures<(typeof rateFigures)[number]> & Texts<'rateFlag'>

export const toRateResult = (reply: Reply<keyof RateResult>): RateResult => ({
  ...readFigures(reply, rateFigures),
  rateFlag: String(reply.rateFlag ?? ''),
})

const productTexts = ['productName', 'productType', 'productUrl', 'productCode', 'smProductType'] as const
const productFigures = ['investStart', 'combinedProportion'] as const
/** A recommended product with its part of the money. Type "1" has a page, "3" is a private fund known by its code. */
export type FundProgrammeItem = Texts<(typeof productTexts)[number]> & Figures<(typeof productFigures)[number]>
type ProductReply = Reply<keyof FundProgrammeItem>

const toProduct = (reply: ProductReply | null | undefined): FundProgrammeItem => ({
  ...readTexts(reply ?? {}, productTexts),
  ...readFigures(reply ?? {}, productFigures),
})

/** A fund together with an annuity. */
export type CombinationItem = Texts<'combinedRisk' | 'combineUrl'> &
  Figures<'combinedRate'> & { fundProgramme: FundProgrammeItem; annuityPlan: FundProgrammeItem }

export type ProgrammeReply = {
  fundProgramme?: ProductReply[] | null
  combination?:
    | (Reply<'combinedRisk' | 'combineUrl' | 'combinedRate'> & {
        fundProgramme?: ProductReply | null
        annuityPlan?: ProductReply | null
      })[]
    | null
}

export const toProgramme = ({ fundProgramme, combination }: ProgrammeReply) => ({
  fundProgramme: (fundProgramme ?? []).map(toProduct),
  combination: (combination ?? []).map(
    (item): CombinationItem => ({
      ...readTexts(item, ['combinedRisk', 'combineUrl']),
      ...readFigures(item, ['combinedRate']),
      fundProgramme: toProduct(item.fundProgramme),
      annuityPlan: toProduct(item.annuityPlan),
    }),
  ),
})
