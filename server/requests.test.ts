/*
 * Runs the app's request functions against the sample server in the same process and reports each
 * place where a reply lacks something. The two HTTP functions of the app are replaced by send,
 * which passes calls to the server and keeps its cookies, so that logins last from one request to
 * the next. Arguments come from the examples, which run in their written order because many depend
 * on what earlier ones changed. The modules in the requests folder are loaded by name, and
 * functions without an example are called without arguments afterwards.
 */
import { readdirSync } from 'node:fs'
import path from 'node:path'
import type { FastifyInstance } from 'fastify'
import { httpGet, httpPost } from '@/platform/http'
import { createServer } from './app'
import { allAdvisors, samplePassword } from './data/advisors'
import { showCertificates } from './data/certificates'
import { sentMessages } from './data/codes'
import { day, monthStart } from './data/days'
import { educationPlans, usualEducationAnswers } from './data/educationPlans'
import { ordersOf } from './data/expertOrders'
import { friendsOf } from './data/friends'
import { managerCode } from './data/fundManagers'
import { groupsOf } from './data/groups'
import { giftsOf } from './data/healthGifts'
import { isOfSecondProvider } from './data/investPlans'
import { pensionPlans, usualPensionAnswers } from './data/pensionPlans'
import { findPlanCustomer } from './data/planCustomers'
import { funds, privateFunds, wallets } from './data/products'
import { remindersOf } from './data/reminders'
import { visitorsOf } from './data/visitors'

// Jest moves these mocks above the imports, so the server's modules already get the replacements
// when they load. Mocking the log keeps its real functions from running during the test.
jest.mock('./log')
// The picture code is fixed because no one can read a picture here. The examples send the same
// '2345' as CHECKCODE, imageCode and codeImg, so both places have to change together.
jest.mock('./data/pictureCode', () => ({ createPictureCode: () => '2345', drawPictureCode: () => '' }))
// Only the two sending functions are replaced; the module's other exports stay real, so the
// requests still use them as they do in the app.
jest.mock('@/platform/http', () => ({
  ...jest.requireActual('@/platform/http'),
  httpPost: jest.fn(),
  httpGet: jest.fn(),
}))

/**
 * Set in beforeAll, so send can be used only from then on. The sample values below are picked
 * while the module loads and therefore read the data modules, not the server.
 */
let server: FastifyInstance
/**
 * Plays the part of the browser's cookie store. It is shared by the whole run: a login in one
 * example is what lets the next ones act as that advisor.
 */
const cookies: Record<string, string> = {}

/** Replaces the network. All of the app's servers are this one, whatever their names are. */
async function send(method: 'GET' | 'POST', url: string, headers: Record<string, string> = {}, payload?: string) {
  // inject passes the call through the server's routes without opening a port. The pattern cuts
  // the scheme and host from the url and keeps the path and query; a url that is already a bare
  // path stays as it is.
  const reply = await server.inject({
    method,
    url: url.replace(/^https?:..[^/]*/, ''),
    headers,
    payload,
    cookies,
  })
  // A cookie of the same name replaces the earlier one, so a second login takes over from the
  // first, as the lines for managers need. Only name and value are kept, not path or expiry.
  for (const { name, value } of reply.cookies) cookies[name] = value
  return { status: reply.statusCode, text: reply.body }
}

beforeAll(async () => {
  server = (await createServer({})).server
  // httpPost takes one object while httpGet takes its arguments in order, hence the two shapes.
  // The body is turned into text because it becomes the payload of the injected call.
  jest.mocked(httpPost).mockImplementation(({ url, headers, body }) => send('POST', url, headers, String(body)))
  jest.mocked(httpGet).mockImplementation((url, headers) => send('GET', url, headers))
  // The picture is asked for before any example, as a login screen would do it, and the cookies of
  // that reply are already in the store when the first code is sent.
  await send('GET', '/fundmobile/mobile/checkCodeImg')
})
// Closes the server so that nothing it holds open outlives the test.
afterAll(() => server.close())

/**
 * The samples are searched in the data instead of written down, so they follow it when it changes.
 * If no entry fits, taking members from the missing result throws during loading, and no test runs
 * at all.
 */
const advisor = allAdvisors()[0]!
const { phone } = advisor
const friends = friendsOf(advisor)
/**
 * The main customer of the examples. Being verified and having at least three holdings gives the
 * requests about assets, trades and plans something to answer with.
 */
const { id, name, idCard } = friends.find(({ isVerified, holdings }) => isVerified && holdings.length > 2)!
/**
 * A plan counts only after its first payment, since the examples also ask for an order numbered
 * with the plan's id followed by 001.
 */
const isRunning = (plan: (typeof friends)[number]['plans'][number]) => isOfSecondProvider(plan) && plan.paidTimes > 0
/**
 * Finds the customer first and the plan second with the same test, so the plan on the next line
 * exists whenever the investor does. Both are needed, because the requests send custUserId next to
 * the plan's id.
 */
const investor = friends.find(({ plans }) => plans.some(isRunning))!
const plan = investor.plans.find(isRunning)!

/**
 * Private products have requests of their own, and the main customer need not hold one, so this
 * customer is looked up separately.
 */
const privateInvestor = friends.find(({ holdings }) => holdings.some(({ product }) => product.kind === 'private'))!
/**
 * The trade has to be a purchase of a private product. Holding one doesn't prove that such a trade
 * is listed, so a customer without it stops the loading here.
 */
const { id: investmentId, product } = privateInvestor.trades.find(
  (trade) => trade.product.kind === 'private' && trade.kind === 'buy',
)!
/**
 * Product, trade and customer belong together: all three come from the same private purchase, and
 * changing one alone would ask for a trade that doesn't exist.
 */
const purchase = { productId: product.code, investmentId, CUSTOMER_USER_ID: privateInvestor.id }

/**
 * From here on many samples are functions, because their value depends on what earlier examples
 * did. If nothing fits, the error arises inside the test's try and is reported for that one
 * request.
 */
const usableCard = () => giftsOf(advisor).find(({ cards }) => cards.accompany.state === '1')!.cards.accompany.number
/**
 * Takes the first six digits of the newest message: a text with 482913 in it gives '482913'. The
 * line that uses it must therefore follow the line that sends its code, with no other message in
 * between.
 */
const textCode = () => /\d{6}/.exec(sentMessages().at(-1)!.text)![0]
/**
 * Looked up anew by each line, so the ones after requestAddGroup see the list as that request left
 * it, and the deletion comes last.
 */
const group = () => groupsOf(advisor).at(-1)!.id
const orderId = () => ordersOf(advisor)[0]!.id
/**
 * Confirming, choosing an expert and the like each need an order in a certain state. The search
 * runs just before the request, so it sees the states that the preceding lines have left behind.
 */
const orderIn = (status: string) => ordersOf(advisor).find((order) => order.status === status)!.id

const customer = () => findPlanCustomer(id)!
/**
 * Each call adds a fresh plan with the usual answers. A line that deletes its plan therefore takes
 * nothing away from the lines after it, and these lines can be moved without harm.
 */
const educationPlan = () => ({ planId: educationPlans.add(customer(), usualEducationAnswers(customer())).id })
const pensionPlan = () => ({ planId: pensionPlans.add(customer(), usualPensionAnswers(customer())).id })

/**
 * Only a reminder with a holding will do; its id and code are sent together by the one example
 * that uses it.
 */
const privateReminder = () => remindersOf(advisor).find(({ holding }) => holding)!

const certificate = () => showCertificates(advisor)[0]!

const page = { page: '1', rows: '5' }
/** For lists that store their first page, which answer through callbacks. */
const listPage = {
  ...{ pageToLoad: 1, pageSize: 5 },
  // Such requests hand their rows to this callback, so the rows are checked here under the name
  // 'page'. The test checks what the request itself returns separately. One example passes this
  // object alone, another passes it after its fields.
  onSuccess: (reply: unknown) => expect(gaps(reply, 'page')).toEqual([]),
  onError(error: unknown) {
    // Thrown on so that a failed page isn't passed over in silence.
    throw error
  },
}
/**
 * The first seven characters of a date are its year and month: '2030-05-01' gives '2030-05'.
 * Requests that want a dot instead replace the hyphen where they are listed.
 */
const lastMonth = day(monthStart(1)).slice(0, 7)
const byStock = { sortRule: '1', sortOrder: '1' }
/**
 * The same customer under three names, since the requests differ in the one they send. It is
 * spread into the lines for customer details, which then add their own fields.
 */
const asked = { CUSTOMER_USER_ID: id, USER_ID: id, custUserId: id, CUSTOMER_IDCARD_NO: '', TOUGU_CUSTOMER_VIEW: '' }
const fund = { fundCode: funds[0]!.code }
/**
 * The plan's number is worked out from the customer's: id '100' gives '10031'. The steps, the
 * change of product and the deletion can thus name the same plan without reading an earlier reply.
 * The wealth plans do likewise with 41.
 */
const insurance = { customerId: id, insurancePlanId: `${id}31` }
/**
 * Lists travel as JSON text inside a field, so this is a string and not an array. The first three
 * steps of the insurance plan send the same member.
 */
const customerMembers = JSON.stringify([{ memberId: `${id}0`, memberType: '0', accidentAssure: '100000' }])
/**
 * Wraps one row as such a list: rows({ name: 'a' }) gives '[{"name":"a"}]'.
 */
const rows = (row: object) => JSON.stringify([row])
/**
 * Shared by the pension, education and wealth examples, which spread it among their own fields.
 */
const investment = { inFirstInvestAmount: '100000', inDingTouAmount: '5000', inDingTouTimes: '3', inDingTouPeriod: '8' }
const pensionNeeds = { customerId: id, memberType: '0', birthday: '1990-01-01', inRetireAge: '60', inMonthCost: '8000' }
const child = { birthday: day(2000), childrenEdu: rows({ plansChildrenDictionaryId: 41, preAmount: 30_000 }) }
const goal = {
  ...{ currentAge: '30', startingAge: '50', endAge: '70', annualAmount: '5000' },
  ...{ inTargetName: '换房', inTargetAmount: '800000', customerId: id, financialType: '1' },
  ...investment,
}

/**
 * The arguments of each request, in this order. Functions among them are called first. Requests without arguments need
 * no line.
 */
const examples: [request: string, ...args: unknown[]][] = [
  ['requestSendLoginCode', { params: { LOGIN_NAME: phone, CHECKCODE: '2345' } }],
  ['requestLoginBySms', () => ({ username: phone, imageCode: '2345', phoneCode: textCode() })],
  ['requestSendVfCodeForPwd', { phoneNum: phone }],
  ['requestSendForgotPasswordMessageCode', { PHONE_NO: phone, CHECKCODE: '2345' }],
  ['requestCheckForgotPasswordMessageCode', () => ({ PHONE_NO: phone, PHONE_CODE: textCode() })],
  ['requestResetPassword', () => ({ PHONENUM: phone, PASSWORD: 'changed1', PHONECODE: textCode() })],
  ['requestLogin', { username: phone, password: 'changed1' }],
  ['requestChangeLoginPassword', { OLDPASSWORD: 'changed1', NEWPASSWORD: samplePassword }],
  ['requestAppLogin', { sessionId: '1', requestServer: '' }],
  ['requestTPNSSaveToken', { token: 'T1' }],
  ['requestFaceAuthSigned', { userId: advisor.id }],
  ['requestSendSignMobileCode'],
  ['requestDoSignAgree', () => ({ phoneCode: textCode() })],
  ['cancelAccountSendMobileCode'],
  ['requestCancelAccountApplySubmit', () => ({ phoneNum: phone, phoneCode: textCode() })],

  ['requestNoticeList', { ...page, SUBCOLUMN_CODE: 'houseKeeperNotice' }],
  ['requestNoticeDetail', { id: '9000' }],
  ['requestCustomerDynamicList', { ...page, month: '' }],
  ['requestDynamicList', { ...page, month: '' }],
  ['requestMorningPaperList', { ...page, flag: '0' }],
  ['requestWeekPaperList', page],
  ['requestClsNewsList', page],
  ['requestMorningNews', listPage],
  ['requestAssistantList', page],
  ['updateReadState', 'D0'],
  ['updateAllMessageState', { type: '2' }],
  ['requestRemindAssistantDetail', { payDate: '2030-05-10' }],
  ['requestPriRemindAssistantDetail', () => ({ remindId: privateReminder().id, busCode: privateReminder().code })],
  ['requestLevelThreeMenuList', { key: 'trade', searchType: '2', ...page }],
  ['requestBannerList', { module: '0' }],
  ['saveHomeApplications', [{ iconCode: 'zlk' }]],
  ['requestFolderListById', { FOLDER_ID: '' }],
  ['requestSinaJsData', () => exported.MARKET_INDEX_LIST],

  ['requestPosterList', { ...page, TAG_ID: '' }],
  ['requestVideoList', { pageNo: '1', pageSize: '10', videoChannelId: '1' }],
  ['requestVideoDetail', { videoId: 'V1' }],
  ['requestArticleList', { pageNo: '2', pageSize: '20' }],
  ['requestArticleDetail', { articleId: 'A1' }],
  ['requestFriendInviteQrCode', { SERIALNUM: 'SYA001' }],
  ['updateMessageSetting', { RE_FLAG: true }],
  ['requestFileListById', { FOLDER_ID: '501' }],
  ['requestSearchFiles', { keyWord: '产品' }],
  ['requestMarketingProgramGetPage', { publishTime: null, programState: '1', page: '1', rows: 10 }],
  ['requestClueList', { page: '1', rows: '10' }],
  ['requestClueDetail', { id: advisor.id, type: 4, planId: '' }],
  ['requestClueDetail', { id: 'V1', type: 14, planId: '' }],
  ['requestPosterData', { TAG_ID: '1', page: '2' }],
  ['requestDailyPostDateil', { TAG_ID: '1', page: '2' }],
  ['requestDailyRecommendReadRecord', { tuijianId: '101', materialType: '3' }],
  ['readMaterialRecord', { tuijianId: '101', materialType: '3' }],
  ['getShareId', { type: '4', id: advisor.id }],
  ['updatePersonalInformation', { introduction: '您好' }],
  ['saveSocialInfo', { wechatId: 'orvela' }],
  ['saveImpressionLabels', [{ ID: 1, status: 1 }]],
  ['requestCredentialsList', { page: '1', rows: '100' }],
  ['requestUpload', () => certificate()],
  ['requestWikiArticleList', '1', '1', '20'],
  ['requestWikiArticleDetail', '1000'],

  ['requestAssistantSearch', name[0]],
  ['requestPrivateFundHelp', '1', '5'],
  ['requestPrivateFundSubsist', '1', '5'],
  ['requestBirthdayWish', id, '生日快乐'],
  ['requestWeekSummary', '2024-01-01'],
  ['requestMonthSummary', '2024-01'],

  ['requestAddGroup', '新分组'],
  ['requestEditGroup', group, '改名', [id]],
  ['requestGroupMembers', group, '1'],
  ['requestDeleteGroup', group],
  ['requestFilterMembers', { GROUP_ID: '', TYPE: '34', ORDER_BY: '', ORDER_WAY: '', PAGE_NO: '1', PAGE_SIZE: '5' }],
  ['requestSearchByCustomer', { customer: name, ...page }],
  ['requestCoutomerReMark', { customerId: id, remark: '周末联系' }],
  ['requestUserPortrait', { userId: id }],
  ['requestLifecycleOperationUserPage', { page: '0', rows: '1000', customerLabelId: '101' }],
  ['requestLostWarningOperationUserPage', { page: '0', rows: '1000', options1: '成长期' }],
  ['requestSensorsStrategyDoShare', { sensorsStrategyId: '1010' }],

  ['requestCustomerInfo', asked],
  ['requestCustomerTransInfo', { userId: id }],
  ['requestVisitorDetailByCus', { ...asked, PAGE_NO: '1', PAGE_SIZE: '5' }],
  ['requestVisitorsList', { PAGE_NO: '1', PAGE_SIZE: '30' }],
  ['requestVisitorDetail', { PAGE_NO: '1', PAGE_SIZE: '10', OPEN_ID: visitorsOf(advisor)[0]!.friend.id }],
  ['requestVisitorChartData', { DAYS: '7' }],
  ['requestCustomerInvestPlans', { ...asked, planStatus: 'now' }],
  ['requestAssetConf', { customerUserId: id }],
  ['requestCoutomerBehavior', id],
  ['requestServiceRecord', { idCardNo: idCard, realName: name, ...page }],
  ['requestPriFundProposal', { clientCard: idCard }],
  ['requestHoldDetailSummary', asked],
  ['requestFundSceneParamList', { sceneCode: 'ASSET_ANALYSE_THEME_TYPE', sceneType: 'ASSET_V2' }],
  ['requestLoginInfo', { customerId: id }],
  ['requestHsFixedInvestDetail', { scheduledProtocolId: plan.id, tradeAcco: '', custUserId: investor.id }],
  ['requestHsTransactionDetail', { combRequestNo: `${plan.id}001`, custUserId: investor.id }],

  ['requestCustomerHoldFundList', { ...asked, TYPE: '3', PAGE_NO: '1', PAGE_SIZE: '10' }],
  ['requestSmProductDetailList', purchase],
  ['requestSmProductDetail', purchase],
  ['loadPrivateProductInfoData', { page: '1', size: '10', productId: purchase.productId }],
  ['requestGroupRecord', { businCode: 'all', state: '0', groupCode: '', userId: id }],
  ['requestFundTradeRecordList', { businessCode: '', state: '0', userId: id }],
  ['requestWalletTradeRecord', { queryType: '0', beforeMonthNum: '6', userId: id }],
  ['requestEarningList', { userId: id }],
  ['requestTransferList', 'IN', { ...page, userId: id }],
  ['requestTrivaneOrders', { state: '2', userId: id }],
  ['requestAilPlanList', { planStatus: 'now', custUserId: investor.id }],
  ['requestAipPlanDetailGroup', { investPlanId: plan.id, custUserId: investor.id }],
  ['requestAipTradeList', { BUY_PLAN_NO: plan.id, custUserId: investor.id, FUND_CODE: plan.product.code }],
  ['requestAipTradeDetail', { orderId: `${plan.id}001`, custUserId: investor.id }],

  ['requestFundDetailInfo', fund],
  ['requestFundTradeRule', fund],
  ['requestFundTrajectoryList', { ...fund, dateDuring: '3' }],
  ['requestMoneyFundNetValueList', { fundCode: wallets.cofferly.code, dateDuring: '3' }],
  ['requestFundPerformanceList', fund],
  ['requestFundAnnualIncrease', fund],
  ['requestOpenFundHistoryNetValueList', { ...fund, pageNo: '2', pageSize: '20' }],
  ['requestMoneyFundHistoryNetValueList', { fundCode: wallets.cofferly.code, pageNo: '1', pageSize: '20' }],
  ['requestFundManagerInfo', fund],
  ['requestFundAssetInfo', fund],
  ['requestFundStockBondInfo', fund],
  ['requestFundAbstractDetail', 'fund', fund],
  ['requestPrivateProductPerformance', { productId: privateFunds[0]!.code, dateFalg: '5', navType: '2' }],
  ['requestPrivateCategoryProducts', { currentCategoryId: '11' }],
  ['requestPrivateProductById', { productId: privateFunds[0]!.code }],
  ['requestPrivateProductDetail', { productId: privateFunds[0]!.code }],
  ['requestPrivateCommonProblem', { recordNumber: 'SQ7001' }],
  ['sendProductLibraryEmail', { toUser: 'lin@example.com', fileName: 'A.pdf', fullUri: '/documents/A.pdf' }],
  ['requestPrivateWhiteListTestPass', 80],
  ['requestFundArchivesMessage', fund],
  ['requestFundManagerDetail', { ...fund, personalCode: managerCode(funds[0]!.manager) }],
  ['requestFundNotice', { ...fund, ...page, noticeType: '0' }],
  ['requestFundNoticeDateil', { noticeId: `${fund.fundCode}000` }],
  ['requestFundDividendInfo', { ...fund, currPage: '1', pageSize: '20' }],
  ['requestProductShelf', { categoryCode: 'KQYX' }],
  ['requestHotSellFundList', { ...page, orderType: '3M' }],
  ['requestSearch', { ...page, keyword: '债' }],
  ['requestRecommendCategoryAndProductByPage', { invokeRegion: 'jtjr_wjzz' }],
  ['requestProductIncomeAnalysis', { productType: '1', fundCodeList: [fund.fundCode], comCodeList: ['ZHCV'] }],
  ['requestPublicAnalysisIndex', { productCode: fund.fundCode }],

  ['requestGetCustomerIdByUser', { userId: advisor.id, userName: name, phoneNum: '', sex: '1', customerUserId: id }],
  ['requestExistingCoustomerList', { pageNo: '1', pageSize: '10', customerTag: '0', userId: '', queryText: '' }],
  ['requestAddCustomer', { phoneNum: '16899990002', userName: '林二', userId: '', sex: '0' }],
  ['requesetUpdatePraviteCustomer', { userId: '', customerUserId: id, userName: name, phoneNum: '', sex: '1' }],
  ['requestUpdatePotentialCustomer', { customerId: id, userName: name }],
  ['requestHistoryPlans', { queryText: '', userId: advisor.id, splitType: '2' }, listPage],
  ['requestAssociateCustomer', { customerUserId: id, customerId: id, originalUserId: null }],
  ['plans.requestPlanDetail', { customerId: id }],
  ['requestShareId', { type: '7', id }],
  ['requestConfigAssetsProgramme', { userName: '林一', sex: '0', type: '0' }],
  ['requestConfigAssetsProgramme', { userName: '林一', sex: '0', type: '1' }],
  ['requestConfigAssetsProgramme', { userName: '林一', sex: '0', type: '2' }],
  ['requestConfigAssetsProgramme', { userName: '林一', sex: '0', type: '3' }],
  ['requestShareProgramme', educationPlan],
  ['requestDeteleChildrenPlanPlan', educationPlan],
  ['requestPensionPlanDetail', pensionPlan],
  ['requestPensionGap', { ...pensionNeeds, planId: '' }],
  ['requestPensionProfit', () => ({ ...pensionPlan(), ...investment })],
  ['requestPensionGeneratePlan', pensionPlan],
  ['requestMultiEduLocationList', child],
  ['requestEducationCost', child],
  ['requestOutIncomeRate', { ...child, ...investment, outEduYears: '10' }],
  ['requestSaveEduInfo', { ...child, customerId: id, planId: '' }],
  ['requestGenerateProgramme', () => ({ ...educationPlan(), ...child, ...investment, customerId: id })],
  ['requestPlanDetail', educationPlan],
  ['requestWaitCompleteEduPlan', educationPlan],
  ['requestDetelePensionPlanPlan', pensionPlan],
  ['generateSecurityProgrammerStepOne', { customerId: id, userName: name, sex: '1', customerMembers }],
  ['generateSecurityProgrammerStepTwo', { ...insurance, customerMembers }],
  ['generateSecurityProgrammerStepThree', { ...insurance, customerMembers }],
  ['generateSecurityProgrammerStepFour', { ...insurance, inYearIncomeMe: '200000', insuranceIncomes: '[]' }],
  ['generateSecurityProgrammerStepFive', { ...insurance, inMonthMortgage: '3000', mortgageYearLimit: '10' }],
  ['requestInsurancePlanDetail', insurance],
  ['requestChangeProductList', { ...insurance, productType: '3', productId: '301' }],
  ['insurancePlanChangeProduct', { ...insurance, planProgrammeId: `${id}03`, productId: '302' }],
  ['requestDeteleInsurancePlan', insurance],
  ['getFreedomPlanTargetNeedAmount', goal],
  ['getFreedomPlanStageGoalRate', goal],
  ['getTargetPlanFixedRate', goal],
  ['wealth.requestGenerateProgramme', { ...goal, planId: '' }],
  ['requestFreedomDetailProgramme', { planId: `${id}41` }],
  ['requestFreedomSaveProgramme', { planId: `${id}41` }],
  ['requestFreedomDelProgramme', { planId: `${id}41` }],
  ['requestDeteleWealthPlanPlan', { planId: `${id}41` }],
  ['requestDetelePlan', { customerId: id }],

  ['requestStarPrivilegeConfig', { quanyiCode: 'exclusive_customer_service' }],
  ['requestStarWealthNewStock', { type: 2 }],
  ['requestStarWealthCustomers', { type: 0 }],
  ['requestTervaleUsingLink', () => ({ scene: 'PZC', code: usableCard(), secret: '', userId: id, phoneNum: phone })],
  ['requestSchoolUser', { phoneNum: phone }],
  ['requestSchoolBindSms', { phoneNum: phone, codeImg: '2345' }],
  ['requestSchoolBind', () => ({ phoneNum: phone, codeImg: '2345', codeSms: textCode() })],
  ['requestListRank', { categoryName: 'CF_LCS_LIST', userId: id }],

  // Only managers see the figures of their people.
  ['requestLogin', { username: '16800000003', password: samplePassword }],
  ['requestAdviserDataBoard', { loginType: 1 }],
  ['requestAdvisorStockData', { loginType: 2 }],
  ['requestAdviserStarSystem', { loginType: 2 }],
  ['requestManagerRangeArea', { loginType: 2, ...byStock }],
  ['requestManagerRangeAreaTrend', { loginType: 2, shopmngAreaname: '苏州' }],
  ['requestInvestAdvisors', byStock],
  ['requestManagerRangeAdvisorTrend', { consultantUserId: '100003' }],
  ['requestManagerRangeAdvisorTrend', { loginType: 2, shopmngId: advisor.id }],
  ['requestManagerRangeSuperClient', { type: '2' }],
  ['requestManagerRangeTeam', { loginType: 1, ...byStock }],
  ['requestManagerRangeTeamDetail', { loginType: 2, shopmngTeamname: '杭州三组' }],
  ['requestManagerRangeWealth', { loginType: 1, ...byStock }],
  ['requestLogin', { username: phone, password: samplePassword }],

  ['requestMonthAchievement', page],
  ['requestInvestmentList', page],
  ['requestIncomeList', page],
  ['requestIncomeDetail', { commissionDate: lastMonth }],
  ['requestLCIncomeDetail', { commissionDate: lastMonth }],
  ['requestFapServiceChargeList', page],
  ['requestFapServiceChargeDetail', { dataDate: lastMonth }],
  ['requestLcsAssessEarningDetail', { id: lastMonth }],
  ['requestMonthAddCoustomerList', lastMonth.replace('-', '.')],
  ['requestStudioIncome', { pageNum: '1', pageSize: '10' }],
  ['requestIncomeMonthDetails', { feId: lastMonth }],
  ['requestStudioDetailsPage', { pageNum: '1', pageSize: '10', yearMonthStr: lastMonth.replace('-', '.') }],
  ['requestPerformanceList', { staleTime: 1, dataDimension: '2', userId: advisor.id }],

  ['requestCustomerList', { pageNo: '1', pageSize: '10', searchParam: '' }],
  ['requestCreateArchive', { phoneNum: '16899990001', name: '林一', sex: 0 }],
  [
    'generateKYCSettingStep',
    { step: '1', orderId: '', customerId: id, customerSex: '1', memberTypes: '["0","1","2"]' },
  ],
  ['generateKYCSettingStep', () => ({ step: '3', orderId: orderId(), incomeAndExpenses: rows({ name: '日常花销' }) })],
  ['requestKYCSettingDetail', () => ({ orderId: orderId() })],
  ['requestCustomerFamilyInfo', () => ({ orderId: orderId() })],
  ['requestConfigDetail', () => ({ orderId: orderId() })],
  ['requestSelectExpert', () => ({ id: orderIn('1'), expertUserId: '90001' })],
  ['requestSelfConfig', () => ({ id: orderIn('2') })],
  ['requestUnSelectExpert', () => ({ orderId: orderIn('2') })],
  ['requestConfirmPlan', () => ({ id: orderIn('5') })],
]

/** The places in a reply where something is missing that a screen shows. */
function gaps(value: unknown, at: string): string[] {
  // Missing values are found by walking the whole reply and keeping the way to each: gaps({ rows:
  // [{ rate: NaN }] }, 'x') gives ['x.rows.0.rate is NaN']. Number.isNaN doesn't convert, so
  // ordinary text is not mistaken for NaN.
  if (value === undefined || Number.isNaN(value)) return [`${at} is ${value}`]
  // Catches values that were already built into a text, such as 'NaN%' or '[object Object]', where
  // the missing part itself can no longer be seen.
  if (typeof value === 'string' && /undefined|NaN|\[object/.test(value)) return [`${at} is "${value}"`]
  // Null passes as a deliberate way to say that there is nothing; numbers, flags and functions
  // have no parts to look into.
  if (typeof value !== 'object' || value === null) return []
  // Arrays go the same way, with their index as the member's name. A reply that contains itself
  // would never come to an end here.
  return Object.entries(value).flatMap(([member, part]) => gaps(part, `${at}.${member}`))
}

const folder = path.join(__dirname, '../src/core/requests')
/**
 * Reading the folder brings a new module into the test without an entry here. Test files and
 * requestData.ts are left out.
 */
const files = readdirSync(folder).filter((file) => !file.includes('.test.') && file !== 'requestData.ts')
/**
 * Filled below, after the examples were written down. That is why the example for
 * requestSinaJsData reads MARKET_INDEX_LIST inside a function: read directly, this constant would
 * not be ready yet.
 */
const exported: Record<string, unknown> = {}
// The order of the files decides which of two equal names stays plain. Examples such as
// 'plans.requestPlanDetail' and 'wealth.requestGenerateProgramme' rely on it, so renaming a module
// can break them.
for (const file of files) {
  for (const [name, value] of Object.entries(require(path.join(folder, file)))) {
    // If two modules have a request of the same name, the second one gets its module's name as well.
    exported[name in exported ? `${path.parse(file).name}.${name}` : name] = value
  }
}
/**
 * Helpers are told from requests by name alone: 'useNotices' and 'toRows' are left out, while
 * 'updateReadState' stays, as does 'used', because a capital must follow the prefix. A helper with
 * another prefix would be called as a request.
 */
const isRequest = (name: string) => typeof exported[name] === 'function' && !/^(use|to|is|select|count)[A-Z]/.test(name)

// One test for all requests, because they share one session and one set of data. The number at its
// end allows thirty seconds for the whole run.
test('every request of the app gets an answer that the app can read', async () => {
  const known = new Set(examples.map(([request]) => request))
  // Requests without a line are still called, so a new one that needs arguments shows up as a
  // fault until it gets an example.
  const others = Object.keys(exported).filter((request) => isRequest(request) && !known.has(request))
  const faults: string[] = []
  // One after another, never at once: codes, logins, groups and orders carry over from line to
  // line. The requests without examples come last, when the advisor is logged in again.
  for (const [request, ...args] of [...examples, ...others.map((name): [string] => [name])]) {
    try {
      // Functions are called only now, when the earlier examples have done their work, and may
      // return promises. This holds for whole arguments only; the callbacks inside listPage are
      // passed on untouched.
      const given = await Promise.all(args.map((arg) => (typeof arg === 'function' ? arg() : arg)))
      // A line whose request no longer exists fails here as well, because undefined can't be
      // called, and so old examples are noticed.
      const reply = await (exported[request] as (...args: unknown[]) => unknown)(...given)
      // A request that resolves to undefined is itself a fault, so even those that only save
      // something have to return a value.
      faults.push(...gaps(reply, request))
    } catch (error) {
      // Noted instead of thrown, so one run names all the failing requests. A failure early in a
      // chain, such as a login, can cause many of the later ones; start with the first.
      faults.push(`${request}: ${(error as Error).message}`)
    }
  }
  // Comparing with an empty list makes Jest print the faults themselves.
  expect(faults).toEqual([])
}, 30_000)
