import type { SupervisionRow } from '@/core/requests/supervision'
import { formatMoney } from '@/platform/formatters'

export type SupervisionType = 'top10' | 'detail'

/** `part` is the column's share of a row. */
export type SupervisionColumn = {
  title: string
  part: number
  isCentred?: boolean
  /** Where the title would not fit its share. */
  minWidth?: number
  isFigure?: boolean
  text: (row: SupervisionRow) => string
}

const text = (name: keyof SupervisionRow) => (row: SupervisionRow) => String(row[name] ?? '')
const team = { title: '团队', part: 0.62, text: text('shopmngTeamname') }
const amount = {
  title: '月交易规模(万)',
  part: 0.38,
  minWidth: 88,
  isFigure: true,
  text: ({ allInvestAmountMonth }: SupervisionRow) => formatMoney(allInvestAmountMonth),
}

export const supervisionColumns: Record<SupervisionType, SupervisionColumn[]> = {
  top10: [
    { title: '理财师', part: 0.3, text: text('shopmngName') },
    { title: '地市', part: 0.3, isCentred: true, text: text('shopmngAreaname') },
    team,
    amount,
  ],
  detail: [
    { title: '地市', part: 0.3, text: text('shopmngAreaname') },
    team,
    { title: '理财师数', part: 0.3, minWidth: 48, text: text('managerNum') },
    amount,
  ],
}
