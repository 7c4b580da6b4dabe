/*
 * Takes an order for a family report from the first question to the confirmed result.
 * addKycSetting saves the answers: saveFamily handles step 1 and can create the order, and
 * `readers` convert steps 2 to 9. After that the status leads the way: choosing an expert sets
 * '2', choosing oneself sets '3', cancelling returns to '1', and confirming turns '5' into '6'.
 * Orders are looked up among the advisor's own, while the shared report pages find theirs by id
 * alone.
 */
import { type Area, anyone, type Call, file, ok, page, readJson, refuse } from '../area'
import { moment } from '../data/days'
import {
  addOrder,
  type ExpertOrder,
  findOrder,
  isOpen,
  moveTo,
  type OrderStatus,
  ordersOf,
  saveStep,
} from '../data/expertOrders'
import { experts } from '../data/experts'
import { familyReport } from '../data/familyReport'
import {
  createKycMember,
  educationStage,
  insurancesOf,
  type KycAnswers,
  type KycMember,
  newKycAnswers,
  prioritiesOf,
  withFamily,
  withIds,
} from '../data/kycAnswers'
import { drawPdf } from '../data/pdf'
import { addPlanCustomer, findPlanCustomer, type PlanCustomer, planCustomersOf } from '../data/planCustomers'

type Row = Record<string, unknown>
type Params = Record<string, string>

/** Some operations have another name for the order's id. */
const orderOf = ({ advisor, params }: Call): ExpertOrder =>
  ordersOf(advisor).find(({ id }) => id === (params.orderId ?? params.id)) ?? refuse('订单不存在')

/**
 * Both ways of saving answers to an existing order come through here, so a submitted order keeps
 * the answers it was submitted with.
 */
function openOrder(call: Call): ExpertOrder {
  const order = orderOf(call)
  return isOpen(order) ? order : refuse('订单已提交，不能再修改')
}

/** The order, if the operation makes sense in its state. */
function orderIn(call: Call, ...states: OrderStatus[]): ExpertOrder {
  const order = orderOf(call)
  // Also stops repeated requests: a second confirmation finds the status '6' instead of '5' and is
  // refused.
  return states.includes(order.status) ? order : refuse('订单状态已变化，请刷新后重试')
}

/** Reads the answers of steps 2 to 9 into the form in which the order keeps them and the app gets them back. */
const readers: Record<string, (sent: Params, answers: KycAnswers) => Partial<KycAnswers>> = {
  '2': ({ familyMembers }) => ({ familyMembers: readJson<KycMember[]>(familyMembers) }),
  '3': ({ incomeAndExpenses }) => ({ incomeAndExpenses: withIds(readJson(incomeAndExpenses)) }),
  '4': ({ balanceSheet }) => {
    const rows = withIds(readJson<Row[]>(balanceSheet))
    // Assets and debts arrive in one list and are told apart by `type`. Rows with another type are
    // dropped.
    const ofType = (type: string) => rows.filter((row) => row.type === type)
    return { debt: { assetsList: ofType('0'), debtsList: ofType('1') } }
  },
  '5': ({ membersInsurance }, { familyMembers }) => ({
    membersInsurance: insurancesOf(familyMembers, withIds(readJson(membersInsurance))),
  }),
  '6': ({ education, step: _step, orderId: _order, ...settings }) => ({
    childrenEducation: {
      education: settings,
      membersEducation: readJson<{ memberId: string; educationStage: string }[]>(education).map((child) => ({
        memberId: child.memberId,
        educationStage: readJson<Row[]>(child.educationStage).map(educationStage),
      })),
    },
  }),
  '7': ({ membersPersion }) => ({ membersPersion: withIds(readJson(membersPersion)) }),
  '8': ({ targetPlans }, answers) => {
    // The stored answers still hold the earlier plans at this point, so the new ones are laid over
    // them before the priorities are worked out. Sending step 8 again therefore yields new
    // priorities, and step 9 can then replace them with the advisor's own order.
    const plans = withIds(readJson(targetPlans))
    return { targetPlans: plans, priority: prioritiesOf({ ...answers, targetPlans: plans }) }
  },
  '9': ({ priority }) => ({ priority: withIds(readJson(priority)) }),
}

/** The first step sends the members of the family. Without an order it makes a new one. */
function saveFamily(call: Call) {
  // The customer is checked before the order, so an unknown customer never leads to a new order.
  // With an order id, the order must exist and still be open.
  const { orderId, customerId, memberTypes, customerSex } = call.params
  const customer = findPlanCustomer(customerId) ?? refuse('客户不存在')
  const order = orderId ? openOrder(call) : addOrder(call.advisor, customer.id, newKycAnswers([]))
  const known = order.answers.familyMembers
  // Members already known by type keep their details, and only new types get a fresh member. If
  // '0' and '1' are known and '0', '1' and '2' are sent, only '2' is created. Types that aren't
  // sent drop out. The sent sex takes precedence over the one stored with the customer.
  const members = readJson<string[]>(memberTypes).map(
    (type) =>
      known.find(({ memberType }) => memberType === type) ??
      createKycMember(type, { ...customer, isMale: customerSex === '1' }),
  )
  // The earlier answers go in together with the new members, because later steps, such as
  // insurance and education, refer to members of the family.
  saveStep(order, 1, withFamily(order.answers, members))
  // The app needs this id for the following steps, which refuse to work without an order.
  return { orderId: order.id }
}

/**
 * Gets all orders of the advisor and picks those of this customer.
 */
function showCustomer({ id, name, phone, isMale }: PlanCustomer, orders: ExpertOrder[]) {
  const own = orders.filter(({ customerId }) => customerId === id)
  // Takes the first as the latest, so it depends on ordersOf listing the newest order first.
  const [latest] = own
  // Without an order the status is '-1' and the time is empty. The id and the step are undefined,
  // so they are left out of the JSON. `orderCount` includes only orders with the status '6'.
  return {
    customerId: id,
    userName: name,
    phoneNum: phone,
    // Known as soon as there is a name.
    sex: name ? (isMale ? '1' : '0') : null,
    orderId: latest?.id,
    status: latest?.status ?? '-1',
    kycSettingStep: latest?.step,
    settingTime: latest?.changedAt.slice(0, 16) ?? '',
    orderCount: own.filter(({ status }) => status === '6').length,
  }
}

/**
 * The finishing time is the time of the last change, so it is only given for status '6', when
 * confirming was that change. Its first 16 characters reach as far as the minutes.
 */
const showOrder = ({ id, customerId, status, expert, changedAt }: ExpertOrder) => ({
  id,
  customerId,
  customerUserCname: findPlanCustomer(customerId)?.name,
  customerLoginName: findPlanCustomer(customerId)?.phone,
  status,
  expertUserCname: expert,
  orderFinishTimeStr: status === '6' ? changedAt.slice(0, 16) : '',
})

/** A shared link works without a sign-in. */
const reportFor = (orderId: string | undefined) => familyReport(findOrder(orderId) ?? refuse('报告不存在'))

/** Reports about a family's money, written by experts, and the questions before them. */
export const area: Area = {
  rest: {
    '/zjwz/customer/getCustomerPage': (call) => {
      // Without a search text every customer matches, since each text includes the empty one.
      const text = call.params.searchParam ?? ''
      const found = planCustomersOf(call.advisor).filter(
        ({ name, phone }) => name.includes(text) || phone.includes(text),
      )
      // Paging comes first, so orders are only gathered for customers on the requested page.
      const { total, rows } = page(call, found)
      return ok({ total, rows: rows.map((customer) => showCustomer(customer, ordersOf(call.advisor))) })
    },
    '/zjwz/customer/addCustomerProfile': ({ advisor, params: { name = '', phoneNum = '', sex } }) => {
      // The lines after these checks rely on refuse not returning.
      if (!name || !phoneNum) refuse('请填写客户姓名和手机号码')
      // The whole text must be a 1 and ten more digits. Spaces or a country code are refused.
      if (!/^1\d{10}$/.test(phoneNum)) refuse('请输入正确格式的手机号码')
      return ok({ customerId: addPlanCustomer(advisor, { name, phone: phoneNum, isMale: sex === '1' }).id })
    },

    '/zjwz/kyc/addKycSetting': (call) => {
      // Handled apart from the readers because it is the only step that may come without an order.
      if (call.params.step === '1') return ok(saveFamily(call))
      // A missing step is looked up as an empty text and refused before any order is touched.
      const read = readers[call.params.step ?? ''] ?? refuse('步骤有误')
      const order = openOrder(call)
      // The reader also gets the stored answers, since step 5 needs the members and step 8 the
      // answers before it.
      const saved = read(call.params, order.answers)
      // The converted form is both stored and returned, so the app receives the same shape here as
      // from getKycSetting.
      saveStep(order, Number(call.params.step), saved)
      return ok(saved)
    },
    '/zjwz/kyc/getKycSetting': (call) => {
      const { step, answers } = orderOf(call)
      return ok({ order: { kycSettingStep: step }, ...answers })
    },
    '/zjwz/kyc/getFamilyMembers': (call) => ok(orderOf(call).answers.familyMembers),

    '/zjwz/ZjwzOrder/getConfigDetail': (call) => {
      const order = orderOf(call)
      const { familyMembers, priority } = order.answers
      // The customer is the member of type '0'. The other members only show up in the count.
      const self = familyMembers.find(({ memberType }) => memberType === '0')
      // The states are digits in text form and are compared as numbers. In '3' there is a delivery
      // time but no report yet; from '4' on the path is filled in.
      const isReported = Number(order.status) >= 4
      return ok({
        zjwzOrder: {
          ...showOrder(order),
          orderCommitTimeStr: order.step === 9 ? order.changedAt.slice(0, 16) : null,
          orderDeliveryExpireTimeStr: Number(order.status) >= 3 ? moment(-3, '18:00:00').slice(0, 16) : null,
        },
        myself: {
          memberName: self?.memberName,
          memberSex: self?.memberSex,
          memberAge: Number(self?.memberAge),
          countFamilyMember: familyMembers.length,
        },
        zjwzKycPriorityList: priority,
        zjwzSchemeReport: {
          reportId: order.id,
          // The app expects the path without its first folder.
          reportFileUrl: isReported ? `/mydata/KQTFileMng/reports/${order.id}.pdf` : '',
        },
      })
    },
    '/zjwz/ZjwzOrder/getExpertList': () =>
      ok({
        financialPlannerFlag: '1',
        getRecommendExpertList: experts.map(({ id, name, picture, score, orderCount, description, labels }) => ({
          expertUserId: id,
          expertName: name,
          pictureUrl: picture,
          averageScore: score,
          orderCount,
          description,
          labels: labels.join(','),
        })),
      }),
    '/zjwz/ZjwzOrder/doChooseExpert': (call) => {
      const expert = experts.find(({ id }) => id === call.params.expertUserId) ?? refuse('专家不存在')
      // '2' is allowed as well, so the advisor can switch to another expert without cancelling
      // first.
      moveTo(orderIn(call, '1', '2'), '2', expert.name)
      return ok({ takeOrderExpireTime: moment(-3, '18:00:00') })
    },
    '/zjwz/ZjwzOrder/doChooseMySelf': (call) => {
      // Goes straight to '3', without waiting in '2' for an expert. The advisor's name takes the
      // expert's place.
      moveTo(orderIn(call, '1', '2'), '3', call.advisor.name)
      return ok()
    },
    '/zjwz/ZjwzOrder/doCancelExpert': (call) => {
      // Possible only in '2'. The empty name removes the expert from the order.
      moveTo(orderIn(call, '2'), '1', '')
      return ok()
    },
    '/zjwz/ZjwzOrder/doConfirmReceiveScheme': (call) => {
      // From here on the order appears in getCompleteConfigList and no longer in getConfigingList.
      moveTo(orderIn(call, '5'), '6')
      return ok()
    },
    '/zjwz/ZjwzOrder/getConfigingList': ({ advisor }) =>
      ok(
        ordersOf(advisor)
          .filter(({ status }) => status !== '6')
          .map(showOrder),
      ),
    '/zjwz/ZjwzOrder/getCompleteConfigList': ({ advisor }) =>
      ok(
        ordersOf(advisor)
          .filter(({ status }) => status === '6')
          .map(showOrder),
      ),
  },
  paths: {
    '/reports/:name': anyone(({ params }) => {
      // The last part of the path is the order's id with an ending: `17.pdf` leads to the order
      // 17.
      const { title, paragraphs } = reportFor(params.name?.replace('.pdf', ''))
      return file('application/pdf', drawPdf(title, paragraphs))
    }),
    '/wechat/texts/expertReport/:id': anyone(({ params }) => {
      // The same report as in the PDF, as text with one paragraph on each line.
      const { title, paragraphs } = reportFor(params.id)
      return { title, text: paragraphs.join('\n') }
    }),
  },
}
