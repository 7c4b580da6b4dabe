/*
 * Checks which lines a reminder contains and where a redemption gives the reason for its refusal.
 * Both tests go through the exported functions with one shared detail, changed slightly from case
 * to case.
 */
import type { PrivateRemindDetail } from '@/core/requests/reminders'
import { handleRedeemRowData, remindLines } from './privateRemindTexts'

const holding = { clientName: '林婉清', productName: 'A1', productId: '', dividendRecordDateStr: '2030-05-10' }
/**
 * Only the fields under test are set, hence the cast; texts built from others come out as "--".
 */
const detail = {
  clearDate: '2030-06-01',
  comment: '资料不完整',
  holding: { ...holding, dividendType: '1', actualShare: 0, dividendsShare: 5, dividendAmount: 7 },
} as PrivateRemindDetail

/**
 * Joins label and value, so a case names a whole line. `change` reaches only the fields of the
 * holding.
 */
const say = (code: string, change: Partial<PrivateRemindDetail['holding']> = {}) =>
  remindLines(code, { ...detail, holding: { ...detail.holding, ...change } })?.map(({ label, value }) => label + value)

// The last entry is a line that must be absent. Its default "?" equals no line, so cases without
// one pass that check.
test.each<[string, string, Parameters<typeof say>[1], string, string?]>([
  ['cash', 'WD_DIVIDEND_NOTICE', {}, '到账现金：7.00元', '增加份额：5.00份'],
  ['reinvestment', 'WD_DIVIDEND_NOTICE', { dividendType: '2' }, '增加份额：5.00份', '到账现金：7.00元'],
  ['nothing left at maturity', 'WD_PRODUCT_MATURITY_NOTICE', {}, '预估到期本金：0.00元'],
  ['an unknown sum at maturity', 'WD_PRODUCT_MATURITY', { actualShare: null }, '预估到期本金：--'],
])('%s', (_case, code, change, said, unsaid = '?') => {
  expect(say(code, change)).toContain(said)
  expect(say(code, change)).not.toContain(unsaid)
})

test.each([
  ['REDEEM_APPLY_FAIL', ['申请信息', '审核信息:资料不完整']],
  ['CANCEL_APPLY', ['申请信息', '审核信息', '确认信息:资料不完整']],
  ['SOMETHING_NEW', []],
])('%s gives its reason once', (code, expected) => {
  // Marks the group that holds the comment, which shows both its place and that no other group
  // repeats it.
  const reasonIn = (row: { value: string }[]) =>
    row.some(({ value }) => value === detail.comment) ? ':资料不完整' : ''
  expect(handleRedeemRowData(code, detail).map(({ title, row }) => title + reasonIn(row))).toEqual(expected)
})
