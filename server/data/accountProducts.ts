/*
 * Chooses products for a region of the family account and turns them into the fields that the app
 * shows. `recommendedFor` looks up the region, runs its selection and passes the products to
 * `showRecommended`, which adds different fields for portfolios, money-market funds and other
 * funds.
 */
import { isGrowth, isSteady } from './familyAsset'
import { isMoney, isSingleFund } from './friendFacts'
import { sortFunds } from './fundLists'
import { funds, growth, netValue, type Product, portfolios, sevenDayYield } from './products'
import { webPage } from './webPage'

/** Recommended products for each part of a family account, with their results. */

const YEAR = '5'
/**
 * A fraction of 0.0534 becomes "5.34". Null and 0 come back unchanged, so the result isn't always
 * text.
 */
const percent = (fraction: number | null) => fraction && (fraction * 100).toFixed(2)
export const groupPage = ({ code, name }: Product) => webPage('/group/detail', { code, title: name })

/**
 * Sorts before cutting, so the five that remain are the first of all the fitting funds.
 */
const best = (fits: (product: Product) => boolean) => sortFunds(funds.filter(fits), YEAR).slice(0, 5)
/**
 * The entries are functions, so a selection is made on each request and not when the module loads.
 */
const regions: Record<string, () => readonly Product[]> = {
  jtjr_lhqy: () => funds.filter(isMoney),
  jtjr_wjzz: () => [...portfolios.filter(isSteady), ...best((fund) => isSingleFund(fund) && isSteady(fund))],
  jtjr_zqsy: () => [
    ...portfolios.filter((group) => group.series === 'CV' && isGrowth(group)),
    ...best((fund) => isSingleFund(fund) && isGrowth(fund)),
  ],
}

/**
 * A missing region, or one without an entry, gives an empty list.
 */
export const recommendedFor = (region: string | undefined) => (regions[region ?? '']?.() ?? []).map(showRecommended)

function showRecommended(product: Product) {
  const recommended = {
    productCode: product.code,
    productName: product.name,
    recommendExtension: product.sellingPoint.replaceAll(/[，、]/g, ';'),
    productProfitValue: percent(growth(product, 365)),
    productProfitType: '近一年',
  }
  if (product.kind === 'portfolio') {
    return {
      ...recommended,
      groupType: 'group',
      groupUrl: groupPage(product),
      navValue: netValue(product),
      increaseAll: percent(growth(product, product.ageInDays)),
      minInvestAmount: 1000,
    }
  }
  if (!isMoney(product)) return { ...recommended, fundType: product.type, navValue: netValue(product) }
  // The yield is a yearly fraction. With 0.02, a holding of 10,000 earns 0.02 / 365 × 10,000 =
  // "0.5479" a day, and the yearly figure is "2.0000" percent.
  const yieldOf = sevenDayYield(product)
  return {
    ...recommended,
    fundType: product.type,
    dailyProfit: ((yieldOf / 365) * 10_000).toFixed(4),
    moneyFundSevenDayAnnualProfit: (yieldOf * 100).toFixed(4),
  }
}
