import { type Area, ok, refuse } from '../area'
import type { Advisor } from '../data/advisors'
import { daysAgo } from '../data/days'
import { state } from '../data/state'
import { drawPaper } from '../data/whiteListQuestions'

type Progress = { state: string; auditDesc?: string; approvedDate?: number }

const PASS_SCORE = 80
const [examinable, passed, failed, underReview] = ['10', '11', '12', '1']

/**
 * Most advisors still have to take the exam. Two of the sample advisors have finished it, and one of them was refused.
 */
const progress = state(
  () =>
    new Map<string, Progress>([
      ['16800000002', { state: '2', approvedDate: daysAgo(12).valueOf() }],
      ['16800000003', { state: '3', auditDesc: '失败原因：申请书缺少本人签名' }],
    ]),
)
const progressOf = ({ phone }: Advisor) => progress.value.get(phone) ?? { state: examinable }
const papersDrawn = state(() => ({ count: 0 }))

/** The steps to the right to offer private funds: an exam, and then an application on paper that the company checks. */
export const area: Area = {
  rest: {
    '/wd/WdSimuWhiteListTestController/getTestState': ({ advisor }) => ok(progressOf(advisor)),
    '/wd/WdSimuWhiteListTestController/getRandomTestQuestionList': () => {
      papersDrawn.value.count += 1
      return ok(drawPaper(String(papersDrawn.value.count)))
    },
    '/wd/WdSimuWhiteListTestController/doPassTest': ({ advisor, params: { testScore } }) => {
      if (!testScore) return refuse('考试成绩有误')
      progress.value.set(advisor.phone, { state: Number(testScore) < PASS_SCORE ? failed : passed })
      return ok()
    },
    '/wd/WdSimuWhiteListTestController/downloadApplyFile': () =>
      ok({ fileRelativePath: `documents/${encodeURIComponent('私募推介白名单申请书及合规从业承诺书')}.pdf` }),
  },
  paths: {
    '/fundmobile/mobile/wdSimuWhiteListTestUploadApply': ({ advisor, files: [picture] }) => {
      if (!picture?.content.length) return refuse('请选择图片')
      progress.value.set(advisor.phone, { state: underReview })
      return ok()
    },
  },
}
