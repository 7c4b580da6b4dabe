import { figure, list, record, text } from './requestData'

const holding = { fundCode: text, fundName: text, totalAsset: figure }
const readHolding = record(holding)
export type FamilyAssetHolding = ReturnType<typeof readHolding>

const readFinanceHolding = record({
  ...holding,
  /** "wj" steady growth, "jq" the pursuit of returns. */
  assetType: text,
  /** "1" a single fund, "2" a portfolio. */
  fundType: text,
})

/**
 * A friend's money as one family account of three parts: cash, steady growth ("wj") and the pursuit of returns ("jq").
 * Amounts are in yuan. A friend who has never bought comes without the record or with an empty one.
 */
export const toFamilyAsset = record({
  totalAsset: figure,
  wjFinanceAccountTotalAsset: figure,
  wjPreviousProfit: figure,
  wjAccumulatedProfit: figure,
  jqFinanceAccountTotalAsset: figure,
  jqPreviousProfit: figure,
  jqAccumulatedProfit: figure,
  cashTotalAsset: figure,
  cashPreviousProfit: figure,
  cashAccumulatedProfit: figure,
  /** The cash that the company suggests to keep. */
  platFormCashTotalAsset: figure,
  /** The present and the suggested parts of the money that isn't cash, in percent. */
  financeAccountRatioInfoDTO: record({ currentWj: figure, suggestWj: figure, currentJq: figure, suggestJq: figure }),
  financeAccountList: list(readFinanceHolding),
  cashList: list(readHolding),
  cLifeModuleDescDTO: record({
    age: figure,
    /** "1" to "5", with its name in `riskDesc`. */
    riskLevel: text,
    riskDesc: text,
    /** The stage of life, and a text about it. */
    wealthDesc: text,
    desc: text,
  }),
  /** A summary that may have one part in <b>. */
  analyseRuleSummaryDTO: record({ remark2: text }),
})
export type CustomerFamilyAsset = ReturnType<typeof toFamilyAsset>
