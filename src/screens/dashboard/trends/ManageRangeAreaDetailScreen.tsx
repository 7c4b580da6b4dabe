/*
 * Shows the trends of one area: a card with switchable measures and, below it, a card for star
 * advisors by quarter. One query delivers both lists, and TrendPage calls renderContent with its
 * data. The lists are independent, so either may be empty while the other has bars; AreaTrendTemp
 * then puts its empty view in that card alone.
 */
import type { ScreenProps } from '@/core/navigation'
import { loginTypeOf } from '@/core/requests/dashboard'
import { type TrendRecord, useQueryManagerRangeAreaTrend } from '@/core/requests/manageRange'
import { Card, CardHead } from '../Card'
import { type AreaDetailParams, MANAGE_RANGE_AREA_DETAIL } from '../range/rangeRoutes'
import { AreaTrendTemp } from './AreaTrendTemp'
import { AreaTrendView } from './AreaTrendView'
import { allMeasures, BarChartType } from './measures'
import { TrendPage } from './TrendPage'

function ManageRangeAreaDetailScreen({ route }: ScreenProps<AreaDetailParams>) {
  const { permissionType, shopmngAreaname, title } = route.params
  // The permission type from the route is turned into the login type that the request takes, while
  // the area name goes through unchanged.
  const result = useQueryManagerRangeAreaTrend({ loginType: loginTypeOf(permissionType), shopmngAreaname })
  return (
    <TrendPage
      title={title}
      result={result}
      renderContent={({ areaTrendList, starConsultantTrendList }) => (
        <>
          <AreaTrendView chartTypes={allMeasures} trendList={areaTrendList} />
          <StarAdvisorTrendView dataList={starConsultantTrendList} />
        </>
      )}
    />
  )
}

/** The number of star advisors in the city, by quarter. */
const StarAdvisorTrendView = ({ dataList }: { dataList: TrendRecord[] }) => (
  <Card>
    <CardHead title="星级财富顾问走势图" />
    <AreaTrendTemp chartType={BarChartType.StarAdvisorNum} dataList={dataList} />
  </Card>
)

export const STACK_CONFIG = { name: MANAGE_RANGE_AREA_DETAIL, component: ManageRangeAreaDetailScreen }
