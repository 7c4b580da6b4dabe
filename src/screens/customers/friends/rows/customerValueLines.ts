import { formatMoney, switchNumberTextColor } from '@/platform/formatters'
import { type Figure, readFigure } from '@/platform/money'
import { colors } from '@/res/colors'
import { TagType } from '../customerCategories'
import type { CustomerListItem } from './customerListItem'

export type CustomerValue = { label: string; value: string; color?: string }
export type CustomerValueLine = [left: CustomerValue, right?: CustomerValue]

const amount = (label: string, yuan: Figure): CustomerValue => ({ label, value: formatMoney(yuan) })
const income = (label: string, yuan: Figure): CustomerValue => ({
  ...amount(label, yuan),
  color: handleColorByValue(yuan),
})

export function handleColorByValue(value: Figure): string {
  return readFigure(value) ? switchNumberTextColor(value) : colors.title
}

type LinesOf = (friend: CustomerListItem) => CustomerValueLine[]

const privateLines: LinesOf = (friend) => [
  [amount('存续金额：', friend.stockAmount), { label: '持有产品数：', value: String(friend.stockProductNum ?? '--') }],
  [amount('累计投入：', friend.allInvestAmount)],
]

const publicLines: LinesOf = (friend) => [
  [amount('公募存量：', friend.fundStock), income('累计收益：', friend.totalInCome)],
  [amount('公募组合：', friend.publiclyGroupStockAmount), income('组合累计收益：', friend.totalHoldIncome)],
  [amount('单只非货基：', friend.dzfhjCunliangAmount), income('单基累计收益：', friend.dzfhjTotalInCome)],
]

/** Each tag shows the figures by which its friends were chosen. */
const linesByTag: Partial<Record<TagType, LinesOf>> = {
  [TagType.HaveRealName]: publicLines,
  [TagType.NeedUploadIdCard]: publicLines,
  [TagType.NeedAdjust]: publicLines,
  [TagType.NotRealName]: (friend) => [[{ label: '注册时间：', value: friend.registerTime }]],
  [TagType.CurrencyFund]: (friend) => [
    [amount('Trivane：', friend.trvcun), amount('e钱包：', friend.jvjcun)],
    [amount('Cofferly：', friend.tillcun), amount('其它货基：', friend.hjcun)],
  ],
  [TagType.CVSeries]: (friend) => [[amount('存量：', friend.cvxlCunliang)]],
  [TagType.OZSeries]: (friend) => [[amount('存量：', friend.ozxlCunliang)]],
  [TagType.DKSeries]: (friend) => [[amount('存量：', friend.dkxlCunliang)]],
  [TagType.HQWSeries]: (friend) => [[amount('存量：', friend.hqwxlCunliang)]],
  [TagType.BuyThisMonth]: (friend) => [
    [amount('公募组合：', friend.pGroupMonthBuyAmount), amount('货基：', friend.hjInvestAmount)],
    [amount('非货基：', friend.fhjInvestAmount)],
  ],
  [TagType.RedeemThisMonth]: (friend) => [
    [amount('公募组合：', friend.pGroupMonthRedeemAmount), amount('货基：', friend.hjRedeemAmount)],
    [amount('非货基：', friend.fhjRedeemAmount)],
  ],
  [TagType.AipCustomer]: (friend) => [
    [amount('累计金额：', friend.aipAmount), { label: '定投数量：', value: String(friend.aipCount ?? '') }],
  ],
}

export function customerValueLines(
  friend: CustomerListItem,
  type: TagType,
  isSelectPrivateGroup: boolean,
): CustomerValueLine[] {
  const linesOf = isSelectPrivateGroup ? privateLines : linesByTag[type]
  return linesOf?.(friend) ?? []
}

/** The width of a column's longest label in characters, so that the figures are aligned. */
export function longestLabel(column: readonly (CustomerValue | undefined)[]): number {
  return Math.max(...column.map((pair) => lettersOf(pair?.label ?? '')))
}

/** Latin letters take about half the room of Chinese ones. */
const lettersOf = (label: string) => label.length - (label.match(/[\da-z]/gi)?.length ?? 0) / 2
