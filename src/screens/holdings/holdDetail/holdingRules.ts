import type { CustomerHoldingRow } from '@/core/requests/holdings'
import { formatMoney, getBankCardTrailNumber, withPlus, withUnit } from '@/platform/formatters'
import { type Figure, numCount, readFigure } from '@/platform/money'
import { settings } from '@/platform/settings'

/** Red for a gain, green for a loss. */
export function getPriceColor(value: Figure): string {
  const number = readFigure(value) ?? 0
  if (number === 0) return '#333333'
  return number > 0 ? '#EB4D3D' : '#08AD24'
}

/** Some managers of private funds don't allow their prices to be shown. */
export const isNeedToHideByProductName = (name: string | null | undefined) =>
  settings.hiddenPrivateFunds.some((part: string) => name?.includes(part))

/** Old holdings have earned thousands of percent: "1,234.50%". */
export const rateText = (percent: Figure) => withUnit(formatMoney(percent), '%')

export const bankLine = ({ BANK_NAME, BANK_ACCOUNT }: CustomerHoldingRow<'3' | '5'>) =>
  `${BANK_NAME ?? ''}(尾号 ${getBankCardTrailNumber(String(BANK_ACCOUNT ?? ''))})`

export type HoldingFigure = { label: string; value: string; color?: string }

export const marketValue = (fund: CustomerHoldingRow<'3' | '4' | '5'>): HoldingFigure => ({
  label: '市值(元)',
  value: formatMoney(fund.marketValue),
})

/** The total profit of a holding since its purchase, in yuan and as a rate. */
export function accumulated({ incomeState, accumulatedProfitRate }: CustomerHoldingRow<'5'>) {
  return {
    income: formatMoney(readFigure(incomeState) ?? 0),
    rate: rateText(numCount(readFigure(accumulatedProfitRate) ?? 0, 100, '*')),
    color: getPriceColor(incomeState),
  }
}

/** The figures of a portfolio's row, which depend on the portfolio's provider. */
export function portfolioFigures(fund: CustomerHoldingRow<'5'>): HoldingFigure[] {
  const { groupSource, incomeState, holdingIncome, holdingIncomeRate } = fund
  const { income, rate, color } = accumulated(fund)
  if (groupSource === 'ym_group') {
    return [
      marketValue(fund),
      { label: '累计收益(元)', value: withPlus(income, incomeState), color },
      { label: '累计收益率', value: withPlus(rate, incomeState), color },
    ]
  }
  if (groupSource === 'hs_group') {
    const holdingColor = getPriceColor(holdingIncome)
    const signed = (text: string) => withPlus(text, holdingIncome)
    return [
      marketValue(fund),
      { label: '持仓收益(元)', value: signed(String(holdingIncome ?? '--')), color: holdingColor },
      { label: '持仓收益率', value: signed(rateText(numCount(holdingIncomeRate, 100, '*'))), color: holdingColor },
    ]
  }
  return cashFigures(fund)
}

export function cashFigures(fund: CustomerHoldingRow<'4' | '5'>): HoldingFigure[] {
  const { income, color } = accumulated(fund)
  return [marketValue(fund), { label: '累计收益(元)', value: income, color }]
}
