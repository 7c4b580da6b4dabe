import type { TrendRecord } from '@/core/requests/manageRange'
import { formatDecimalAMount, formatMoney, formatMoneyWithPlus } from '@/platform/formatters'
import { formatCount } from '../figures'

type Measure = {
  field: Exclude<keyof TrendRecord, 'id' | 'dataDate'>
  title: string
  /** On the button that chooses it. */
  label: string
  isAmount: boolean
  format: (value: number | null) => string
}

const formatChange = (value: number | null) => formatDecimalAMount(formatMoneyWithPlus(value))

/** What a trend can show, one measure at a time. */
export const measures = {
  newAmount: {
    field: 'allAmountMonth',
    title: '新增投资规模',
    label: '新增规模',
    isAmount: true,
    format: formatMoneyWithPlus,
  },
  stock: { field: 'allStockAmount', title: '存量规模', label: '存量规模', isAmount: true, format: formatMoney },
  newFriends: {
    field: 'fhuoInvestUserMonth',
    title: '新增投资客户',
    label: '新增客户',
    isAmount: false,
    format: formatChange,
  },
  friends: { field: 'allStockUser', title: '存量客户', label: '存量客户', isAmount: false, format: formatCount },
  stars: {
    field: 'starConsultantNum',
    title: '所辖星级财富顾问数量',
    label: '星级财顾',
    isAmount: false,
    format: formatCount,
  },
} satisfies Record<string, Measure>

export type MeasureName = keyof typeof measures

export const allMeasures: MeasureName[] = ['newAmount', 'stock', 'newFriends', 'friends']
/** Of single wealth advisors, and of teams as institutional advisors see them. */
export const fewMeasures: MeasureName[] = ['newAmount', 'stock', 'friends']
