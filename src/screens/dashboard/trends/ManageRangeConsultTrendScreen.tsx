/*
 * Loads the records of one advisor and shows them in a single trend card. The item type from the
 * route decides two things together: how the request names the advisor and which measures get a
 * button.
 */
import type { ScreenProps } from '@/core/navigation'
import { loginTypeOf } from '@/core/requests/dashboard'
import { useQueryManagerRangeAdvisorTrend } from '@/core/requests/manageRange'
import { DashItemType } from '../range/codes'
import { type ConsultTrendParams, MANAGE_RANGE_CONSULT_TREND } from '../range/rangeRoutes'
import { AreaTrendView } from './AreaTrendView'
import { allMeasures, fewMeasures } from './measures'
import { TrendPage } from './TrendPage'

/** The trend of one institutional or wealth advisor. */
function ManageRangeConsultTrendScreen({ route }: ScreenProps<ConsultTrendParams>) {
  const { type, permissionType, consultId, title } = route.params
  const isWealthAdvisor = type === DashItemType.WEALTH_ADVISOR
  // The same consultId travels as shopmngId with a login type for a wealth advisor, but as
  // consultantUserId alone for others. The hook is called once either way; only its argument
  // varies.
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
      renderContent={(records) => (
        <AreaTrendView chartTypes={isWealthAdvisor ? fewMeasures : allMeasures} trendList={records} />
      )}
    />
  )
}

export const STACK_CONFIG = { name: MANAGE_RANGE_CONSULT_TREND, component: ManageRangeConsultTrendScreen }
