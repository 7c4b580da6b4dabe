/*
 * Describes each measure of a trend as data, so that the chart and the buttons need no cases of
 * their own. A chart type is the key to a record field, its texts and its formatter, and the two
 * lists at the end set which buttons appear and in what order.
 */
import type { TrendRecord } from '@/core/requests/manageRange'
import { formatDecimalAMount, formatMoney, formatMoneyWithPlus } from '@/platform/formatters'
import { formatCount } from '../figures'

type Measure = {
  /**
   * The id and the date are excluded, so what remains can be plotted and passed to format.
   */
  field: Exclude<keyof TrendRecord, 'id' | 'dataDate'>
  title: string
  /** The text of the button that chooses it. */
  label: string
  /**
   * Amounts get a scale unit of 1000 and a figure 150 wide in AreaTrendTemp; counts get a unit
   * derived from their values and a width of 80.
   */
  isAmount: boolean
  format: (value: number | null) => string
}

const formatChange = (value: number | null) => formatDecimalAMount(formatMoneyWithPlus(value))

/** The measures that a trend can show. */
export const BarChartType = {
  NewAmount: '1',
  StockAmount: '2',
  NewCustomerNum: '3',
  StockCustomerNum: '4',
  StarAdvisorNum: '5',
} as const
export type BarChartType = (typeof BarChartType)[keyof typeof BarChartType]

/**
 * The Record type demands an entry for each chart type, so a new one does not compile until it is
 * described here.
 */
export const measures: Record<BarChartType, Measure> = {
  [BarChartType.NewAmount]: {
    field: 'allAmountMonth',
    title: '新增投资规模',
    label: '新增规模',
    isAmount: true,
    format: formatMoneyWithPlus,
  },
  [BarChartType.StockAmount]: {
    field: 'allStockAmount',
    title: '存量规模',
    label: '存量规模',
    isAmount: true,
    format: formatMoney,
  },
  [BarChartType.NewCustomerNum]: {
    field: 'fhuoInvestUserMonth',
    title: '新增投资客户',
    label: '新增客户',
    isAmount: false,
    format: formatChange,
  },
  [BarChartType.StockCustomerNum]: {
    field: 'allStockUser',
    title: '存量客户',
    label: '存量客户',
    isAmount: false,
    format: formatCount,
  },
  [BarChartType.StarAdvisorNum]: {
    field: 'starConsultantNum',
    title: '所辖星级财富顾问数量',
    label: '星级财顾',
    isAmount: false,
    format: formatCount,
  },
}

/**
 * The first entry is the one shown at first, as AreaTrendView starts at index 0. StarAdvisorNum is
 * left out because it has a card of its own.
 */
export const allMeasures: BarChartType[] = [
  BarChartType.NewAmount,
  BarChartType.StockAmount,
  BarChartType.NewCustomerNum,
  BarChartType.StockCustomerNum,
]
/** The measures of wealth advisors, and of teams when an institutional advisor looks at them. */
export const fewMeasures: BarChartType[] = [
  BarChartType.NewAmount,
  BarChartType.StockAmount,
  BarChartType.StockCustomerNum,
]
