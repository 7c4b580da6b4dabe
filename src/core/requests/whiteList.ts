import { readFigure } from '@/platform/money'
import { NETWORK_BUSYNESS } from '../http/errors'
import { type Reply, readTexts, requestData, requestRecord, type Texts } from './requestData'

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

const optionTexts = ['questionItemId', 'optionItemCode', 'optionItemContent'] as const
export type WhiteListOption = Texts<(typeof optionTexts)[number]>

const questionTexts = ['id', 'questionItemContent', 'correctAnswer'] as const
export type WhiteListQuestion = Texts<(typeof questionTexts)[number]> & {
  questionOptionList: WhiteListOption[]
  /** The code of the option that the advisor has chosen; the app adds it. */
  userChoiceAnswer?: string
}

/** An exam: every right answer earns `questionItemPoint`, and `smbmdPassScore` passes. */
export type WhiteListPaper = {
  testQuestionList: WhiteListQuestion[]
  questionItemPoint: number
  smbmdPassScore: number
}
type PaperReply = Reply<'questionItemPoint' | 'smbmdPassScore'> & {
  testQuestionList?:
    | (Reply<(typeof questionTexts)[number]> & { questionOptionList?: Reply<keyof WhiteListOption>[] | null })[]
    | null
}

export async function requestPrivateWhiteListTestQuestions(params = {}): Promise<WhiteListPaper> {
  const path = '/wd/WdSimuWhiteListTestController/getRandomTestQuestionList'
  const { testQuestionList, questionItemPoint, smbmdPassScore } = await requestRecord<PaperReply>(path, params)
  return {
    testQuestionList: (testQuestionList ?? []).map((question) => ({
      ...readTexts(question, questionTexts),
      questionOptionList: (question.questionOptionList ?? []).map((option) => readTexts(option, optionTexts)),
    })),
    questionItemPoint: readFigure(questionItemPoint) ?? 0,
    // Nobody passes by a mark that isn't there.
    smbmdPassScore: readFigure(smbmdPassScore) ?? Number.POSITIVE_INFINITY,
  }
}

/** Tells the result of an exam, passed or not. */
export const requestPrivateWhiteListTestPass = (testScore: number) =>
  requestData('/wd/WdSimuWhiteListTestController/doPassTest', { testScore: String(testScore) })

/** Where the form lies that is to be filled in on paper; a reply that doesn't say counts as a failure. */
export async function requestPrivateWhiteListTestDownloadCertificate() {
  const path = '/wd/WdSimuWhiteListTestController/downloadApplyFile'
  const { fileRelativePath } = readTexts(await requestRecord<Reply<'fileRelativePath'>>(path), ['fileRelativePath'])
  if (!fileRelativePath) throw new Error(NETWORK_BUSYNESS)
  return { fileRelativePath }
}
