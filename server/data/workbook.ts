/*
 * Builds an Excel file in memory with fund values, portfolios and a note. sheets gathers the rows
 * anew on each call, and drawWorkbook turns each entry into a sheet, with its key as the name.
 */
import { utils, write } from '@e965/xlsx'
import { day } from './days'
import { funds, growth, netValue, portfolios } from './products'

type Cells = (string | number | null)[][]

/**
 * 0.0523 becomes "5.23%", and a missing growth "--".
 */
const percent = (share: number | null) => (share === null ? '--' : `${(share * 100).toFixed(2)}%`)

/**
 * The sheets appear in the order of the keys. Sizes are shown in units of 100 million with one
 * decimal: 1,234,000,000 becomes 12.3.
 */
const sheets = (): Record<string, Cells> => ({
  基金净值: [
    ['代码', '名称', '最新净值', '近一月', '近一年'],
    ...funds
      .slice(0, 60)
      .map((fund) => [fund.code, fund.name, netValue(fund), percent(growth(fund, 30)), percent(growth(fund, 365))]),
  ],
  '投顾 组合': [
    ['名称', '风险等级', '规模（亿元）', '卖点'],
    ...portfolios.map(({ name, risk, size, sellingPoint }) => [
      name,
      `R${risk}`,
      Math.round(size / 1e7) / 10,
      sellingPoint,
    ]),
  ],
  说明: [['净值日期', day(1)], ['过往业绩不代表未来表现，投资需谨慎。']],
})

/** A workbook with some figures of the day. */
export function drawWorkbook(): Buffer {
  const workbook = utils.book_new()
  for (const [name, cells] of Object.entries(sheets())) {
    utils.book_append_sheet(workbook, utils.aoa_to_sheet(cells), name)
  }
  return write(workbook, { type: 'buffer' })
}
