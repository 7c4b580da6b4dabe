import { requestData } from './requestData'

/** How far an advisor has come on the way to the right to offer private funds. */
export const PrivateWhiteListStateCode = {
  Draft: '0',
  UnderReview: '1',
  Approved: '2',
  AuditFailed: '3',
  Examinable: '10',
  PassTest: '11',
  UnPassTest: '12',
} as const
export type PrivateWhiteListStateCode = (typeof PrivateWhiteListStateCode)[keyof typeof PrivateWhiteListStateCode]

const stateTexts = new Map<string | undefined, string>([
  [PrivateWhiteListStateCode.Draft, '草稿'],
  [PrivateWhiteListStateCode.UnderReview, '审核中'],
  [PrivateWhiteListStateCode.Approved, '审核通过'],
  [PrivateWhiteListStateCode.AuditFailed, '审核失败'],
  [PrivateWhiteListStateCode.Examinable, '可考试'],
  [PrivateWhiteListStateCode.PassTest, '考试通过'],
  // Who failed may try again.
  [PrivateWhiteListStateCode.UnPassTest, '可考试'],
])

export const getTestStatusDesc = (state: string | undefined) => stateTexts.get(state) ?? ''

export type WhiteListTestStatus = {
  state?: string
  /** Why the application was refused. */
  auditDesc?: string | null
  /** In milliseconds. */
  approvedDate?: number | null
}

export const requestPrivateWhiteListTestStatus = (params = {}) =>
  requestData<WhiteListTestStatus>('/wd/WdSimuWhiteListTestController/getTestState', params)
