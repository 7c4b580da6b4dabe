import { type Area, ok } from '../area'
import { showDepartment, showDepartmentState } from '../data/departments'
import { showAssessment, showFirstAssessment, showFriendsIn, tradedByMonth } from '../data/fapAssessment'

/** The assessments of advisors and their departments. */
export const area: Area = {
  rest: {
    '/wd/achievements/intelligentAssessment': ({ advisor }) => ok(showFirstAssessment(advisor)),
    '/wd/achievements/fapAssessWarn': ({ advisor }) => ok(advisor.isAssessed ? showAssessment(advisor) : null),
    '/wd/achievements/fapMyScore': ({ advisor }) =>
      ok(tradedByMonth(advisor).map(({ month, amount }) => ({ DATA_DATE: month, STANDARD_AMOUNT: amount }))),
    '/wd/achievements/fapAccountList': ({ advisor, params }) => ok(showFriendsIn(advisor, params.month)),
    '/wd/FAOTAssessmentWarning/queryFAOTAuthority': ({ advisor }) =>
      ok(advisor.isAssessed ? showDepartmentState(advisor) : { FAOTWarningFlag: false }),
    '/wd/FAOTAssessmentWarning/queryAssessmentWarningInfo': ({ advisor }) => ok(showDepartment(advisor)),
  },
}
