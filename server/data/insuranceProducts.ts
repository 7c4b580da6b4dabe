import { webPage } from './webPage'

/** The four risks that a security plan covers, always in this order. */
export const risks = ['accident', 'medical', 'critical', 'life'] as const
export type Risk = (typeof risks)[number]
export type PerRisk = Record<Risk, number>

export const perRisk = (figure: (risk: Risk) => number) =>
  Object.fromEntries(risks.map((risk) => [risk, figure(risk)])) as PerRisk

/** Gives the figures the servers' names: `withSuffix('Assure', needs)` has accidentAssure and so on. */
export const named = (figures: PerRisk, suffix: string, prefix = '') =>
  Object.fromEntries(
    risks.map((risk) => [
      prefix ? `${prefix}${risk[0]!.toUpperCase()}${risk.slice(1)}${suffix}` : `${risk}${suffix}`,
      figures[risk],
    ]),
  )

const riskNames: Record<Risk, string> = { accident: '意外险', medical: '医疗险', critical: '重疾险', life: '定寿险' }

export type InsuranceProduct = {
  id: string
  risk: Risk
  name: string
  programme: string
  /** The yearly premium in yuan for a cover of 10,000 at the age of 25, and the part that each further year adds. */
  rate: number
  perYear: number
  term: { code: string; name: string }
  payment: { code: string; name: string }
}

const yearly = { code: '1', name: '1年' }
const untilSeventy = { code: '70', name: '至70岁' }
const forLife = { code: '99', name: '终身' }
const once = { code: '1', name: '一次交清' }
const twentyYears = { code: '20', name: '20年交' }

const product = (
  risk: Risk,
  number: number,
  [name, programme]: [string, string],
  [rate, perYear]: [number, number],
  [term, payment]: [InsuranceProduct['term'], InsuranceProduct['payment']],
): InsuranceProduct => ({
  id: `${risks.indexOf(risk) + 1}0${number}`,
  risk,
  name,
  programme,
  rate,
  perYear,
  term,
  payment,
})

/** Insurers and products are invented. */
export const insuranceProducts: readonly InsuranceProduct[] = [
  product('accident', 1, ['安禾综合意外险', '尊享版'], [3.2, 0], [yearly, once]),
  product('accident', 2, ['晴护意外险', '基础版'], [2.6, 0], [yearly, once]),
  product('accident', 3, ['远行交通意外险', ''], [1.9, 0], [yearly, once]),
  product('medical', 1, ['安禾百万医疗险', '六年保证续保'], [2.4, 0.045], [yearly, once]),
  product('medical', 2, ['晴护住院医疗险', ''], [2.1, 0.05], [yearly, once]),
  product('critical', 1, ['长青重大疾病险', '多次赔付版'], [72, 0.03], [forLife, twentyYears]),
  product('critical', 2, ['安禾重疾险', '定期版'], [38, 0.04], [untilSeventy, twentyYears]),
  product('critical', 3, ['守望重疾险', ''], [45, 0.035], [untilSeventy, twentyYears]),
  product('life', 1, ['守家定期寿险', ''], [9, 0.06], [untilSeventy, twentyYears]),
  product('life', 2, ['长青定期寿险', '优选体'], [8, 0.065], [untilSeventy, twentyYears]),
]

export const premiumOf = ({ rate, perYear }: InsuranceProduct, cover: number, age: number) =>
  Number(((cover / 10_000) * rate * (1 + Math.max(0, age - 25) * perYear)).toFixed(2))

export const productsFor = (risk: Risk) => insuranceProducts.filter((each) => each.risk === risk)

/** A product as the app shows it. `place` is the entry of the plan to which it belongs. */
export const showOffer = (each: InsuranceProduct, cover: number, age: number, place = '') => ({
  productId: each.id,
  programmeId: `${each.id}1`,
  planProgrammeId: place,
  productType: String(risks.indexOf(each.risk) + 1),
  productTypeName: riskNames[each.risk],
  productName: each.name,
  productProgram: each.programme,
  insuranceAmount: cover,
  actualPremium: premiumOf(each, cover, age),
  guaranteeDeadline: each.term.code,
  guaranteeDeadlineName: each.term.name,
  paymentDeadline: each.payment.code,
  paymentDeadlineName: each.payment.name,
  programmeUrl: webPage('/insurance/detail', { id: each.id, name: each.name }),
  productSourceType: each.risk === 'accident' ? '2' : '1',
})
