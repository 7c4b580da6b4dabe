/*
 * Serves the pages about a single friend: personal data, holdings, plans, visits, behaviour and
 * proposals. Nearly every handler first resolves the friend through readFriend, by user id or by
 * identity card number, and then shapes figures computed elsewhere into the fields of its answer.
 * Holdings are summed by passing stock a test for the product, so one function yields the figure
 * for each class. The remark is the one thing that a handler here assigns. Texts for the asset
 * analysis come from a table and need no friend.
 */
import { type Area, type Call, gateway, ok, page } from '../area'
import { findAdvisor } from '../data/advisors'
import { day, moment } from '../data/days'
import { exchangeStock } from '../data/exchange'
import { familyAsset } from '../data/familyAsset'
import { behavior, logins, services } from '../data/friendActivity'
import { daysOfThisMonth, isMoney, isPortfolio, isPrivate, isSingleFund, mustAdjust, traded } from '../data/friendFacts'
import { income, riskTypeNames, stock } from '../data/friends'
import { groupsOf } from '../data/groups'
import { plansByAccount } from '../data/investPlans'
import { avatar } from '../data/pictures'
import { customerOf } from '../data/planCustomers'
import { planning } from '../data/planning'
import { planKinds } from '../data/planSeeds'
import { portfolios } from '../data/products'
import { readFriend } from '../data/readFriend'
import { findVisitor } from '../data/visitors'

/**
 * Calls send the user id under one of three names, and the first one present wins. The identity
 * card number goes along as a second key.
 */
const friendOf = ({ params }: Call) =>
  readFriend(params.USER_ID ?? params.CUSTOMER_USER_ID ?? params.custUserId, params.CUSTOMER_IDCARD_NO)

/**
 * Sent as JSON text inside the answer, so a changed field name here reaches the reader of that
 * text without any type check.
 */
const accountThemes = [
  {
    categoryCode: 'jtjr_lhqy',
    title: '灵活取用',
    subtitle: '日常开支和应急的钱',
    content: [
      '用来应付日常开支和不时之需的钱，看重的是随时可用，收益在其次。',
      '该类资金，要求存取灵活、本金安全，建议留足三到六个月的家庭开支，以货币类产品为主。',
    ],
    expectedReturn: [1.5, 2.5],
    planTime: '随时取用',
  },
  {
    categoryCode: 'jtjr_wjzz',
    title: '稳健增值',
    subtitle: '保值增值的钱',
    content: [
      '一到三年内可能用到的钱，是家庭资产的压舱石，看重的是波动小、走得稳。',
      '该类资金，要求控制回撤，收益略高于通货膨胀，以债券类产品为主，少量配置权益类资产。',
    ],
    expectedReturn: [3, 5],
    planTime: '一至三年',
  },
  {
    categoryCode: 'jtjr_zqsy',
    title: '追求收益',
    subtitle: '为未来投资的钱',
    content: [
      '三年以上不用的钱，可以承受一定波动，换取更高的长期回报。',
      '该类资金，要求长期持有、分散配置，以权益类产品为主，避免追涨杀跌。',
    ],
    expectedReturn: [6, 10],
    planTime: '三年以上',
  },
]
/** Texts that the company can change without a new version of the app, as JSON. */
const sceneParams: Record<string, unknown> = { ASSET_ANALYSE_THEME_TYPE: accountThemes }

/** The details of a friend. */
export const area: Area = {
  rest: {
    '/wd/WdCustomer/customerInfoNew': (call) => {
      const friend = friendOf(call)
      // Only groups of the calling advisor are searched, so a group that another advisor keeps
      // does not appear.
      const groups = groupsOf(call.advisor).filter(({ friendIds }) => friendIds.includes(friend.id))
      // Name and card number are blank and certification is '0' until the friend is verified,
      // while the phone number is always given. Risk types count from 1 and the names from 0, so
      // type 1 reads riskTypeNames[0]; without a type the name is empty.
      return ok({
        userId: friend.id,
        realName: friend.isVerified ? friend.name : '',
        phoneNum: friend.phone,
        certification: friend.isVerified ? '1' : '0',
        idcardNo: friend.isVerified ? friend.idCard : '',
        sex: friend.isMale ? '男' : '女',
        birthday: friend.birthday,
        age: friend.age,
        riskAssessmentName: friend.riskType ? riskTypeNames[friend.riskType - 1] : '',
        registTime: moment(friend.registeredDaysAgo),
        loginTime: moment(friend.lastLoginDaysAgo, '08:26:40'),
        headPic: avatar(friend.name),
        levelNum: friend.level,
        groupInfo: groups.map(({ name }) => ({ groupName: name })),
        remark: friend.remark,
        custAsset: familyAsset(friend),
        jjsTotal: exchangeStock(friend),
        smTotal: stock(friend, isPrivate),
      })
    },
    '/wd/WdCustomer/wdCustomerTransInfo': (call) => {
      const friend = friendOf(call)
      // One range for both sums, so money in and money out cover the same days.
      const within = daysOfThisMonth()
      // Builds pairs of field name and amount, one for each portfolio, which Object.fromEntries
      // turns into fields. The test compares the objects themselves, so it counts holdings whose
      // product is that very portfolio entry.
      const stocks = portfolios.map((portfolio) => [
        `${portfolio.field}_CUN`,
        stock(friend, (product) => product === portfolio),
      ])
      return ok({
        SHENGOU_Amount: traded(friend, { kind: 'in', within }),
        SHUHUI_Amount: traded(friend, { kind: 'out', within }),
        accumulatedProfit: String(income(friend, isPortfolio)),
        profitDate: day(1),
        ...Object.fromEntries(stocks),
        FHJ_CUN: stock(friend, isSingleFund),
        HJ_CUN: stock(friend, isMoney),
      })
    },
    '/wd/achievements/holdDetailSummary': (call) => {
      const friend = friendOf(call)
      // One holding that must be adjusted is enough to set the flag, which is sent as 1 or 0 and
      // not as a boolean.
      const canAdjust = friend.holdings.some((holding) => mustAdjust(friend, holding))
      return ok({
        groupFund: { allPageMarketValue: stock(friend, isPortfolio), allPageCanAdjust: canAdjust ? 1 : 0 },
        singleFund: { allPageMarketValue: stock(friend, isSingleFund) },
        cashMng: { allPageMarketValue: stock(friend, isMoney) },
        simu: { allPageMarketValue: stock(friend, isPrivate) },
      })
    },
    '/wd/WdCustomer/queryCustomerInvestPlans': (call) =>
      ok(plansByAccount(friendOf(call), call.params.planStatus === 'his')),
    '/wd/WdCustomer/customerRemarkSave': ({ params }) => {
      // customerInfoNew reads this same field. A call without a remark clears it.
      readFriend(params.customerId).remark = params.remark ?? ''
      return ok()
    },
    '/vq/customer/assetConf': ({ params }) => {
      // Planning works with its own customers, so the friend is first translated into one. Without
      // a planning, the answer has an empty time and an empty list.
      const plans = planning(customerOf(readFriend(params.customerUserId)))
      // Object.entries widens the keys to plain text, hence the cast. It checks nothing at run
      // time: a kind missing from planKinds would lose its name in the answer.
      const planTypeList = Object.entries(plans?.states ?? {}).map(([kind, status]) => ({
        planTypeName: planKinds[kind as keyof typeof planKinds],
        status,
      }))
      return ok({ lastUpdateTime: plans?.updatedAt ?? '', planTypeList })
    },
    '/vq/getCustomerIdByUser': ({ params }) =>
      ok({ customerId: Number(customerOf(readFriend(params.customerUserId)).id) }),

    '/wd/WdCustomer/customerVisitRecords': (call) => {
      const friend = friendOf(call)
      // The visits are looked up under the friend's own advisor, who may differ from the caller.
      // The exclamation mark relies on that advisor existing; a friend who never visited gets an
      // empty page.
      const { total, rows } = page(call, findVisitor(findAdvisor(friend.advisorId)!, friend.id)?.visits ?? [])
      // The time is cut by position: characters 0 to 9 are the date, 11 to 15 the hour and minute.
      return ok({
        total,
        rows: rows.map(({ type, id, title, time }) => ({
          VIEW_DATE: time.slice(0, 10),
          VIEW_TIME: time.slice(11, 16),
          NEWSPAPER_TYPE: type,
          NEWSPAPER_ID: id,
          TITLE: title,
        })),
      })
    },
    '/wd/WdCustomer/customerBehaviorAnalysis/:id': ({ params }) => ok(behavior(readFriend(params.id))),
    '/wd/MiravoHelperController/getCustomerSiMuInfo': (call) =>
      ok(page(call, services(readFriend(undefined, call.params.idCardNo)))),
    '/wd/recommnd/queryPriFundProposal': ({ params }) => {
      // The first key is left undefined on purpose, so that the friend is sought by card number.
      const { holdings } = readFriend(undefined, params.clientCard)
      // The index counts after the filter, so it runs over private products alone: the first and
      // third proposal have a title, the second an empty one.
      const proposals = holdings
        .filter(({ product }) => isPrivate(product))
        .map(({ product }, index) => ({
          id: product.code,
          title: index % 2 ? '' : `${product.name}到期续投建议`,
          continue_advice: `<p>${product.name}即将开放，<b>建议</b>继续持有。&nbsp;${product.sellingPoint}</p>`,
        }))
      return ok({ data: proposals })
    },
    '/fund/fundSceneParamApp/listPage': ({ params }) => {
      // An unknown or missing code is no error; it gives a total of 0 and no rows.
      const sceneParam = sceneParams[params.sceneCode ?? '']
      return ok({ total: sceneParam ? 1 : 0, rows: sceneParam ? [{ sceneParam: JSON.stringify(sceneParam) }] : [] })
    },
  },
  service: {
    /** The latest sign-ins of a friend. */
    SHOP0006: ({ params }) => {
      const rows = logins(readFriend(params.user_id))
      // Services answer through gateway instead of ok. There is no paging, so the total equals the
      // number of rows.
      return gateway({ rows, total: rows.length })
    },
  },
}
