import { type Figures, type Reply, readFigures, readTexts, type Texts } from './requestData'

// What the plans for retirement, education and freedom have in common. Amounts are yuan, rates fractions.

export const investmentTexts = ['inDingTouTimes', 'isIncrease', 'increaseType'] as const
export const investmentFigures = [
  'inFirstInvestAmount',
  'inDingTouAmount',
  'increase',
  'intervalTime',
  'increaseTarget',
  'investTotal',
] as const

export const rateFigures = ['outIncomeRate', 'degreeOfCompletion', 'investmentIncome', 'gapAmount'] as const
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
