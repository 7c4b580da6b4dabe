import type { ScreenProps } from '@/core/navigation'
import { loginTypeOf } from '@/core/requests/dashboard'
import { useQueryManagerRangeAreaTrend } from '@/core/requests/manageRange'
import { Card, CardHead } from '../Card'
import { type AreaDetailParams, MANAGE_RANGE_AREA_DETAIL } from '../range/rangeRoutes'
import { allMeasures } from './measures'
import { TrendCard } from './TrendCard'
import { TrendChart } from './TrendChart'
import { TrendPage } from './TrendPage'

function ManageRangeAreaDetailScreen({ route }: ScreenProps<AreaDetailParams>) {
  const { permissionType, shopmngAreaname, title } = route.params
  const result = useQueryManagerRangeAreaTrend({ loginType: loginTypeOf(permissionType), shopmngAreaname })
  return (
    <TrendPage
      title={title}
      result={result}
      renderContent={({ areaTrendList, starConsultantTrendList }) => (
        <>
          <TrendCard names={allMeasures} records={areaTrendList} />
          <Card>
            <CardHead title="星级财富顾问走势图" />
            <TrendChart measure="stars" records={starConsultantTrendList} />
          </Card>
        </>
      )}
    />
  )
}

export const STACK_CONFIG = { name: MANAGE_RANGE_AREA_DETAIL, component: ManageRangeAreaDetailScreen }
