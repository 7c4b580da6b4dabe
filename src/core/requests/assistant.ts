import { type Figure, readFigure } from '@/platform/money'
import type { PagedRows } from '../query/queryClient'
import { requestData } from './requestData'

type Text = string | null

const ask = <Data>(operation: string, params?: Record<string, string>) =>
  requestData<Data>(`/wd/MiravoHelperController/${operation}`, params)

/** How much is to be done today, by kind of work ("countJiaoYiDongTai", ...). */
export type TodayTodoCounts = Record<string, number>

export async function requesTodos(): Promise<TodayTodoCounts | null> {
  const data = await ask<Record<string, Figure>>('getToDoToday')
  return data && Object.fromEntries(Object.entries(data).map(([kind, count]) => [kind, readFigure(count) ?? 0]))
}

export type AssistantSearchResult = {
  customerList?: { userCname?: Text; loginName?: Text; beituijianUserid: string }[] | null
  privateProductList?: { name?: Text; id: string | number; productSpecification?: Text }[] | null
}
export const requestAssistantSearch = (queryStr: string) =>
  ask<AssistantSearchResult>('getCustomerAndPrivateProduct', { queryStr })

/** A trade to follow up, failed or confirmed. */
export type TradeRemindRow = {
  realname?: Text
  busTypeStr?: Text
  fundName?: Text
  showFee?: Figure
  failMsg?: Text
  showDate?: Text
  beituijianUserid: string
}
export type TradeRemind = {
  total?: Figure
  curDate?: Text
  failList?: TradeRemindRow[] | null
  /** The confirmed ones. */
  cuccessList?: TradeRemindRow[] | null
}
export const requestTradeRemind = () => ask<TradeRemind>('getJiaoYiGenJinPage')

export type RiskExpireRow = { realname?: Text; riskEnddateStr?: Text; riskTypeName?: Text; beituijianUserid: string }
export type RiskExpire = {
  total?: Figure
  curDate?: Text
  endRiskList?: RiskExpireRow[] | null
  /** Renewed by now. */
  todayRiskList?: RiskExpireRow[] | null
}
export const requestRiskExpire = () => ask<RiskExpire>('getFengXianCePingPage')

export type RegisterConvert = {
  curDate?: Text
  list?: { phonenum?: Text; registTimeStr?: Text; beituijianUserid: string }[] | null
}
export const requestRegisterConvert = () => ask<RegisterConvert>('getZhuCeKeHuZhuanHuaPage')

export type PrivateFundHelpRow = {
  customerName?: Text
  time?: Text
  title?: Text
  moneyOption?: Text
  money?: Text
  remarkOption?: Text
  remark?: Text
  customerId: string
}
export const requestPrivateFundHelp = (page: string, rows: string) =>
  ask<PagedRows<PrivateFundHelpRow>>('getSiMuBangShouPage', { page, rows })

export type PrivateFundSubsistRow = {
  id: string | number
  /** Which kind of reminder it is. */
  bustype: string
  title?: Text
  pushTimeStr?: Text
  clientName?: Text
  productName?: Text
  redemptionAmount?: Figure
  comment?: Text
}
export const requestPrivateFundSubsist = (page: string, rows: string) =>
  ask<{ total?: Figure; list?: PrivateFundSubsistRow[] | null }>('getSiMuCunXuPage', { page, rows })

export type TouguNotSignDetail = {
  pushTime?: Text
  clientList?: { userId: string; userName?: Text; notSignGroup?: Text }[] | null
}
export const requestTouguNotSignDetail = () => ask<TouguNotSignDetail>('getTouGuNotSignDetails')

export type BirthdayFriend = {
  realname?: Text
  beituijianUserid: string
  headPic?: Text
  /** 1 when the friend liked the advisor's wish. */
  ifGiveLike?: Figure
  birthDateStr?: Text
}
/** The friends by day. */
export const requestBirthdayRemind = () => ask<{ list?: BirthdayFriend[][] | null }>('getShengRiTiXingPage')

/** The id names the birthday card's page; without one the friend has been wished well before. */
export const requestBirthdayWish = (birthUserId: string, wish: string) =>
  ask<{ id?: string | number | null }>('doBirthWish', { birthUserId, wish })

/** An advisor's week or month in figures; amounts in yuan, "Add" the change since the period before. */
export type ManageSummaryRecord = {
  summary?: {
    investAmount?: Figure
    investAmountAdd?: Figure
    registUsers?: Figure
    firstInvestUsersSpecific?: Figure
    firstInvestUsersAll?: Figure
    stockAmountPublic?: Figure
    stockAmountPublicAdd?: Figure
    stockAmountSimu?: Figure
    stockAmountSimuAdd?: Figure
    startDate?: Text
    endDateStr?: Text
  } | null
  /** Who invested most. */
  topThreeList?: { userName?: Text; investAmount?: Figure }[] | null
}
export const requestSummary = () => ask<ManageSummaryRecord>('getPartnerWeekOrMonthSummary')
/** The Monday as "YYYY-MM-DD". */
export const requestWeekSummary = (weekStartDateStr: string) =>
  ask<ManageSummaryRecord>('getPartnerWeekSummary', { weekStartDateStr })
/** "YYYY-MM". */
export const requestMonthSummary = (monthDateStr: string) =>
  ask<ManageSummaryRecord>('getPartnerMonthSummary', { monthDateStr })

/** A day of the first week and the first month for which there are summaries. */
export const requestSummaryStart = () =>
  ask<{ beginWeekStr?: Text; beginMonthStr?: Text }>('getPartnerBeginWeekAndMonth')
