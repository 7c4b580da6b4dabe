/*
 * Works out what the fund page says from the server's record: the state of the fund, its trading
 * line and the content for sharing. The functions keep no state of their own, and the fund's state
 * decides which figures go into the shared description.
 */
import type { FundDetailRecord, FundTradeRule } from '@/core/requests/funds'
import { formatPercent, toFixedDecimals } from '@/platform/formatters'
import { getPercentWithSymbol } from '@/platform/fundValues'
import { escapeUrlValue } from '@/platform/urls'

type Fund = FundDetailRecord

export type FundState = 'subscribing' | 'money' | 'ordinary'

/** Type 5 holds funds of both kinds: those with a price have the net-value kind 2. */
export function fundStateOf({
  fundStatus,
  fundType,
  navType,
}: Pick<Fund, 'fundStatus' | 'fundType' | 'navType'>): FundState {
  // Status is looked at first, so a money fund that is still being offered counts as
  // 'subscribing'.
  if (Number(fundStatus) === 1) return 'subscribing'
  const type = Number(fundType)
  // For type 5 a missing kind also leads to 'money', because NaN differs from 2 as well.
  return type === 4 || (type === 5 && Number(navType) !== 2) ? 'money' : 'ordinary'
}

/** "限大额开放申购 暂停赎回"; nothing for a fund that the app doesn't sell. */
export function tradeStatus(
  { isSell, largeApplyingMax }: Pick<Fund, 'isSell' | 'largeApplyingMax'>,
  rule: FundTradeRule | null,
): string {
  if (!rule || Number(isSell) !== 1) return ''
  const limit = largeApplyingMax ? '限大额' : ''
  return `${limit}${rule.fundApplyStatus === 1 ? '开放' : '暂停'}申购 ${rule.fundRedeemStatus === 1 ? '开放' : '暂停'}赎回`
}

const SLOGAN = '选择Tavric，开始理财！'

type ShareDetails = {
  detail: Fund
  fundCode: string
  fundName: string
  /**
   * In percent already: it is printed without being multiplied by 100. Null is shown as '--'.
   */
  yearRatio?: number | null
  promoCode: string
  site: string
}

/** The fund's page as it is shared with friends. */
export function fundShare({ detail, fundCode, fundName, yearRatio, promoCode, site }: ShareDetails) {
  // Escaping keeps an '&' inside a value from starting another parameter: '9&x=1' becomes
  // '9%26x=1'.
  const link = `${site}/wechat/#/fundinfo?code=${escapeUrlValue(fundCode)}&promoCode=${escapeUrlValue(promoCode)}`
  return {
    title: `${detail.fundName}\n${detail.fundCode}`,
    description: [...figuresOf(detail, yearRatio), SLOGAN].join('\n'),
    thumbImageUrl: `${site}/wechat/static/fundlogo.png`,
    webpageUrl: `${link}&fundName=${encodeURIComponent(fundName)}`,
  }
}

/**
 * A fund in subscription has no figures, which leaves the slogan alone in its description. The
 * switch covers each FundState, so nothing is returned after it.
 */
function figuresOf(detail: Fund, yearRatio: number | null | undefined): string[] {
  const netValue = toFixedDecimals(detail.fundNewestNetValue, 4)
  const sevenDays = detail.moneyFundSevenDayAnnualProfit
  switch (fundStateOf(detail)) {
    case 'subscribing':
      return []
    case 'money':
      return [`万份收益:${netValue}`, `近七日年化:${formatPercent(sevenDays, 4)}`]
    case 'ordinary':
      return [`最新净值:${netValue}`, `近1年收益率:${getPercentWithSymbol(yearRatio)}`]
  }
}
