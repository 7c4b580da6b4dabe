import type { ScreenProps } from '@/core/navigation'
import { loginTypeOf } from '@/core/requests/dashboard'
import { useQueryManagerRangeAdvisorTrend } from '@/core/requests/manageRange'
import { type ConsultTrendParams, MANAGE_RANGE_CONSULT_TREND } from '../range/rangeRoutes'
import { allMeasures, fewMeasures } from './measures'
import { TrendCard } from './TrendCard'
import { TrendPage } from './TrendPage'

/** One person's months: an institutional advisor's, or a wealth advisor's. */
function ManageRangeConsultTrendScreen({ route }: ScreenProps<ConsultTrendParams>) {
  const { type, permissionType, consultId, title } = route.params
  const isWealthAdvisor = type === 'wealth_advisor'
  const result = useQueryManagerRangeAdvisorTrend(
    isWealthAdvisor
      ? { loginType: loginTypeOf(permissionType), shopmngId: consultId }
      : { consultantUserId: consultId },
  )
  return (
    <TrendPage
      title={title}
      result={result}
      isEmpty={(records) => records.length === 0}
      renderContent={(records) => <TrendCard names={isWealthAdvisor ? fewMeasures : allMeasures} records={records} />}
    />
  )
}

export const STACK_CONFIG = { name: MANAGE_RANGE_CONSULT_TREND, component: ManageRangeConsultTrendScreen }
