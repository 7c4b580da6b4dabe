import { UserPermission } from '@/components/UserPermission'
import type { Navigation } from '@/core/navigation'
import type { IntelligentAssessment } from '@/core/requests/assessment'
import type { OnlinestoreGeneral } from '@/core/requests/performance'
import { PerCodes } from '@/core/session/permissions'
import type { FapAssessWarn } from '@/core/store/slices/fapExamineDetailById'
import { trackPerformPayMore, trackPerformYjMore } from '@/platform/trackers'
import { AssessmentView } from '../cards/AssessmentView'
import { CommissionView } from '../cards/CommissionView'
import { FapAchieveViewNew } from '../cards/FapAchieveViewNew'
import { FapAssessmentView } from '../cards/FapAssessmentView'
import { FapCommissionView } from '../cards/FapCommissionView'
import { PlannerCommissionView } from '../cards/PlannerCommissionView'
import { WorkRoomFree } from '../cards/WorkRoomFree'
import { YearAchieveView } from '../cards/YearAchieveView'
import { pushToIncomeScreen } from '../income/incomeRoute'
import { pushToFapIncomeListScreen } from '../levelIncome/levelIncomeRoute'
import { pushToMyPaumScreen } from '../myPaum/myPaumRoute'
import { pushToMyPerformanceScreen } from '../myPerformance/myPerformanceRoute'
import { pushToLcsIncomeListScreen } from '../plannerIncome/plannerIncomeRoute'
import { pushToWrokRoomIncomeListScreen } from '../workRoom/workRoomIncomeRoute'

type PerformanceCardsProps = {
  performance: (OnlinestoreGeneral & { assessment: IntelligentAssessment | null }) | null
  fapAssessWarn: FapAssessWarn | null
  /** The number of refreshes so far. Cards that load their own data load it again when it changes. */
  refreshes: number
  navigation: Navigation
}

/** The cards depend on the advisor's rights, and those on the way the company employs them. */
export function PerformanceCards({ performance, fapAssessWarn, refreshes, navigation }: PerformanceCardsProps) {
  const seeIncome = () => {
    pushToIncomeScreen(navigation)
    trackPerformPayMore()
  }
  const seeMonths = () => {
    pushToMyPerformanceScreen(navigation)
    trackPerformYjMore()
  }
  return (
    <>
      <UserPermission perCode={PerCodes.FWFKHYJ}>
        <PlannerCommissionView refreshes={refreshes} onDetailPress={() => pushToLcsIncomeListScreen(navigation)} />
      </UserPermission>
      <UserPermission perCode={PerCodes.ZNKH}>
        <AssessmentView assessment={performance?.assessment ?? null} />
      </UserPermission>
      <UserPermission perCode={PerCodes.ZZKHFWF}>
        <CommissionView commission={performance?.commission ?? null} onSeeDetailPress={seeIncome} />
      </UserPermission>
      <UserPermission perCode={PerCodes.BNYJDCST}>
        <YearAchieveView yearAchievement={performance?.yearAchieve ?? null} onSeeMonthPerfomancePress={seeMonths} />
      </UserPermission>
      <UserPermission perCode={PerCodes.ZNKHCF}>
        <FapAssessmentView fapAssessWarn={fapAssessWarn} />
      </UserPermission>
      <UserPermission perCode={PerCodes.FWFCF}>
        <FapCommissionView refreshes={refreshes} onSeeDetailPress={() => pushToFapIncomeListScreen(navigation)} />
      </UserPermission>
      <UserPermission perCode={PerCodes.PAUMCF}>
        <FapAchieveViewNew
          fapAssessWarn={fapAssessWarn}
          refreshes={refreshes}
          onSeeMonthPerfomancePress={(defultList) => pushToMyPaumScreen(navigation, { defultList })}
        />
      </UserPermission>
      <UserPermission perCode={PerCodes.FWFDLGZS}>
        <WorkRoomFree refreshes={refreshes} onSeeDetailPress={() => pushToWrokRoomIncomeListScreen(navigation)} />
      </UserPermission>
    </>
  )
}
