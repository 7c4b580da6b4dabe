import { type Figure, readFigure } from '@/platform/money'
import type { PagedRows } from '../query/queryClient'
import { type Figures, type Reply, readTexts, requestData, type Texts } from './requestData'

const ask = <Data>(operation: string, params?: Record<string, string>) =>
  requestData<Data>(`/wd/MiravoHelperController/${operation}`, params)

const rowsOf = <Name extends string>(rows: Reply<Name>[] | null | undefined, names: readonly Name[]): Texts<Name>[] =>
  (rows ?? []).map((row) => readTexts(row, names))

const todoKinds = [
  'countJiaoYiDongTai',
  'countJiaoYiGenJin',
  'countDingTouKouKuanYuJing',
  'countFengXianCePing',
  'countShengRiTiXing',
  'countSiMuBangShou',
  'countSiMuCunXu',
  'countZhuCeKeHuZhuanHua',
  'countTouGuNotSign',
  'countMarketingClues',
  'countNewestToDoToday',
] as const
/** How much is to be done today: trades, follow-ups, debits, risk tests, birthdays and so on. */
export type TodayTodoCounts = Record<(typeof todoKinds)[number], number>

export async function requesTodos(): Promise<TodayTodoCounts | null> {
  const counts = await ask<Reply<keyof TodayTodoCounts>>('getToDoToday')
  if (!counts) return null
  return Object.fromEntries(todoKinds.map((kind) => [kind, readFigure(counts[kind]) ?? 0])) as TodayTodoCounts
}

const friendTexts = ['userCname', 'loginName', 'beituijianUserid'] as const
const productTexts = ['id', 'name', 'productSpecification'] as const
export type AssistantSearchResult = {
  customerList: Texts<(typeof friendTexts)[number]>[]
  privateProductList: Texts<(typeof productTexts)[number]>[]
}

type AssistantSearchReply = {
  customerList?: Reply<(typeof friendTexts)[number]>[] | null
  privateProductList?: Reply<(typeof productTexts)[number]>[] | null
}

export const requestAssistantSearch = async (queryStr: string) =>
  readAssistantSearch(await ask<AssistantSearchReply>('getCustomerAndPrivateProduct', { queryStr }))

/** Also for an answer that another version of the app has kept as the server sent it. */
export function readAssistantSearch(found?: AssistantSearchReply | null): AssistantSearchResult {
  return {
    customerList: rowsOf(found?.customerList, friendTexts),
    privateProductList: rowsOf(found?.privateProductList, productTexts),
  }
}

const tradeTexts = ['realname', 'busTypeStr', 'fundName', 'failMsg', 'showDate', 'beituijianUserid'] as const
/** A trade to follow up. */
export type TradeRemindRow = Texts<(typeof tradeTexts)[number]> & Figures<'showFee'>
/** The failed trades and the confirmed ones. */
export type TradeRemind = { total: number; curDate: string; failList: TradeRemindRow[]; cuccessList: TradeRemindRow[] }

export async function requestTradeRemind(): Promise<TradeRemind | null> {
  type Row = Reply<keyof TradeRemindRow>
  type Report = Reply<'total' | 'curDate'> & { failList?: Row[] | null; cuccessList?: Row[] | null }
  const report = await ask<Report>('getJiaoYiGenJinPage')
  const toRow = (row: Row) => ({ ...readTexts(row, tradeTexts), showFee: readFigure(row.showFee) })
  return (
    report && {
      total: readFigure(report.total) ?? 0,
      curDate: String(report.curDate ?? ''),
      failList: (report.failList ?? []).map(toRow),
      cuccessList: (report.cuccessList ?? []).map(toRow),
    }
  )
}

const riskTexts = ['realname', 'riskEnddateStr', 'riskTypeName', 'beituijianUserid'] as const
export type RiskExpireRow = Texts<(typeof riskTexts)[number]>
/** Whose risk test must be renewed, and who has done it today. */
export type RiskExpire = {
  total: number
  curDate: string
  endRiskList: RiskExpireRow[]
  todayRiskList: RiskExpireRow[]
}

export async function requestRiskExpire(): Promise<RiskExpire | null> {
  type Rows = Reply<keyof RiskExpireRow>[] | null
  type Report = Reply<'total' | 'curDate'> & { endRiskList?: Rows; todayRiskList?: Rows }
  const report = await ask<Report>('getFengXianCePingPage')
  return (
    report && {
      total: readFigure(report.total) ?? 0,
      curDate: String(report.curDate ?? ''),
      endRiskList: rowsOf(report.endRiskList, riskTexts),
      todayRiskList: rowsOf(report.todayRiskList, riskTexts),
    }
  )
}

const newFriendTexts = ['phonenum', 'registTimeStr', 'beituijianUserid'] as const
/** Friends who registered in the last days; a report without a list has failed. */
export type RegisterConvert = { curDate: string; list: Texts<(typeof newFriendTexts)[number]>[] | null }

export async function requestRegisterConvert(): Promise<RegisterConvert | null> {
  type Report = Reply<'curDate'> & { list?: Reply<(typeof newFriendTexts)[number]>[] | null }
  const report = await ask<Report>('getZhuCeKeHuZhuanHuaPage')
  const list = report?.list ? rowsOf(report.list, newFriendTexts) : null
  return report && { curDate: String(report.curDate ?? ''), list }
}

const helpTexts = [
  'customerName',
  'time',
  'title',
  'moneyOption',
  'money',
  'remarkOption',
  'remark',
  'customerId',
] as const
export type PrivateFundHelpRow = Texts<(typeof helpTexts)[number]>

/** Without a total, pages follow until one is empty; so it is with the next list. */
export async function requestPrivateFundHelp(page: string, rows: string): Promise<PagedRows<PrivateFundHelpRow>> {
  const data = await ask<PagedRows<Reply<keyof PrivateFundHelpRow>>>('getSiMuBangShouPage', { page, rows })
  return { total: readFigure(data?.total) ?? undefined, rows: rowsOf(data?.rows, helpTexts) }
}

const termTexts = ['id', 'bustype', 'title', 'pushTimeStr', 'clientName', 'productName', 'comment'] as const
/** `bustype` names the kind of reminder. `redemptionAmount` stays as it was sent: 0 and "0" mean different things. */
export type PrivateFundSubsistRow = Texts<(typeof termTexts)[number]> & { redemptionAmount: Figure }

export async function requestPrivateFundSubsist(page: string, rows: string) {
  type Row = Reply<keyof PrivateFundSubsistRow>
  const data = await ask<{ total?: Figure; list?: Row[] | null }>('getSiMuCunXuPage', { page, rows })
  const list = (data?.list ?? []).map(
    (row): PrivateFundSubsistRow => ({ ...readTexts(row, termTexts), redemptionAmount: row.redemptionAmount }),
  )
  return { total: readFigure(data?.total) ?? undefined, list }
}

const clientTexts = ['userId', 'userName', 'notSignGroup'] as const
export type TouguNotSignDetail = { pushTime: string; clientList: Texts<(typeof clientTexts)[number]>[] }

export async function requestTouguNotSignDetail(): Promise<TouguNotSignDetail | null> {
  type Report = Reply<'pushTime'> & { clientList?: Reply<(typeof clientTexts)[number]>[] | null }
  const report = await ask<Report>('getTouGuNotSignDetails')
  return report && { pushTime: String(report.pushTime ?? ''), clientList: rowsOf(report.clientList, clientTexts) }
}

const birthdayTexts = ['realname', 'beituijianUserid', 'headPic', 'birthDateStr'] as const
export type BirthdayFriend = Texts<(typeof birthdayTexts)[number]> & {
  /** The friend liked the advisor's wish. */
  ifGiveLike: boolean
}

/** The friends by day, or null when the server sends no list. */
export async function requestBirthdayRemind(): Promise<BirthdayFriend[][] | null> {
  type Row = Reply<keyof BirthdayFriend>
  const days = (await ask<{ list?: Row[][] | null }>('getShengRiTiXingPage'))?.list
  const toFriend = (row: Row) => ({
    ...readTexts(row, birthdayTexts),
    ifGiveLike: readFigure(row.ifGiveLike) === 1,
  })
  return days?.map((friends) => friends.map(toFriend)) ?? null
}

/** The id names the birthday card's page; it is empty for a friend who has been wished well before. */
export async function requestBirthdayWish(birthUserId: string, wish: string): Promise<{ id: string }> {
  return readTexts((await ask<Reply<'id'>>('doBirthWish', { birthUserId, wish })) ?? {}, ['id'])
}
