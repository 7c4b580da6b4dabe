import { type Figure, readFigure } from '@/platform/money'
import { asSent, count, figure, flag, list, optional, record, requestData, text } from './requestData'

const ask = <Data>(operation: string, params?: Record<string, string>) =>
  requestData<Data>(`/wd/MiravoHelperController/${operation}`, params)

/** The number of things to do today, by kind. */
const readTodos = record({
  /** Trades. */
  countJiaoYiDongTai: count,
  /** Trades to follow up. */
  countJiaoYiGenJin: count,
  /** Friends whose automatic investments are debited tomorrow. */
  countDingTouKouKuanYuJing: count,
  /** Risk tests that expire. */
  countFengXianCePing: count,
  /** Birthdays today. */
  countShengRiTiXing: count,
  /** News of friends with private funds. */
  countSiMuBangShou: count,
  /** News of the private funds themselves. */
  countSiMuCunXu: count,
  /** Newly registered friends. */
  countZhuCeKeHuZhuanHua: count,
  /** Friends who have yet to sign for advice on their portfolios. */
  countTouGuNotSign: count,
  /** Friends who looked at the advisor's material. */
  countMarketingClues: count,
  /** Newly recommended material. */
  countNewestToDoToday: count,
})
export type TodayTodoCounts = ReturnType<typeof readTodos>

export const requesTodos = async () => optional(readTodos)(await ask('getToDoToday'))

/** Also reads an answer that another version of the app has kept as the server sent it. */
export const readAssistantSearch = record({
  customerList: list(record({ userCname: text, loginName: text, beituijianUserid: text })),
  privateProductList: list(record({ id: text, name: text, productSpecification: text })),
})
export type AssistantSearchResult = ReturnType<typeof readAssistantSearch>

export const requestAssistantSearch = async (queryStr: string) =>
  readAssistantSearch(await ask('getCustomerAndPrivateProduct', { queryStr }))

/** A trade to follow up. */
const readTrade = record({
  realname: text,
  busTypeStr: text,
  fundName: text,
  failMsg: text,
  showDate: text,
  beituijianUserid: text,
  showFee: figure,
})
export type TradeRemindRow = ReturnType<typeof readTrade>

const readTradeRemind = record({
  total: count,
  curDate: text,
  failList: list(readTrade),
  /** The confirmed trades. */
  cuccessList: list(readTrade),
})
export type TradeRemind = ReturnType<typeof readTradeRemind>

export const requestTradeRemind = async () => optional(readTradeRemind)(await ask('getJiaoYiGenJinPage'))

const readRisk = record({ realname: text, riskEnddateStr: text, riskTypeName: text, beituijianUserid: text })
export type RiskExpireRow = ReturnType<typeof readRisk>

const readRiskExpire = record({
  total: count,
  curDate: text,
  /** Friends whose risk test must be renewed. */
  endRiskList: list(readRisk),
  /** Friends who have done it today. */
  todayRiskList: list(readRisk),
})
export type RiskExpire = ReturnType<typeof readRiskExpire>

export const requestRiskExpire = async () => optional(readRiskExpire)(await ask('getFengXianCePingPage'))

/** Friends who registered in the last days. */
const readRegisterConvert = record({
  curDate: text,
  /** A report without a list has failed. */
  list: optional(list(record({ phonenum: text, registTimeStr: text, beituijianUserid: text }))),
})
export type RegisterConvert = ReturnType<typeof readRegisterConvert>

export const requestRegisterConvert = async () => optional(readRegisterConvert)(await ask('getZhuCeKeHuZhuanHuaPage'))

/** Without a total, pages follow until one is empty; 0 would end the list. */
const knownTotal = (sent?: Figure) => readFigure(sent) ?? undefined

const readHelp = record({
  customerName: text,
  time: text,
  title: text,
  moneyOption: text,
  money: text,
  remarkOption: text,
  remark: text,
  customerId: text,
})
export type PrivateFundHelpRow = ReturnType<typeof readHelp>

const readHelpPage = record({ total: knownTotal, rows: list(readHelp) })
export const requestPrivateFundHelp = async (page: string, rows: string) =>
  readHelpPage(await ask('getSiMuBangShouPage', { page, rows }))

const readSubsist = record({
  id: text,
  /** The kind of reminder. */
  bustype: text,
  title: text,
  pushTimeStr: text,
  clientName: text,
  productName: text,
  comment: text,
  /** 0 and "0" mean different things. */
  redemptionAmount: asSent,
})
export type PrivateFundSubsistRow = ReturnType<typeof readSubsist>

const readSubsistPage = record({ total: knownTotal, list: list(readSubsist) })
export const requestPrivateFundSubsist = async (page: string, rows: string) =>
  readSubsistPage(await ask('getSiMuCunXuPage', { page, rows }))

const readTouguNotSign = record({
  pushTime: text,
  clientList: list(record({ userId: text, userName: text, notSignGroup: text })),
})

export const requestTouguNotSignDetail = async () => optional(readTouguNotSign)(await ask('getTouGuNotSignDetails'))

const readBirthdayFriend = record({
  realname: text,
  beituijianUserid: text,
  headPic: text,
  birthDateStr: text,
  /** The friend liked the advisor's wish. */
  ifGiveLike: flag,
})
export type BirthdayFriend = ReturnType<typeof readBirthdayFriend>

/** The friends by day, or null when the server sends no list. */
export const requestBirthdayRemind = async () =>
  record({ list: optional(list(list(readBirthdayFriend))) })(await ask('getShengRiTiXingPage')).list

/** The id names the birthday card's page; it is empty for a friend whom the advisor has congratulated before. */
export const requestBirthdayWish = async (birthUserId: string, wish: string) =>
  record({ id: text })(await ask('doBirthWish', { birthUserId, wish }))
