/*
 * Turns a reminder's code and detail into the texts on the screen. Two tables keyed by code do the
 * choosing: one gives the lines of headed reminders, the other the state, groups and note of a
 * redemption. A code missing from the first yields null, on which the screen falls back to the
 * second; a code missing from both yields empty texts and no error. Small helpers put "--"
 * wherever a value is absent.
 */
import type { BusCodeType, PrivateRemindDetail } from '@/core/requests/reminders'
import { formatMoney } from '@/platform/formatters'

/** The texts of reminders about private funds, by kind. */

export type RemindLine = { label: string; value?: string }

const MISSING = '--'
const said = (value: string) => value || MISSING
/**
 * Zero counts as missing here, as null does: 7 gives "7.00元", 0 gives "--". Where zero is a real
 * answer, the caller has to handle it first.
 */
const money = (value: number | null) => (value ? `${formatMoney(value)}元` : MISSING)
const shares = (value: number | null) => (value ? `${formatMoney(value)}份` : MISSING)

/**
 * Takes anything with the two names, since some kinds carry them in `holding` and others in the
 * detail itself.
 */
const whose = ({ clientName, productName }: { clientName: string; productName: string }): RemindLine[] => [
  { label: '您的客户：', value: said(clientName) },
  { label: '名下产品：', value: said(productName) },
]
/**
 * A label without a value: the sentence stands alone as a line.
 */
const ARRANGED: RemindLine = { label: '根据管理人安排' }

/**
 * An `actualShare` of 0 reads "0.00元", while null, an unknown sum, reads "--". Passing 0 to
 * `money` would blur the two.
 */
function maturity({ holding, clearDate }: PrivateRemindDetail): RemindLine[] {
  const { actualShare } = holding
  return [
    ...whose(holding),
    { label: '预计到期：', value: `将在${said(clearDate)}到期` },
    // A product may have nothing left to pay.
    { label: '预估到期本金：', value: actualShare === 0 ? `${formatMoney(0)}元` : money(actualShare) },
  ]
}

/**
 * Only '1' means cash; any other type is worded as reinvestment. The closing line fits the type,
 * so a cash dividend never mentions added shares even if the detail has them. When the sum or
 * share is 0 or null, that line is left out and not shown as "--".
 */
function dividend({ holding }: PrivateRemindDetail): RemindLine[] {
  const { dividendType, dividendRecordDateStr, dividendAmount, dividendsShare } = holding
  const isCash = dividendType === '1'
  const lines = [
    ARRANGED,
    ...whose(holding),
    { label: '分红时间：', value: `已在${said(dividendRecordDateStr)}进行分红` },
    { label: '分红方式：', value: isCash ? '现金分红' : '红利再投' },
  ]
  if (isCash && dividendAmount) lines.push({ label: '到账现金：', value: money(dividendAmount) })
  if (!isCash && dividendsShare) lines.push({ label: '增加份额：', value: shares(dividendsShare) })
  return lines
}

/**
 * Without a date the whole phrase becomes "--", so no sentence with a gap is shown.
 */
const dated = (before: string, date: string, after: string) => (date ? before + date + after : MISSING)

/** The lines of the reminders that have a heading; the others are of redemptions. */
const lines: { [code in BusCodeType]?: (detail: PrivateRemindDetail) => RemindLine[] } = {
  WD_PRODUCT_MATURITY_NOTICE: maturity,
  WD_PRODUCT_MATURITY: maturity,
  WD_DIVIDEND_NOTICE: dividend,
  // From here on the names and figures are read from the detail itself, not from its `holding`.
  SM_REDEMPTION: (detail) => [
    ...whose(detail),
    { label: '预计回款：', value: said(detail.confirmDate) },
    { label: '回款金额：', value: money(detail.confirmAmount) },
  ],
  PERIOD_NOTICE: (detail) => [
    ...whose(detail),
    { label: '预计解禁：', value: dated('将在', detail.periodLockUpEndDate, '解禁') },
    { label: '解禁份额：', value: shares(detail.actualShare) },
  ],
  PERIOD_END: (detail) => [
    ...whose(detail),
    { label: '解禁时间：', value: dated('已在', detail.periodLockUpEndDate, '解禁') },
    { label: '解禁份额：', value: shares(detail.actualShare) },
  ],
  SM_ACCRUAL: (detail) => [
    ARRANGED,
    ...whose(detail),
    { label: '计提时间：', value: dated('已在', detail.dividendRecordDate, '完成业绩计提') },
    { label: '减少份额：', value: shares(detail.adjustShare) },
  ],
}
/**
 * The null is a signal and not an error: the screen then shows the reminder as a redemption.
 */
export const remindLines = (code: string, detail: PrivateRemindDetail): RemindLine[] | null =>
  lines[code as BusCodeType]?.(detail) ?? null

export type RedeemGroup = { title: string; row: { label: string; value: string }[] }
/**
 * A group is a function of the detail, so the table below can list groups before there are any
 * data.
 */
type GroupOf = (detail: PrivateRemindDetail) => RedeemGroup

const application: GroupOf = ({ productName, applyShare, applyDateStr }) => ({
  title: '申请信息',
  row: [
    { label: '产品名称', value: said(productName) },
    { label: '申请份额', value: shares(applyShare) },
    { label: '申请日期', value: said(applyDateStr) },
  ],
})
const review: GroupOf = ({ auditTimeStr, auditResult }) => ({
  title: '审核信息',
  row: [
    { label: '审核时间', value: said(auditTimeStr) },
    { label: '审核结果', value: said(auditResult) },
  ],
})
/**
 * Used by two different groups. Each refused or cancelled kind includes just one of them, so the
 * reason appears once.
 */
const reason = ({ comment }: PrivateRemindDetail) => ({ label: '驳回原因', value: said(comment) })
/**
 * Copies the rows of `review` into a new group and adds the reason, so a change to the review rows
 * shows here too.
 */
const reviewWithReason: GroupOf = (detail) => ({ title: '审核信息', row: [...review(detail).row, reason(detail)] })
const rejection: GroupOf = (detail) => ({ title: '确认信息', row: [reason(detail)] })
/**
 * The net value is tested as a number but shown as it came, which keeps its decimals: "1.0520"
 * stays so, while "", "0.0000" or a text that is no number becomes "--".
 */
const confirmation: GroupOf = ({ netValue, redemptionShare, redemptionAmount, netvalueDateStr }) => ({
  title: '确认信息',
  row: [
    { label: '确认净值', value: Number(netValue) ? netValue : MISSING },
    { label: '赎回确认份额', value: shares(redemptionShare) },
    { label: '赎回确认金额', value: money(redemptionAmount) },
    { label: '交易确认日期', value: said(netvalueDateStr) },
  ],
})

/**
 * The groups appear in the order given here.
 */
type Redemption = { status: string; groups: GroupOf[]; note?: string }

/**
 * A refusal at the review puts the reason there. A failed confirmation or a cancellation leaves
 * the review plain and gives the reason under 确认信息.
 */
const redemptions: { [code in BusCodeType]?: Redemption } = {
  REDEEM_APPLY: { status: '赎回申请中', groups: [application] },
  CANCEL_APPLY: { status: '赎回已撤单', groups: [application, review, rejection] },
  REDEEM_APPLY_SUCCESS: {
    status: '赎回申请通过',
    groups: [application, review],
    note: '仅代表代销方已完成赎回申请，具体是否赎回以管理人为准。',
  },
  REDEEM_APPLY_FAIL: { status: '赎回申请未通过', groups: [application, reviewWithReason] },
  CONFIRM_REDEMPTION: {
    status: '赎回已确认',
    groups: [application, review, confirmation],
    note: '赎回金额预计将在赎回确认后七个工作日内到',
  },
  CONFIRM_REDEMPTION_FAIL: { status: '赎回确认失败', groups: [application, review, rejection] },
}

/**
 * The fallback spares the functions below a check for unknown codes: they get an empty state, no
 * note and no groups.
 */
const redemptionOf = (code: string): Redemption => redemptions[code as BusCodeType] ?? { status: '', groups: [] }

/** The state of a redemption in words. */
export const handleRedeemStatusBuyCode = (code: string) => redemptionOf(code).status
export const redeemNote = (code: string) => redemptionOf(code).note
export const handleRedeemRowData = (code: string, detail: PrivateRemindDetail): RedeemGroup[] =>
  redemptionOf(code).groups.map((group) => group(detail))
