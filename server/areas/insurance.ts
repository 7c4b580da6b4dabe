/*
 * Keeps a family's protection plan while the advisor goes through the five parts of questions,
 * then shows the proposal. The first part finds or creates the plan for a customer, and the later
 * ones find it by its id and change it in place. Each part calls answer to record progress, and
 * parts with data about members pass their JSON text to updateMembers. Products can then be
 * compared and chosen for the plan.
 */
import { type Area, type Call, ok, readJson, refuse } from '../area'
import { now } from '../data/days'
import { perRisk, productsFor, risks, showOffer } from '../data/insuranceProducts'
import { findPlanCustomer } from '../data/planCustomers'
import {
  createMember,
  findSecurityPlan,
  keep,
  newPlan,
  type SecurityMember,
  type SecurityPlan,
  securityPlanOf,
} from '../data/securityPlans'
import { proposedCover, showMembers, showSecurityPlan } from '../data/securityResult'

const customerOf = ({ params }: Call) => findPlanCustomer(params.customerId) ?? refuse('客户不存在')
const planOf = ({ params }: Call) => findSecurityPlan(params.insurancePlanId) ?? refuse('方案不存在')

/** The members are sent as a JSON text, each with the fields of that part of the questions. */
type SentMember = Record<string, string | undefined>

/**
 * Merges the sent fields into the answers, where a new value replaces an old one of the same name.
 * The ids and the members are split off first, so they don't end up among the answers. A plan at
 * part 5 whose part 2 is answered again stays at 5.
 */
function answer(plan: SecurityPlan, node: number, sent: Record<string, string> = {}) {
  const { customerId: _customer, insurancePlanId: _plan, customerMembers, ...answers } = sent
  Object.assign(plan, {
    // After an earlier part has been answered again, the later ones remain.
    node: Math.max(plan.node, node),
    answers: { ...plan.answers, ...answers },
    updatedAt: now(),
  })
  // Still the raw JSON text, or undefined if no members were sent. Only part 5 uses it.
  return customerMembers
}

/**
 * `read` decides which fields of a member change, so the same matching serves personal data and
 * cover.
 */
function updateMembers(
  plan: SecurityPlan,
  text: string | undefined,
  read: (sent: SentMember) => Partial<SecurityMember>,
) {
  for (const sent of readJson<SentMember[]>(text)) {
    // An id decides alone if it was sent. Otherwise the first member of the sent type is taken.
    const member = plan.members.find(({ id, type }) =>
      sent.memberId ? id === sent.memberId : type === sent.memberType,
    )
    // Sent members that the plan doesn't have are skipped, not added. Fields that `read` doesn't
    // return keep their values.
    if (member) Object.assign(member, read(sent))
  }
}

/**
 * Takes fields named after each risk, with `Assure` or `Premium` behind it. A missing or
 * unreadable number becomes 0.
 */
const readCover = (sent: SentMember) => ({
  cover: perRisk((risk) => Number(sent[`${risk}Assure`]) || 0),
  premium: perRisk((risk) => Number(sent[`${risk}Premium`]) || 0),
})

/** Plans that protect a friend's family: questions in five parts, and the result. */
export const area: Area = {
  rest: {
    '/vq/insurance/findPlanByCustomerId': (call) => {
      const plan = securityPlanOf(customerOf(call))
      return ok(plan ? showSecurityPlan(plan) : null)
    },
    /** The members of the family. Those who were there before keep their answers. */
    '/vq/insurance/generateProgramme01': (call) => {
      const customer = customerOf(call)
      const types = readJson<{ memberType: string }[]>(call.params.customerMembers).map(({ memberType }) => memberType)
      const known = securityPlanOf(customer)
      // A deleted plan isn't taken up again. A new one begins without members.
      const plan = known && !known.isDeleted ? known : keep(newPlan(customer, []))
      // The sent types decide who belongs to the plan and in which order. Members whose type is no
      // longer sent drop out with their answers.
      plan.members = types.map(
        (type) => plan.members.find((member) => member.type === type) ?? createMember(type, customer),
      )
      answer(plan, 1)
      return ok({ customerId: customer.id, insurancePlanId: plan.id, memberList: showMembers(plan) })
    },
    '/vq/insurance/generateProgramme02': (call) => {
      const plan = planOf(call)
      // A missing name or birthday overwrites the old one with an empty text. Anything but '0',
      // even a missing value, counts as having social insurance.
      updateMembers(plan, call.params.customerMembers, ({ memberName = '', birthday = '', socialInsurance }) => ({
        name: memberName,
        birthday,
        hasSocialInsurance: socialInsurance !== '0',
      }))
      answer(plan, 2)
      const hasMate = plan.members.some(({ type }) => type === '1')
      return ok({ hasMate: hasMate ? '1' : '0', customerMembers: showMembers(plan) })
    },
    '/vq/insurance/generateProgramme03': (call) => {
      const plan = planOf(call)
      updateMembers(plan, call.params.customerMembers, readCover)
      answer(plan, 3)
      return ok()
    },
    '/vq/insurance/generateProgramme04': (call) => {
      answer(planOf(call), 4, call.params)
      return ok()
    },
    /** A premium that the advisor chose is only used for this plan. */
    '/vq/insurance/generateProgramme05': (call) => {
      const plan = planOf(call)
      // The default stands before the sent fields, so a sent cost wins. Without one, '0' replaces
      // the cost chosen in an earlier round.
      const members = answer(plan, 5, { changedOutInsuranceCostYear: '0', ...call.params })
      if (members) updateMembers(plan, members, readCover)
      return ok(showSecurityPlan(plan))
    },

    /** The other products for the same risk and the same cover. */
    '/vq/insurance/changeProduct': (call) => {
      const { productType = '', productId, memberId = '', memberAge, assureAmount } = call.params
      // Types count from 1, so '1' is the first risk. An empty type gives the index -1, finds
      // nothing and is refused.
      const risk = risks[Number(productType) - 1] ?? refuse('产品类型有误')
      // The plan's own proposal comes first, even if it is 0. Then follows the sent amount, and
      // 100,000 if that is missing or 0.
      const cover = proposedCover(planOf(call), memberId, productType) ?? (Number(assureAmount) || 100_000)
      const others = productsFor(risk).filter(({ id }) => id !== productId)
      return ok({ insuranceProgrammeList: others.map((each) => showOffer(each, cover, Number(memberAge) || 30)) })
    },
    '/vq/insurance/selectedProduct': (call) => {
      const { planProgrammeId = '', productId = '' } = call.params
      // One product for each programme id: a later choice replaces the earlier one.
      planOf(call).chosen[planProgrammeId] = productId
      return ok()
    },
    '/vq/insurance/deletePlan': (call) => {
      // The plan is only marked. The first part checks the mark before it continues a plan.
      planOf(call).isDeleted = true
      return ok()
    },
  },
}
