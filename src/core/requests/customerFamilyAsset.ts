import { type Figure, readFigure } from '@/platform/money'
import { readFigures, readTexts } from './requestData'

const amounts = [
  'totalAsset',
  'wjFinanceAccountTotalAsset',
  'wjPreviousProfit',
  'wjAccumulatedProfit',
  'jqFinanceAccountTotalAsset',
  'jqPreviousProfit',
  'jqAccumulatedProfit',
  'cashTotalAsset',
  'cashPreviousProfit',
  'cashAccumulatedProfit',
  'platFormCashTotalAsset',
] as const
const shares = ['currentWj', 'suggestWj', 'currentJq', 'suggestJq'] as const

export type FamilyAssetHolding = { fundCode: string; fundName: string; totalAsset: number | null }
export type FinanceAccountHolding = FamilyAssetHolding & {
  /** "wj" steady growth, "jq" the pursuit of returns. */
  assetType: string
  /** "1" a single fund, "2" a portfolio. */
  fundType: string
}

/**
 * A friend's money as one family account of three parts: cash, steady growth ("wj") and the pursuit of returns ("jq").
 * Amounts are in yuan; `platFormCashTotalAsset` is the cash that the company suggests to keep.
 */
export type CustomerFamilyAsset = Record<(typeof amounts)[number], number | null> & {
  /** What steady growth and returns have and should have of the money that isn't cash, in percent. */
  financeAccountRatioInfoDTO: Record<(typeof shares)[number], number | null>
  financeAccountList: FinanceAccountHolding[]
  cashList: FamilyAssetHolding[]
  /** The friend's risk type ("1" to "5" with its name) and stage of life. */
  cLifeModuleDescDTO: { age: number | null; riskLevel: string; riskDesc: string; wealthDesc: string; desc: string }
  /** A summary that may have one part in <b>. */
  analyseRuleSummaryDTO: { remark2: string }
}

type HoldingReply = { [name in keyof FinanceAccountHolding]?: Figure }
type Texts = { [name: string]: Figure }
export type FamilyAssetReply = { [name in (typeof amounts)[number]]?: Figure } & {
  financeAccountRatioInfoDTO?: { [name in (typeof shares)[number]]?: Figure } | null
  financeAccountList?: HoldingReply[] | null
  cashList?: HoldingReply[] | null
  cLifeModuleDescDTO?: Texts | null
  analyseRuleSummaryDTO?: Texts | null
}

/** A friend who has never bought comes without the record or with an empty one. */
export function toFamilyAsset(reply: FamilyAssetReply | null | undefined): CustomerFamilyAsset {
  const { financeAccountRatioInfoDTO, financeAccountList, cashList, cLifeModuleDescDTO, analyseRuleSummaryDTO } =
    reply ?? {}
  return {
    ...readFigures(reply ?? {}, amounts),
    financeAccountRatioInfoDTO: readFigures(financeAccountRatioInfoDTO ?? {}, shares),
    financeAccountList: (financeAccountList ?? []).map((row) => ({
      ...toHolding(row),
      ...readTexts(row, ['assetType', 'fundType']),
    })),
    cashList: (cashList ?? []).map(toHolding),
    cLifeModuleDescDTO: {
      ...readTexts(cLifeModuleDescDTO ?? {}, ['riskLevel', 'riskDesc', 'wealthDesc', 'desc']),
      age: readFigure(cLifeModuleDescDTO?.age),
    },
    analyseRuleSummaryDTO: readTexts(analyseRuleSummaryDTO ?? {}, ['remark2']),
  }
}

const toHolding = (row: HoldingReply): FamilyAssetHolding => ({
  ...readTexts(row, ['fundCode', 'fundName']),
  totalAsset: readFigure(row.totalAsset),
})
