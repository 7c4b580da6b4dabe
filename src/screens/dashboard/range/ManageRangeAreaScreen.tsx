/*
 * Lists the areas a manager is responsible for, one card per area with its figures. The sorting
 * state feeds both the query and RangeList, so a change of order there leads to a new request.
 * Pressing a card opens the detail screen of that area.
 */
import type { Navigation, ScreenProps } from '@/core/navigation'
import { loginTypeOf } from '@/core/requests/dashboard'
import { type RangeArea, useQueryManagerRangeArea } from '@/core/requests/manageRange'
import { formatMoney } from '@/platform/formatters'
import { FigureGrid } from '../FigureCells'
import { joinNames } from '../figures'
import { AREA_SORT_RULES } from './codes'
import { RangeCard } from './RangeCard'
import { RangeList, useRangeSort } from './RangeList'
import { rangeCells } from './rangeCells'
import { MANAGE_RANGE_AREA, pushToManageRangeAreaDetailScreen, type RangeParams } from './rangeRoutes'

/** The cities that a manager answers for. */
function ManageRangeAreaScreen({ navigation, route }: ScreenProps<RangeParams>) {
  const { permissionType } = route.params
  const sorting = useRangeSort(AREA_SORT_RULES)
  // The permission type only matters here through the loginType derived from it; the chosen sort
  // is spread into the same parameters.
  const result = useQueryManagerRangeArea({ loginType: loginTypeOf(permissionType), ...sorting.sort })
  return (
    <RangeList
      title="地市"
      sorting={sorting}
      result={result}
      renderRow={(area) => <RangeAreaItem rangeDetail={area} permissionType={permissionType} navigation={navigation} />}
    />
  )
}

type RangeAreaItemProps = RangeParams & { rangeDetail: RangeArea; navigation: Navigation }

function RangeAreaItem({ rangeDetail, permissionType, navigation }: RangeAreaItemProps) {
  const { shopmngAreaname, consultantList } = rangeDetail
  const title = joinNames(shopmngAreaname, consultantList)
  // The detail screen gets the area's name as well as the finished title. The title joins the area
  // and its consultants with " · " and skips empty names, so it can't stand in for the area's
  // name.
  const open = () => pushToManageRangeAreaDetailScreen(navigation, { permissionType, shopmngAreaname, title })
  return (
    <RangeCard title={title} onPress={open}>
      <FigureGrid isTall cells={rangeCells(rangeDetail, formatMoney)} />
    </RangeCard>
  )
}

export const STACK_CONFIG = { name: MANAGE_RANGE_AREA, component: ManageRangeAreaScreen }
