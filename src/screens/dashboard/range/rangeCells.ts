/*
 * Builds the titled figure cells that the range cards display, already formatted as text. The
 * caller supplies the formatter for the stock amount, since screens show it differently; the other
 * figures have fixed formatters.
 */
import type { RangeFigures } from '@/core/requests/manageRange'
import type { FigureCell } from '../FigureCells'
import { formatCount, formatNewCount, formatStockScale } from '../figures'

/**
 * Amounts may be null and are passed on unchecked, so a formatter must cope with null and still
 * return a string.
 */
type FormatAmount = (amount: number | null) => string

/** The figures of a city or an institutional advisor. */
export const rangeCells = (range: RangeFigures, formatStock: FormatAmount): FigureCell[] => [
  { title: '存量规模', value: formatStock(range.allStockAmount) },
  { title: '存量客户', value: formatCount(range.allStockUser) },
  { title: '月新增投资规模', value: formatStockScale(range.allAmountMonth) },
  { title: '月新增投资客户数', value: formatNewCount(range.fhuoInvestUserMonth) },
  { title: '所辖团队数量', value: formatCount(range.teamNum) },
  { title: '所辖星级财富顾问数量', value: formatCount(range.starConsultantNum) },
]

/**
 * Names just the three fields that are read, so a row type without teamNum or starConsultantNum
 * can be passed too.
 */
type Book = Pick<RangeFigures, 'allStockAmount' | 'allStockUser' | 'allAmountMonth'>

/** The figures of a team or a wealth advisor. */
export const bookCells = (book: Book, formatStock: FormatAmount): FigureCell[] => [
  { title: '月新增投资规模', value: formatStockScale(book.allAmountMonth) },
  { title: '存量规模', value: formatStock(book.allStockAmount) },
  { title: '存量客户', value: formatCount(book.allStockUser) },
]
