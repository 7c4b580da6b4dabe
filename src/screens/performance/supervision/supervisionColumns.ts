/*
 * Defines the columns of the two supervision tables as data, with a title, a size and a function
 * that turns a row into text; team and amount are shared by both.
 */
import type { SupervisionRow } from '@/core/requests/supervision'
import { formatMoney } from '@/platform/formatters'

export type SupervisionType = 'top10' | 'detail'

export type SupervisionColumn = {
  title: string
  /** A share of the row, or a fixed width for titles that wouldn't fit a share. */
  size: { flex: number } | { width: number }
  isCentred?: boolean
  /**
   * Lets the text shrink to fit its column.
   */
  isFigure?: boolean
  text: (row: SupervisionRow) => string
}

/**
 * Makes a getter for one field. Only null and undefined become blank, so a count of 0 still shows
 * as 0.
 */
const text = (name: keyof SupervisionRow) => (row: SupervisionRow) => String(row[name] ?? '')
const team = { title: '团队', size: { flex: 0.62 }, text: text('shopmngTeamname') }
const amount = {
  title: '月交易规模(万)',
  size: { width: 88 },
  isFigure: true,
  text: ({ allInvestAmountMonth }: SupervisionRow) => formatMoney(allInvestAmountMonth),
}

export const supervisionColumns: Record<SupervisionType, SupervisionColumn[]> = {
  top10: [
    { title: '理财师', size: { flex: 0.3 }, text: text('shopmngName') },
    { title: '地市', size: { flex: 0.3 }, isCentred: true, text: text('shopmngAreaname') },
    team,
    amount,
  ],
  detail: [
    { title: '地市', size: { flex: 0.3 }, text: text('shopmngAreaname') },
    team,
    { title: '理财师数', size: { width: 48 }, text: text('managerNum') },
    amount,
  ],
}
