/*
 * Lists wealth advisors and opens the trend of the one that is pressed. The role from the route
 * goes three ways: into the query as a login type, into the choice of the note above the list, and
 * through each row into the params of the trend screen. Sorting works as in the other range lists,
 * with state shared by query and filter bar.
 */
import type { Navigation, ScreenProps } from '@/core/navigation'
import { LoginPermissionType, loginTypeOf } from '@/core/requests/dashboard'
import { type RangeTeam, useQueryManagerRangeWealth } from '@/core/requests/manageRange'
import { FigureRows } from '../FigureCells'
import { formatCount, joinNames } from '../figures'
import { DashItemType, WEALTH_SORT_RULES } from './codes'
import { RangeCard } from './RangeCard'
import { RangeList, useRangeSort } from './RangeList'
import { bookCells } from './rangeCells'
import { MANAGE_RANGE_WEALTH, pushToManageRangeConsultTrendScreen, type RangeParams } from './rangeRoutes'

function ManageRangeWealthScreen({ navigation, route }: ScreenProps<RangeParams>) {
  const { permissionType } = route.params
  const sorting = useRangeSort(WEALTH_SORT_RULES)
  // The spread adds sortRule and sortOrder beside loginType, so a change of role or of either
  // filter changes the query's parameters.
  const result = useQueryManagerRangeWealth({ loginType: loginTypeOf(permissionType), ...sorting.sort })
  // This affects just the wording of the note. The rows aren't filtered here; they are drawn as
  // the query returns them.
  const isLeader = permissionType === LoginPermissionType.FZR
  return (
    <RangeList
      title="财富顾问"
      sorting={sorting}
      result={result}
      note={isLeader ? '只展示二星及以上的财顾' : '只展示达到20万存量以上的财顾'}
      renderRow={(advisor) => (
        <RangeWealthItem rangeDetail={advisor} permissionType={permissionType} navigation={navigation} />
      )}
    />
  )
}

type RangeWealthItemProps = RangeParams & { rangeDetail: RangeTeam; navigation: Navigation }

function RangeWealthItem({ rangeDetail, permissionType, navigation }: RangeWealthItemProps) {
  // The trend screen expects the shop-manager id for a WEALTH_ADVISOR, so shopmngId is renamed to
  // consultId here. Sending a user id with this type would break the rule stated at
  // ConsultTrendParams.
  const { shopmngId: consultId, shopmngName, shopmngTeamname, shopmngAreaname } = rangeDetail
  const title = joinNames(shopmngName, shopmngTeamname, shopmngAreaname)
  const open = () =>
    pushToManageRangeConsultTrendScreen(navigation, {
      type: DashItemType.WEALTH_ADVISOR,
      permissionType,
      consultId,
      title,
    })
  return (
    <RangeCard title={title} onPress={open}>
      <FigureRows cells={bookCells(rangeDetail, formatCount)} />
    </RangeCard>
  )
}

export const STACK_CONFIG = { name: MANAGE_RANGE_WEALTH, component: ManageRangeWealthScreen }
