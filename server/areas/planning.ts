import { randomUUID } from 'node:crypto'
import { type Area, type Call, ok, page, refuse } from '../area'
import { showEducationPlan } from '../data/educationPlans'
import { friendsOf } from '../data/friends'
import type { GoalPlan } from '../data/goalPlans'
import { risks } from '../data/insuranceProducts'
import { countShare } from '../data/materials'
import { showPensionPlan } from '../data/pensionPlans'
import {
  addPlanCustomer,
  customerOf,
  findPlanCustomer,
  linkCustomer,
  type PlanCustomer,
  typedInCustomersOf,
  updateCustomer,
} from '../data/planCustomers'
import { deleteAllPlans, planning, plansOf } from '../data/planning'
import { planKinds } from '../data/planSeeds'
import { readFriend } from '../data/readFriend'
import type { SecurityPlan } from '../data/securityPlans'
import { showSecurityPlan } from '../data/securityResult'

const readCustomer = ({ params }: Call) => findPlanCustomer(params.customerId) ?? refuse('客户不存在')

const matches =
  ({ params: { queryText = '' } }: Call) =>
  ({ name, phone }: PlanCustomer) =>
    name.includes(queryText) || phone.includes(queryText)

const showPerson = (customer: PlanCustomer) => ({
  customerId: Number(customer.id),
  userName: customer.name || null,
  phoneNum: customer.phone || null,
  // Both are known once the friend's identity has been proved.
  sex: customer.name ? (customer.isMale ? '1' : '0') : null,
})

const showRow = (customer: PlanCustomer) => ({
  ...showPerson(customer),
  customerUserId: customer.friend?.id,
  updateTime: planning(customer)?.updatedAt ?? null,
  currentNode: plansOf(customer).security?.node.toString() ?? null,
})

function listed({ advisor, params }: Call): PlanCustomer[] {
  if (params.customerTag === '0') return typedInCustomersOf(advisor).filter(({ friend }) => !friend)
  const friends = friendsOf(advisor).map(customerOf)
  // Friends who have plans can't be linked with another customer.
  return params.customerTag === '2' ? friends.filter((customer) => !planning(customer)) : friends
}

function planned(call: Call) {
  const customers =
    call.params.splitType === '1' ? typedInCustomersOf(call.advisor) : friendsOf(call.advisor).map(customerOf)
  return customers
    .filter(matches(call))
    .flatMap((customer) => {
      const plans = planning(customer)
      return plans ? [{ customer, plans }] : []
    })
    .sort((a, b) => b.plans.updatedAt.localeCompare(a.plans.updatedAt))
}

function showSecurity(plan: SecurityPlan) {
  const shown = showSecurityPlan(plan)
  const summary = { planId: plan.id, currentNode: String(plan.node) }
  if (!('guaranteeOverview' in shown)) return summary
  const bought = shown.insuranceConfigList.map((member: Record<string, string | number>) => ({
    memberName: member.memberName,
    covers: risks.map((risk) => [`${risk}Assure`, Number(member[`${risk}AssurePur`])] as const),
  }))
  return {
    ...summary,
    outInsuranceAmount: bought.flatMap(({ covers }) => covers).reduce((sum, [, cover]) => sum + cover, 0),
    insuranceRate: shown.guaranteeOverview.outInsuranceRate,
    plans: bought.map(({ memberName, covers }) => ({ memberName, ...Object.fromEntries(covers) })),
  }
}

const showGoal = ({ id, answers, isMade }: GoalPlan, planName: string) => ({
  planId: Number(id),
  planName,
  planStatus: isMade ? '1' : '0',
  firstInvestAmount: Number(answers.inFirstInvestAmount),
  inDingTouAmount: Number(answers.inDingTouAmount),
  dingTouTimes: answers.inDingTouTimes,
  investmentPeriod: Number(answers.inDingTouPeriod ?? answers.outEduYears),
})

const eduModes: Record<string, string> = { '1': '普通教育', '2': '精英教育', '3': '自定义' }

function showPlans(customer: PlanCustomer) {
  const { security, education, pension, freedom } = plansOf(customer)
  const times = planning(customer)
  return {
    ...showPerson(customer),
    isRelation: customer.friend ? 1 : 0,
    customerUserId: customer.friend?.id ?? '',
    updateTime: times?.updatedAt ?? null,
    createTime: times?.createdAt ?? null,
    plansInsuranceList: security && showSecurity(security),
    plansChildrenList: education.map((plan) => ({
      ...showGoal(plan, plan.answers.memberName ?? planKinds.education),
      outEduCost: showEducationPlan(plan).outEduCost,
      eduMode: eduModes[plan.answers.eduType ?? ''],
    })),
    plansPensionList: pension.map((plan) => ({
      ...showGoal(plan, `${plan.answers.memberName}的养老计划`),
      outPensionGap: showPensionPlan(plan).outPensionGap,
      inMonthCost: showPensionPlan(plan).expectedExpenditure,
      retireAge: Number(plan.answers.inRetireAge),
      memberType: plan.answers.memberType,
    })),
    plansWealthList: freedom.map((plan) => ({
      ...showGoal(plan, plan.answers.inTargetName ?? planKinds.freedom),
      targetAmount: Number(plan.answers.inTargetAmount),
    })),
  }
}

/** The customers for whom an advisor makes plans, and their plans. */
export const area: Area = {
  rest: {
    '/vq/history/planDetail': (call) => ok(showPlans(readCustomer(call))),
    '/vq/history/deletePlan': (call) => {
      deleteAllPlans(readCustomer(call))
      return ok()
    },
    '/vq/history/plan': (call) => {
      const { total, rows } = page(call, planned(call))
      return ok({
        total,
        rows: rows.map(({ customer, plans }) => ({
          ...showPerson(customer),
          isRelation: customer.friend ? 1 : 0,
          lastUpdateTime: plans.updatedAt,
          planTypeList: Object.entries(planKinds).map(([kind, planTypeName]) => ({
            planTypeName,
            status: plans.states[kind as keyof typeof planKinds],
          })),
        })),
      })
    },

    '/vq/customer': (call) => {
      const { total, rows } = page(call, listed(call).filter(matches(call)))
      return ok({ total, rows: rows.map(showRow) })
    },
    '/vq/addCustomer': ({ advisor, params: { userName = '', phoneNum = '', sex } }) => {
      if (!userName) refuse('请输入好友姓名')
      if (phoneNum && !/^1\d{10}$/.test(phoneNum)) refuse('请输入正确格式的手机号码')
      const customer = addPlanCustomer(advisor, { name: userName, phone: phoneNum, isMale: sex === '1' })
      return ok({ customerId: Number(customer.id), isExist: planning(customer) ? '1' : '0' })
    },
    '/vq/updatePraviteCustomer': ({ params: { customerUserId, userName, sex } }) => {
      const customer = customerOf(readFriend(customerUserId))
      updateCustomer(customer, { name: userName, isMale: sex === '1' })
      return ok({ customerId: Number(customer.id) })
    },
    '/vq/updatePotentialCustomer': (call) => {
      const name = call.params.userName || refuse('请输入好友姓名')
      updateCustomer(readCustomer(call), { name })
      return ok()
    },
    '/vq/associateCustomer': (call) => {
      linkCustomer(readCustomer(call), readFriend(call.params.customerUserId))
      return ok(showPerson(readCustomer(call)))
    },
    '/wd/shopManagerReport/shareMiravoReport': ({ advisor, params }) => {
      const { NEWSPAPER_TYPE: type = '', NEWSPAPER_ID: id = '', PLAN_ID: planId = '' } = params
      countShare(advisor, { type, id, planId })
      return ok({ SHARE_ID: randomUUID() })
    },
  },
}
