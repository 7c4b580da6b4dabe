import type { FapServiceChargeMonth } from '@/core/requests/income'
import type { StudioMonthFee } from '@/core/requests/studio'
import { formatMoney } from '@/platform/formatters'
import { type Figure, readFigure } from '@/platform/money'
import { MISSING } from './figures'

export type YearSection<Month> = { year: string; data: Month[] }

/** Groups months by year. A year that goes on in the next page stays one group. */
export function yearSections<Month>(months: Month[], yearOf: (month: Month) => string): YearSection<Month>[] {
  const sections: YearSection<Month>[] = []
  for (const month of months) {
    const year = yearOf(month)
    const section = sections.find((each) => each.year === year)
    if (section) section.data.push(month)
    else sections.push({ year, data: [month] })
  }
  return sections
}

/** The texts with which a list shows a month: its year, its name and its total. */
export type ListedMonth = { year: string; name: string; total: string }

/** The "05" of "2030-05"; an empty text if there is none. */
const monthOf = (date: string) => (date.indexOf('-') > 0 ? date.split('-')[1]! : null)

export function listPayMonth({ dataDate, total }: FapServiceChargeMonth): ListedMonth {
  const date = String(dataDate ?? '')
  const month = monthOf(date)
  const amount = readFigure(total)
  return {
    year: month === null ? date : date.split('-')[0]!,
    name: month === null ? date : `${month}月`,
    total: `${amount === null ? MISSING : formatMoney(amount)}元`,
  }
}

export function listStudioMonth({ commissionYear, commissionMonth, monthIncome }: StudioMonthFee): ListedMonth {
  const date = String(commissionMonth ?? '')
  const month = Number.parseInt(monthOf(date) ?? date, 10)
  return {
    year: String(commissionYear ?? ''),
    name: `${Number.isNaN(month) ? MISSING : month}月`,
    total: `${knownAmount(monthIncome)}元`,
  }
}

const knownAmount = (yuan: Figure) => (yuan ? formatMoney(yuan) : MISSING)
