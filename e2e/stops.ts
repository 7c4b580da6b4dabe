import { findAdvisorByPhone } from '../server/data/advisors'
import { showCard } from '../server/data/cards'
import { showCatalogue, showCertificates } from '../server/data/certificates'
import { day, monthStart } from '../server/data/days'
import { educationPlans, showEducationPlan, usualEducationAnswers } from '../server/data/educationPlans'
import { ordersOf } from '../server/data/expertOrders'
import { familyAsset } from '../server/data/familyAsset'
import { freedomPlans, showFreedomPlan, usualFreedomAnswers } from '../server/data/freedomPlans'
import { friendsOf } from '../server/data/friends'
import { managerCode } from '../server/data/fundManagers'
import { articleMaterials } from '../server/data/materials'
import { companyNotices } from '../server/data/notices'
import { pensionPlans, showPensionPlan, usualPensionAnswers } from '../server/data/pensionPlans'
import { planCustomersOf } from '../server/data/planCustomers'
import { privateCategories } from '../server/data/privateShelf'
import { funds } from '../server/data/products'
import { remindersOf } from '../server/data/reminders'
import { usualPlan } from '../server/data/securityPlans'
import { showSecurityPlan } from '../server/data/securityResult'
import { showRating } from '../server/data/starGrades'
import { visitorsOf } from '../server/data/visitors'
import { drawPaper } from '../server/data/whiteListQuestions'

/** The parameters of a screen. A function is run in the page to make them, if they contain functions. */
export type Params = object | (() => object)

const advisor = findAdvisorByPhone('16800000001')!
const planCustomer = planCustomersOf(advisor)[0]!
const securityPlan = showSecurityPlan(usualPlan(planCustomer))
const pensionPlan = showPensionPlan(pensionPlans.add(planCustomer, usualPensionAnswers(planCustomer)))
const educationPlan = showEducationPlan(educationPlans.add(planCustomer, usualEducationAnswers(planCustomer)))
const freedomPlan = showFreedomPlan(freedomPlans.add(planCustomer, usualFreedomAnswers(planCustomer)))
const friend = friendsOf(advisor).find(({ holdings }) => holdings.length > 0)!
const investor = friendsOf(advisor).find(({ holdings }) => holdings.some(({ product }) => product.kind === 'private'))!
const { id: investmentId, product: privateFund } = investor.trades.findLast(
  ({ product }) => product.kind === 'private',
)!
const purchase = { userId: investor.id, productId: privateFund.code, fundName: privateFund.name, investmentId }
const plan = friendsOf(advisor)
  .flatMap(({ plans }) => plans)
  .find(({ product, payments }) => product.series === 'CV' && payments.length > 0)!
const payment = { custUserId: plan.friendId, orderId: plan.payments[0]!.id }
const fund = funds[0]!
const privateReminder = remindersOf(advisor).find(({ holding }) => holding)!
const exam = drawPaper('tour')
const order = { orderId: ordersOf(advisor)[0]!.id }
const picture = '/pictures/drawn.svg?title=Orvela'
const lastMonth = day(monthStart(1)).slice(0, 7)
const yearAmounts = {
  cvTotalAmount: 1,
  ozTotalAmount: 1,
  dkTotalAmount: 1,
  hqwTotalAmount: 1,
  pqTotalAmount: 1,
  qzTotalAmount: 1,
}

const custAsset = familyAsset(friend)
const accountTheme = {
  categoryCode: 'jtjr_zqsy',
  title: '追求收益',
  subtitle: '为未来投资的钱',
  content: ['长期不用的钱'],
}
const diagnosis = { goals: [true, false, false], weakProducts: [] }

/** All screens that the sample advisor can open. */
export const stops: Record<string, Params> = {
  SplashGuide: () => ({ onConfirmPress() {} }),
  QA: {},
  Dev: {},
  Template: {},
  Authority: {},
  AuthorityDetail: {},
  Web: { uri: '/wechat/#/shop/weekNews' },
  NoticeList: {},
  FindCustomer: {},
  ShareImage: { imageUri: picture },
  GestureSettings: {},
  LoginSettings: {},
  NoticDetail: { newsId: companyNotices()[0]!.id },
  LongImage: { imageUri: picture },
  CustomerGroupPortrait: {},
  CustomerDetail: { userId: friend.id },
  LoginRecord: { customerId: friend.id },
  ModifyLoginPassword: {},
  ForgotLoginPasswordSetup: { from: 'login', phoneNum: '16800000001', phoneCode: '123456' },
  ForgotLoginPasswordSmsVerify: { from: 'login' },
  OnlineAgreement: { needSignAgree: { isNeedSignJujianAgree: true }, formPage: 'FormMainTab' },
  SignedResult: {},
  AgreementPage: { agreementType: '0' },
  SmartInvestAdviser: {},
  SmartInvestWarningDetail: { warning: null },
  CustomerEditGroup: {},
  CustomerEditMembers: { id: 1 },
  CustomerAddMembers: { id: 1, existMembers: [] },
  IndexValue: {},
  EditApplication: { toolCodes: [], testStatus: null },
  CustomerServiceRecord: { idCardNo: friend.idCard, realName: friend.name },
  CustomerAchievementStatistics: { customerTransInfo: { purchaseAmount: 1, profitDate: '2030-05-10' } },
  ServerMaintainingTipDetail: {},
  HealthClinicWeb: { uri: 'https://clinic.example/policy' },
  PDF: { fileUri: '/documents/A.pdf' },
  Excel: { fileUri: '/documents/A.xlsx' },
  CancleAccount: {},
  CancleAccountCode: {},
  CancleAccountResult: {},
  SignedAgreement: {},
  About: {},
  ProductReportTaskCenter: {},
  ProductReportHome: {},
  VQCreateProfile: { type: 1 },
  VQMainHistoryPlans: {},
  VQMainAddCustomer: { type: 1 },
  VQMainPlanDetail: { customerId: planCustomer.id },
  VQPensionPlanMainPage: {
    createProfile: { customerId: planCustomer.id, customerName: planCustomer.name },
    schedule: 0,
  },
  VQPensionPlanResult: { data: pensionPlan },
  VQEducationAnim: {
    params: { customerId: planCustomer.id, customerName: planCustomer.name, schedule: 0, planId: '' },
  },
  VQEducationPlanPreview: { params: educationPlan, prevPage: 0 },
  VQFreedomPlanEdit: { customerId: planCustomer.id, schedule: 0 },
  VQFreedomPlanPreview: { viewParams: freedomPlan, customerId: planCustomer.id, planId: freedomPlan.planId },
  VQMainRelatedCustomers: { customerId: planCustomer.id, originalUserId: null },
  AssetsDiagnoseCreateArchives: {},
  SelectCustomer: {},
  AssetsDiagnoseKYC: { ...order, orderStatus: '0', fromModule: 'AssetsDiagnoseViewOrder' },
  AssetsDiagnoseSubmitKycOrder: order,
  AssetsDiagnoseSelectExport: order,
  AssetsDiagnoseSubmitOrder: { ...order, time: day(-3) },
  AssetsDiagnoseInspectOrder: {},
  AssetsDiagnoseViewOrder: order,
  AssetsDiagnoseConfirmPlan: order,
  VQInsuranceAnim: { customerId: planCustomer.id, customerName: planCustomer.name, sex: 0 },
  InsuranceReportAnalysis: { planDetail: securityPlan, detailSchedule: 1 },
  SecurityPlanResult: { planDetail: securityPlan, detailSchedule: 1 },
  AdjustInsuranceAmount: { planDetail: securityPlan },
  InsuranceChangeProduct: {
    customerId: planCustomer.id,
    insurancePlanId: securityPlan.insurancePlanId,
    programme: { memberId: '1', memberType: '0' },
    product: { productType: '1', productId: '101' },
    assureAmount: 100000,
  },
  VQCashFlows: {
    data: { profit: '0.05', investTotal: 100000, aipYears: 10, titleList: ['年份', '投入', '支出', '结余'] },
  },
  CustomerHoldDetail: { userId: investor.id, idCardNo: investor.idCard, type: '8' },
  InvestmentDetails: purchase,
  SubscriptionDetails: purchase,
  InformationDisclosure: purchase,
  TradeRecordList: { customerId: friend.id },
  AipPlanList: { customerId: plan.friendId, type: 'now' },
  AipPlanDetail: {
    customerId: plan.friendId,
    aipPlanItem: {
      flag: 'ymGroup',
      planId: plan.id,
      fundName: plan.product.name,
      ...{ amount: plan.amount, paidTimes: plan.paidTimes, total: plan.amount * plan.paidTimes },
      ...{ payDay: '每月5日', nextPayDay: day(0), bankName: '青禾银行', bankNumber: '1234' },
    },
  },
  TradeDetail: payment,
  HsAipTradeDetail: { custUserId: payment.custUserId, combRequestNo: payment.orderId },
  Products: {},
  AllFund: {},
  FundSearch: {},
  SingleFundDetail: { fundCode: fund.code },
  NormalFundHistoryNet: { fundCode: fund.code, fundName: fund.name },
  CurrencyFundHistoryNet: { fundCode: '001909' },
  FundArchives: { fundCode: fund.code, tabType: '0', fundSaleFlag: '1' },
  FundRecordNoticeDetail: { noticeId: `${fund.code}000` },
  FundRecordAbsDetail: { type: 'fund', fundCode: fund.code },
  ManagerDetail: { fundCode: fund.code, personalCode: managerCode(fund.manager) },
  Assistant: {},
  HelpCenter: {},
  HelpCenterLevelThree: { title: '交易与申赎', colCode: 'trade' },
  CustomerDynamic: { index: 0 },
  RemindAssistantDetail: { payDate: day(0), title: '定投扣款提醒' },
  PrivateRemindAssistantDetail: { code: privateReminder.code, remindId: privateReminder.id },
  TimingDeducationRemind: {},
  TradeFollowRemind: {},
  RiskExpireRemind: {},
  RegisterConvertRemind: {},
  TradeDynamic: {},
  PrivateFundHelper: {},
  PrivateFundTradeRemind: {},
  BirthdayRemind: {},
  SendBirthdayWish: { time: '5月10日', name: friend.name, headPic: '', userId: friend.id },
  ManageSummary: {},
  FamilyAssetAccount: { custAsset },
  FamilyAssetSubAccount: { accountTheme },
  FamilyAssetIntroduction: { age: 40, isScroll: true },
  AssetDiagnosisResult: { custAsset, accountTheme, wjParsedResult: diagnosis, zqParsedResult: diagnosis },
  PrivateAllProducts: { rootCategoryId: '1', currentCategoryId: null, categoryList: privateCategories() },
  PrivateAppointProductDetail: { productId: privateFund.code },
  PrivateHistoryIncome: { rateList: [{ title: '近1月', rate: '1.2' }] },
  PrivateHistoryNetvalue: { productId: privateFund.code, tabIndex: 1 },
  PrivateFundWiki: {},
  PrivateFundWikiList: { title: '入门必读', categoryId: '1' },
  WikiDetail: { title: '什么是私募基金', articleId: '1000' },
  PrivateWhiteListEnter: {},
  PrivateWhiteListExamination: {},
  PrivateWhiteListAnswerCard: { data: exam, onItemClick: null },
  PrivateWhiteListTestResult: { testResult: 'unPass', score: 0, data: exam },
  PrivateWhiteListCheckWorngQuestions: { data: exam },
  PrivateWhiteListUploadCertificate: {},
  PrivateWhiteListPrviewResult: { state: '1' },
  Poster: {},
  PosterDetail: { TAG_ID: '', total: 18, currentIndex: 2 },
  FullPoster: { posterUrl: picture },
  GuestVideoList: {},
  GuestVideoDetail: { videoId: 'V1' },
  GuestArticleList: {},
  GuestArticleDetail: { articleId: 'A1' },
  GuestArticleShare: { detailData: articleMaterials()[0]! },
  GuestRecommendation: {},
  DailyPosterDetail: { TAG_ID: '1', total: 5, currentIndex: 0 },
  Papers: { type: 'morning' },
  MarketingClues: {},
  MarketingCluesDetail: { id: 'V1', type: 14, planId: '' },
  PromoteLinks: { type: 'link' },
  FriendInviteQRCode: { promoCode: advisor.promoCode, userName: '' },
  ShareRevenue: {},
  Database: {},
  DatabaseSearch: {},
  DatabaseFileList: { id: '501', title: '产品资料' },
  ShareAssistant: {},
  PartnerStudio: {},
  PartnerStudioDetail: { total: 3, investNum: 0, stockNum: 0, teamRetentionRate: 0 },
  MarketingProgramList: {},
  MarketingProgramDetail: {
    item: { marketingProgramName: '公开课', publishTime: day(3), programState: '1', programContent: '<p>内容</p>' },
  },
  StarWealthAdvisor: { starDetail: showRating(advisor) },
  StarRatingData: { currentStar: '6' },
  TervaleHealthPackage: {},
  GiveToOther: { cardType: '1', giftsNo: 'TJ2030', id: '1' },
  KqSchoolGoldCoin: {},
  HonorRoll: {},
  PersonalCard: {},
  EditPersonalCard: {},
  EditAccountInfo: {},
  WeChatQrcode: { avatar: { uri: picture }, weChatStr: 'orvela', useName: advisor.name, qrCodeServerAddress: picture },
  ImpressionLabel: {},
  PersonalQrcode: { avatar: { uri: picture }, personInfoMap: showCard(advisor) },
  QualificationCertificate: {},
  CertificateList: {},
  CertificateUpLoad: { level2List: showCatalogue(advisor).level1List[0]!.level2List[0]! },
  CertificateDetails: { isNeedEdit: true, listItem: showCertificates(advisor)[0]! },
  VisitorAnalysis: { tabIndex: 1 },
  VisitorDetail: { openId: visitorsOf(advisor)[0]!.friend.id },
  Visitors: {},
  Performance: {},
  PortfolioInvestAmount: { tabIndex: 2, ...yearAmounts },
  MyPerformance: {},
  MyPaum: {},
  FapAssess: {},
  FapAssessmentMethod: {},
  AssessWarn: {},
  AdvisorUnsignReminder: {},
  Income: {},
  IncomeDetail: { date: lastMonth, income: 1, receiveCommission: 1, realCommission: 1, IS_LC: '0' },
  FapIncomeList: {},
  FapIncomeDetail: { serviceCharge: { total: 1 }, monthStr: '05月' },
  LcsIncomeList: {},
  LcsIncomeDetail: { id: lastMonth },
  WorkRoomManagement: {},
  WorkRoomMethod: {},
  WrokRoomIncomeList: {},
  WrokRoomFapIncomeDetail: { serviceCharge: { feId: lastMonth, monthIncome: 1 }, monthStr: '5月' },
}

const asLeader = { permissionType: 2 }
/** Screens for managers only, for one who has both dashboards. */
export const managerStops: Record<string, Params> = {
  AdvisorDashboard: { permissionType: 1 },
  LeaderDashboard: asLeader,
  StarWealthAdvisorStatistic: {
    isPriStar: false,
    starSystem: { planStarMap: null, priorPeriodMap: null, starGroupMap: null },
  },
  ManageRangeArea: asLeader,
  ManageRangeAreaDetail: { ...asLeader, shopmngAreaname: '杭州', title: '杭州' },
  ManageRangeConsult: {},
  ManageRangeConsultTrend: { ...asLeader, type: 'wealth_advisor', consultId: advisor.id, title: advisor.name },
  ManageRangeSuperClient: {},
  ManageRangeTeam: asLeader,
  ManageRangeTeamDetail: { ...asLeader, shopmngTeamname: '杭州三组', title: '杭州三组' },
  ManageRangeWealth: asLeader,
  AdvisorSupervision: {},
}
