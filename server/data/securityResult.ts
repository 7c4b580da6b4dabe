/*
 * Turns the answers of a security plan into needs, gaps and proposed products for each member.
 * Each member is weighed first, because the share of the gaps that the family can afford depends
 * on the cost of closing all of them. That share then scales every proposal, and the proposals are
 * added up for the family's overview. Nothing is stored, so each call calculates the plan afresh.
 */
import {
  type InsuranceProduct,
  insuranceProducts,
  named,
  type PerRisk,
  perRisk,
  premiumOf,
  productsFor,
  type Risk,
  risks,
  showOffer,
} from './insuranceProducts'
import { ageOf, findPlanCustomer } from './planCustomers'
import { childTypes, isMan, roleName, type SecurityMember, type SecurityPlan } from './securityPlans'

/** Calculates a security plan from its answers. Amounts are in yuan. */

const TREATMENT = 500_000
/**
 * Taken off the treatment cost for members with social insurance.
 */
const REIMBURSED = 150_000
const MEDICAL = 1_000_000
/** The smallest life insurance for a partner without income. */
const LEAST_LIFE = 100_000

const round = (value: number) => Number(value.toFixed(2))
/**
 * Rounds to the nearest ten thousand and never goes below zero: 1,454,400 gives 1,450,000, but
 * 4,999 gives 0.
 */
const toTenThousand = (value: number) => Math.max(0, Math.round(value / 10_000) * 10_000)
const sum = (values: number[]) => round(values.reduce((total, value) => total + value, 0))
const add = (all: PerRisk[]) => perRisk((risk) => sum(all.map((figures) => figures[risk])))

type OtherIncome = { incomeName: string; incomeAmount: string; orderNum: string }
/**
 * The other incomes are sent as JSON text within the answers. A missing or empty answer counts as
 * no incomes, while malformed text throws.
 */
export const otherIncomes = ({ answers }: SecurityPlan): OtherIncome[] => JSON.parse(answers.insuranceIncomes || '[]')

/**
 * Answers are texts. A missing one or one that isn't a number counts as 0, so sums never become
 * NaN.
 */
const answer = ({ answers }: SecurityPlan, name: string) => Number(answers[name]) || 0
/**
 * A monthly amount over some years: 9000 for 10 years is 9000 * 12 * 10 = 1,080,000.
 */
const overYears = (plan: SecurityPlan, monthly: string, years: string) =>
  answer(plan, monthly) * 12 * answer(plan, years)

/** The expenses that the family would still have without one of its members. */
function duties(plan: SecurityPlan) {
  return {
    inTotalLivingCost: overYears(plan, 'inMonthLivingCost', 'inYearLimit'),
    inTotalParentSupport: overYears(plan, 'inParentSupport', 'parentSupportYearLimit'),
    inDebt:
      overYears(plan, 'inMonthMortgage', 'mortgageYearLimit') +
      overYears(plan, 'inMonthCarLoan', 'carLoanYearLimit') +
      answer(plan, 'inOtherDebt'),
    inPettyMoney: answer(plan, 'inMonthLivingCost') * 6,
  }
}

const incomeOf = (plan: SecurityPlan, { type }: SecurityMember) =>
  type === '0' ? answer(plan, 'inYearIncomeMe') : type === '1' ? answer(plan, 'inYearIncomeMate') : 0

/** The needs of a member, the present insurance and the gap between them. */
function weigh(plan: SecurityPlan, member: SecurityMember) {
  const income = incomeOf(plan, member)
  // The member's share of the couple's income, such as 240,000 / 400,000 = 0.6. The 1 avoids a
  // division by zero if neither earns anything.
  const ratio = income / (answer(plan, 'inYearIncomeMe') + answer(plan, 'inYearIncomeMate') || 1)
  const owed = sum([...Object.values(duties(plan)), answer(plan, 'inEduCost')])
  const assets = plan.answers.realizableAssetsIncludeAssure === '1' ? answer(plan, 'realizableAssets') : 0
  const isOfCouple = ['0', '1'].includes(member.type)
  // Each partner covers the expenses in proportion to income: with 2,724,000 owed, 300,000 in
  // assets and a ratio of 0.6, this is 1,454,400, rounded to 1,450,000. A partner without income
  // gets the minimum, and other members get none.
  const life = isOfCouple ? toTenThousand(ratio ? Math.max(0, owed - assets) * ratio : LEAST_LIFE) : 0
  const reimbursed = member.hasSocialInsurance ? REIMBURSED : 0
  const lost = income * answer(plan, 'inIncomeLost')
  // Accident cover is twice the life cover, or 200,000 where that is 0. Critical illness is the
  // treatment less what is reimbursed, plus the lost income: 500,000 - 150,000 + 3 * 240,000 =
  // 1,070,000.
  const needs: PerRisk = {
    accident: (life || LEAST_LIFE) * 2,
    medical: MEDICAL,
    critical: TREATMENT - reimbursed + lost,
    life,
  }
  // Limited to zero for each risk, so too much cover for one can't hide a gap in another.
  const gaps = perRisk((risk) => Math.max(0, needs[risk] - member.cover[risk]))
  return { member, age: ageOf(member), needs, gaps, ratio, reimbursed, lost }
}
type Weighed = ReturnType<typeof weigh>

/**
 * The member's id and the position of the risk, counted from 1. It is the key in the plan's chosen
 * products, so reordering the risks would attach those choices to other entries.
 */
export const placeOf = ({ id }: SecurityMember, risk: Risk) => `${id}${risks.indexOf(risk) + 1}`
const productAt = ({ chosen }: SecurityPlan, place: string, risk: Risk): InsuranceProduct =>
  insuranceProducts.find(({ id }) => id === chosen[place]) ?? productsFor(risk)[0]!

const familyIncome = (plan: SecurityPlan) =>
  sum([
    answer(plan, 'inYearIncomeMe'),
    answer(plan, 'inYearIncomeMate'),
    ...otherIncomes(plan).map(({ incomeAmount }) => Number(incomeAmount)),
  ])

/** A tenth of the money that the family has left, or a small sum if there is none. */
function suggestedPremium(plan: SecurityPlan) {
  // With an income of 400,000 and 16,000 of monthly costs, 208,000 is left and the premium is
  // 20,800. It never falls below a hundredth of the income, here 4000.
  const monthly = ['inMonthLivingCost', 'inMonthMortgage', 'inMonthCarLoan', 'inParentSupport']
  const left = familyIncome(plan) - 12 * sum(monthly.map((name) => answer(plan, name)))
  return Math.round(Math.max(left, familyIncome(plan) / 10) / 10)
}

/** The cost of closing all gaps of a member with the usual products. */
const fullPremium = ({ age, gaps }: Weighed) =>
  sum(risks.map((risk) => premiumOf(productsFor(risk)[0]!, gaps[risk], age)))

/** The products for a member's gaps. If the premium isn't enough, the cover of each is smaller. */
function proposal(plan: SecurityPlan, { member, age, gaps }: Weighed, part: number) {
  return risks
    .filter((risk) => gaps[risk] > 0)
    .map((risk) => {
      const place = placeOf(member, risk)
      const product = productAt(plan, place, risk)
      // A small share could round to nothing: 200,000 * 0.02 = 4000 gives 0. The minimum keeps an
      // entry for every gap, even if the total then exceeds the budget.
      const cover = Math.max(10_000, toTenThousand(gaps[risk] * part))
      return { risk, cover, premium: premiumOf(product, cover, age), offer: showOffer(product, cover, age, place) }
    })
}

export function showSecurityPlan(plan: SecurityPlan) {
  const customer = findPlanCustomer(plan.customerId)!
  const questionnaire = {
    customerId: plan.customerId,
    insurancePlanId: plan.id,
    currentNode: String(plan.node),
    existsPlan: plan.isDeleted ? '0' : '1',
    memberList: showMembers(plan),
    ...plan.answers,
    insuranceIncomeList: otherIncomes(plan),
  }
  // An incomplete plan shows only the questions. proposedCover recognises this by the missing
  // insuranceProgrammeList.
  if (plan.node < 5) return questionnaire

  const members = plan.members.map((member) => weigh(plan, member))
  const suggested = suggestedPremium(plan)
  // Zero means that the advisor set no premium, and the surplus is used below.
  const changed = answer(plan, 'changedOutInsuranceCostYear')
  const existsPremium = sum(plan.members.flatMap(({ premium }) => Object.values(premium)))
  const surplusPremium = Math.max(0, round(suggested - existsPremium))
  // The affordable share of the full cost, at most 1. A suggested 20,800 less 10,410 already paid
  // leaves 10,390, which is half of a full cost of 20,780. Chosen products don't alter this share,
  // only the premium of their own entry.
  const part = Math.min(1, (changed || surplusPremium) / (sum(members.map(fullPremium)) || 1))
  const proposals = members.map((weighed) => ({ ...weighed, entries: proposal(plan, weighed, part) }))
  const total = sum(proposals.flatMap(({ entries }) => entries.map(({ premium }) => premium)))
  const bought = (entries: ReturnType<typeof proposal>) =>
    perRisk((risk) => entries.find((entry) => entry.risk === risk)?.cover ?? 0)

  const [needs, gaps] = [add(members.map((each) => each.needs)), add(members.map((each) => each.gaps))]
  // Cover beyond the need doesn't count, because gaps are never negative: 900,000 for a need of
  // 800,000 gives 800,000.
  const covered = perRisk((risk) => needs[risk] - gaps[risk])
  // A need of zero counts as fully covered, which also avoids dividing by it.
  const rate = (part: number, whole: number) => Number((whole ? part / whole : 1).toFixed(4))
  const children = plan.members.filter(({ type }) => childTypes.includes(type)).length
  const age = ageOf(customer)
  return {
    ...questionnaire,
    ...duties(plan),
    outLifeStageNew: age >= 50 ? '2' : children || age >= 32 ? '1' : '0',
    familyPremiumBudget: total,
    guaranteeOverview: {
      outInsuranceAmount: sum(Object.values(needs)),
      outInsuranceGap: sum(Object.values(gaps)),
      outInsuranceRate: rate(sum(Object.values(covered)), sum(Object.values(needs))),
      outInsuranceCostYear: suggested,
      changedOutInsuranceCostYear: changed,
      existsPremium,
      surplusPremium,
      familyIncome: familyIncome(plan),
      ...named(gaps, 'OutInsuranceGap'),
      ...named(add(proposals.map(({ entries }) => bought(entries))), 'AssurePur'),
      ...named(
        perRisk((risk) => rate(covered[risk], needs[risk])),
        'AssureRate',
      ),
    },
    insuranceConfigList: proposals.map(({ member, entries, ...weighed }) => ({
      ...identity(plan, member),
      ...named(weighed.needs, 'Assure'),
      ...named(member.cover, 'Assure', 'exists'),
      ...named(weighed.gaps, 'OutInsuranceGap'),
      ...named(bought(entries), 'AssurePur'),
      inMedicalCost: TREATMENT,
      socialInsuranceAmount: weighed.reimbursed,
      inComeLost: weighed.lost,
      inComeRatio: weighed.ratio,
    })),
    insuranceAssignList: proposals.map(({ member, entries }) => {
      const premium = sum(entries.map((entry) => entry.premium))
      return {
        ...identity(plan, member),
        outInsuranceCostYear: premium,
        outInsuranceCostYearPercent: rate(premium, total),
      }
    }),
    insuranceProgrammeList: proposals.map(({ member, age: memberAge, entries }) => ({
      ...identity(plan, member),
      memberSex: isMan(member.type, customer) ? '1' : '0',
      memberAge,
      socialInsurance: member.hasSocialInsurance ? '1' : '0',
      insuranceProductList: entries.map(({ offer }) => offer),
    })),
  }
}

/** The recommended cover of a member for a kind of product, "1" to "4". */
export function proposedCover(plan: SecurityPlan, memberId: string, productType: string): number | undefined {
  // Calculates the whole plan again, so the cover matches what is shown. The result is undefined
  // for an incomplete plan, an unknown member or a product type without an entry.
  const shown = showSecurityPlan(plan)
  if (!('insuranceProgrammeList' in shown)) return undefined
  const programme = shown.insuranceProgrammeList.find((each) => each.memberId === memberId)
  return programme?.insuranceProductList.find((offer) => offer.productType === productType)?.insuranceAmount
}

/**
 * The customer is looked up because the names of some roles depend on whether the customer is a
 * man.
 */
const identity = ({ customerId }: SecurityPlan, { id, type, name }: SecurityMember) => ({
  memberId: id,
  memberType: type,
  memberTypeName: roleName(type, findPlanCustomer(customerId)!),
  memberName: name,
})

export const showMembers = (plan: SecurityPlan) =>
  plan.members.map((member) => ({
    ...identity(plan, member),
    memberSex: isMan(member.type, findPlanCustomer(plan.customerId)!) ? '1' : '0',
    birthday: member.birthday,
    socialInsurance: member.hasSocialInsurance ? '1' : '0',
    ...named(member.cover, 'Assure'),
    ...named(member.premium, 'Premium'),
  }))
