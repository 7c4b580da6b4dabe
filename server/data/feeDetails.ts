import dayjs from 'dayjs'
import type { Advisor } from './advisors'
import { daysAgo } from './days'
import { isMoney, isPrivate, isSingleFund } from './friendFacts'
import { portfolioFields } from './portfolioFields'
import type { Purchase } from './purchases'
import { type FeeMonth, share } from './serviceFees'

/** The details of a month's service fees. Their fields have changed twice since 2019, and trainees have their own. */

const ofPrivate = ({ product }: Purchase) => isPrivate(product)
const round = (amount: number) => Number(amount.toFixed(2))
const isEarly = ({ month }: FeeMonth) => month < '2020-08'
const isRecent = ({ month }: FeeMonth) => dayjs().diff(`${month}-01`, 'month') <= 24

/** For the first half year an advisor is a trainee. */
export const isTrainee = (advisor: Advisor, month: string) =>
  dayjs(`${month}-01`).diff(daysAgo(advisor.joinedDaysAgo).startOf('month'), 'month') < 6

/** The fees for each kind of business, with their tax. */
function businesses(fees: FeeMonth) {
  const sm = fees.from(ofPrivate)
  // Kinds of business that the company no longer has.
  const others = share(
    fees.beforeTax - sm,
    isEarly(fees) ? { kqt: 0.12, jjs: 0.08, fund: 0.8 } : { kqt: 0, jjs: 0, fund: 1 },
  )
  const amounts = { ...others, sm }
  const part = (amount: number) => (fees.beforeTax ? amount / fees.beforeTax : 0)
  const taxes = share(fees.tax, {
    kqt: part(amounts.kqt),
    jjs: part(amounts.jjs),
    sm: part(amounts.sm),
    fund: part(amounts.fund),
  })
  return { amounts, taxes }
}

export function showFeeMonth(advisor: Advisor, fees: FeeMonth) {
  const { amounts, taxes } = businesses(fees)
  return {
    commissionMonth: fees.month,
    monthCommission: fees.received,
    kqtCommission: round(amounts.kqt - taxes.kqt),
    fundCommission: round(amounts.fund - taxes.fund),
    smCommission: round(amounts.sm - taxes.sm),
    jjsCommission: round(amounts.jjs - taxes.jjs),
    serviceState: 1,
    realCommission: fees.received,
    receiveCommission: fees.beforeTax,
    IS_LC: isTrainee(advisor, fees.month) ? '1' : '0',
  }
}

/** The fees for each portfolio and for single funds. */
function byProduct(fees: FeeMonth): Record<string, number> {
  const of = (field: string) => fees.from(({ product }) => product.field === field)
  const portfolios = ['CV', 'CVQG', 'CVGG', 'CVWJ', 'CVJQ', 'DKYF', 'DKAX']
  return {
    ...Object.fromEntries(portfolios.map((field) => [`${portfolioFields[field]}Commission`, of(field)])),
    fhjCommission: fees.from(({ product }) => isSingleFund(product)),
    hjCommission: fees.from(({ product }) => isMoney(product)),
  }
}
const sumOf = (amounts: Record<string, number>) =>
  round(Object.values(amounts).reduce((sum, amount) => sum + amount, 0))

export function showFeeDetail(fees: FeeMonth) {
  const inPrivate = fees.from(ofPrivate)
  const first = fees.from((purchase) => ofPrivate(purchase) && purchase.isFirst)
  const further = round(inPrivate - first)
  const inPublic = round(fees.beforeTax - inPrivate)
  if (isRecent(fees)) {
    return {
      isUseNewData: '1',
      ...share(inPublic, {
        starSystemJl: 0.05,
        addFee: 0.01,
        programeJl: 0.03,
        fundOther: 0.01,
        fhjInvestServiceAmount: 0.9,
      }),
      ...{ simuSq: first, simuXq: further, simuBf: 0, simuOther: 0 },
      fundServicePretax: fees.beforeTax,
      newTaxCommission: fees.tax,
    }
  }
  if (isEarly(fees)) return showEarlyDetail(fees)
  const { dkAxZhCommission, hjCommission, ...shown } = byProduct(fees)
  return {
    isUseNewData: '0',
    ...shown,
    addCommission: 0,
    gmProgrameCommission: round(inPublic - sumOf(shown)),
    ...{ dsimuBeforeTax: first, zsimuBeforeTax: further, simuaddCommission: 0, simuProgrameCommission: 0 },
    newTaxCommission: fees.tax,
  }
}

function showEarlyDetail(fees: FeeMonth) {
  const { amounts, taxes } = businesses(fees)
  const net = (name: keyof typeof amounts) => round(amounts[name] - taxes[name])
  const bought = sumOf(byProduct(fees)) || 1
  const fundFees = Object.entries(byProduct(fees)).map(([name, amount]) => [name, (amount / bought) * 0.9])
  const { fhjCommission, ...others } = share(amounts.fund, { ...Object.fromEntries(fundFees), fundOther: 0 })
  return {
    isUseNewData: '0',
    kqtCommission: net('kqt'),
    ...share(amounts.kqt, { exchangeFirstCommission: 0.5, exchangeSecondCommission: 0.3, kqtOtherCommission: 0.2 }),
    kqtTaxesCommission: taxes.kqt,
    fundCommission: net('fund'),
    ...others,
    ...share(fhjCommission ?? 0, {
      partnerFundFirstCommission: 0.1,
      partnerFundSecondCommission: 0.1,
      partnerFundThirdCommission: 0.1,
      fhjCommission: 0.7,
    }),
    fundTaxesCommission: taxes.fund,
    smCommission: net('sm'),
    smFeeBeforeTax: amounts.sm,
    smTaxesCommission: taxes.sm,
    jjsCommission: net('jjs'),
    jjsFeeBeforeTax: amounts.jjs,
    jjsTaxesCommission: taxes.jjs,
  }
}

/** Trainees see a list of products. */
export function showTraineeDetail(fees: FeeMonth) {
  const { fhjCommission, hjCommission, ...portfolios } = byProduct(fees)
  const inPrivate = fees.from(ofPrivate)
  const inPortfolios = sumOf(portfolios)
  const items = (amounts: Record<string, number>) =>
    Object.entries(amounts).map(([label, amount]) => ({ label, amount }))
  return {
    values: [
      {
        title: '公募基金',
        items: items({
          组合服务费: inPortfolios,
          非货基服务费: fhjCommission ?? 0,
          其他: round(fees.beforeTax - inPrivate - inPortfolios - (fhjCommission ?? 0)),
        }),
      },
      { title: '私募基金', items: items({ 服务费: inPrivate }) },
      { title: '税费', items: items({ 税费: fees.tax }) },
    ],
  }
}
