import type { Figure } from '@/platform/money'
import { NETWORK_BUSYNESS } from '../http/errors'
import { count, figure, list, record, requestData, requestRecord, text } from './requestData'

/** The steps to the right to offer private funds. */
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
  // A failed exam can be taken again.
  [PrivateWhiteListStateCode.UnPassTest, '可考试'],
])

export const getTestStatusDesc = (state: string | undefined) => stateTexts.get(state) ?? ''

export type WhiteListTestStatus = {
  state?: string
  /** The reason for a refusal. */
  auditDesc?: string | null
  /** In milliseconds. */
  approvedDate?: number | null
}

export const requestPrivateWhiteListTestStatus = (params = {}) =>
  requestData<WhiteListTestStatus>('/wd/WdSimuWhiteListTestController/getTestState', params)

const readOption = record({ questionItemId: text, optionItemCode: text, optionItemContent: text })
export type WhiteListOption = ReturnType<typeof readOption>

const readQuestion = record({
  id: text,
  questionItemContent: text,
  correctAnswer: text,
  questionOptionList: list(readOption),
})
export type WhiteListQuestion = ReturnType<typeof readQuestion> & {
  /** The code of the option that the advisor has chosen; the app adds it. */
  userChoiceAnswer?: string
}

/** An exam. */
const readPaper = record({
  testQuestionList: list<WhiteListQuestion>(readQuestion),
  /** The points for a right answer. */
  questionItemPoint: count,
  /** The points that pass. Nobody passes by a mark that isn't there. */
  smbmdPassScore: (sent: Figure) => figure(sent) ?? Number.POSITIVE_INFINITY,
})
export type WhiteListPaper = ReturnType<typeof readPaper>

export const requestPrivateWhiteListTestQuestions = async (params = {}) =>
  readPaper(await requestRecord('/wd/WdSimuWhiteListTestController/getRandomTestQuestionList', params))

/** Tells the result of an exam, passed or not. */
export const requestPrivateWhiteListTestPass = (testScore: number) =>
  requestData('/wd/WdSimuWhiteListTestController/doPassTest', { testScore: String(testScore) })

const readForm = record({ fileRelativePath: text })
/** The path of the form that is to be filled in on paper; a reply without it counts as a failure. */
export async function requestPrivateWhiteListTestDownloadCertificate() {
  const form = readForm(await requestRecord('/wd/WdSimuWhiteListTestController/downloadApplyFile'))
  if (!form.fileRelativePath) throw new Error(NETWORK_BUSYNESS)
  return form
}
