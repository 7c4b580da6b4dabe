/*
 * Turns the weekly customer figures into text that the report can show as it is: one card for each
 * of three tabs, and the rows of a funnel. Three builders read one group of figures each and fall
 * back to dashes where a figure is missing, so data may still be undefined.
 */
import type { CustomerOperation } from '@/core/requests/weeklyReport'
import { withPlus } from '@/platform/formatters'
import { percent } from '../reportTexts'

type Value = number | null | undefined
type TitledValue = { title: string; value: string }
export type FriendCard = {
  keyFigure: string
  /** Shown in brackets after the key figure. */
  total?: string
  counts: [TitledValue, TitledValue]
  rate: TitledValue
  /** The formula of the rate, if it needs an explanation. */
  formula?: string
}

export const FRIEND_TABS = ['留存率', '好友转化率', '交易好友数']

/**
 * The sign is chosen by the number, not by its text: 0.0123 gives "+1.23%", -0.005 gives "-0.50%"
 * and a missing value "--%".
 */
const change = (value: Value) => withPlus(percent(value), value)
/**
 * A real zero is kept: 0 gives "0位", while null or undefined gives "--位".
 */
const count = (value: Value, unit = '位') => `${value ?? '--'}${unit}`

const retention = (data?: CustomerOperation): FriendCard => {
  const rates = data?.retentionRate
  return {
    keyFigure: change(rates?.fhuoInStUserAllRateWeekNetInc),
    total: percent(rates?.fhuoInStUserAllRate),
    counts: [
      { title: '本周存量好友新增', value: count(rates?.fhuoStockUserWeekNetInc) },
      { title: '累计全赎好友新增', value: count(rates?.fhuoRedeemUserAllWeekNetInc) },
    ],
    rate: { title: '当前留存率', value: percent(rates?.fhuoInStUserAllRate) },
    formula: '当前留存率 = 非货基公募存量好友数 / 非货基公募交易好友数 * 100%',
  }
}

const conversion = (data?: CustomerOperation): FriendCard => {
  const rates = data?.friendConversionRate
  const growth = rates?.investUserAllRateWeekNetInc
  // Only growth above 0 is titled 上升; zero and unknown growth get 下降.
  return {
    keyFigure: change(growth),
    total: percent(rates?.investUserAllRate),
    counts: [
      { title: '本周新增注册好友', value: count(rates?.registerUserWeek) },
      { title: '新增交易好友', value: count(rates?.newInvestUserWeek) },
    ],
    rate: { title: `好友转化率${(growth ?? 0) > 0 ? '上升' : '下降'}`, value: percent(growth) },
    formula: '好友转化率 = 投资好友数 / 注册好友数 * 100%',
  }
}

const trading = (data?: CustomerOperation): FriendCard => {
  const figures = data?.tradingFriends
  return {
    keyFigure: String(figures?.xdInvestUserWeek ?? '--'),
    counts: [
      { title: '本周交易笔数', value: count(figures?.xdInvestOrderWeek, '笔') },
      { title: '交易成功好友', value: count(figures?.investUserWeek) },
    ],
    rate: { title: '交易成功率', value: percent(figures?.investUserWeekRate) },
  }
}

/**
 * The builders must stand in the order of FRIEND_TABS, and index has to be 0, 1 or 2, as there is
 * no builder for another tab.
 */
export const getCardDataByTabIndex = (index: number, data?: CustomerOperation) =>
  [retention, conversion, trading][index]!(data)

export type FunnelRow = { title: string; count: string; rate: string }

/** Sorted by rate, as a funnel gets narrower towards its end. */
export function handleFriendFunnelData(data?: CustomerOperation): FunnelRow[] {
  const figures = data?.friendConversionRate
  const rows: [title: string, count: Value, rate: Value][] = [
    ['注册好友', figures?.registerUserAll, figures?.registerUserAllRate],
    ['实名好友', figures?.certifyUserAll, figures?.certifyUserAllRate],
    ['投资好友', figures?.investUserAll, figures?.investUserAllRateByFunnel],
  ]
  // A missing rate sorts as 0, towards the end; rates of 1, 0.3 and 0.5 put 投资好友 before 实名好友.
  // Equal rates keep the order above, as the sort is stable.
  return rows
    .sort(([, , one], [, , other]) => (other ?? 0) - (one ?? 0))
    .map(([title, number, rate]) => ({ title, count: count(number), rate: percent(rate) }))
}
