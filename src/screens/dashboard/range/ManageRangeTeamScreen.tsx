/*
 * Lists the teams in the manager's range and opens the detail screen of the one that is pressed.
 * The role from the route decides the sort rules, the login type in the query and the figures on
 * each card, and it is passed on to the detail screen.
 */
import type { ScreenProps } from '@/core/navigation'
import { loginTypeOf } from '@/core/requests/dashboard'
import { useQueryManagerRangeTeam } from '@/core/requests/manageRange'
import { joinNames } from '../figures'
import { teamSortRules } from './codes'
import { RangeList, useRangeSort } from './RangeList'
import { RangeTeamItem } from './RangeTeamItem'
import { MANAGE_RANGE_TEAM, pushToManageRangeTeamDetailScreen, type RangeParams } from './rangeRoutes'

function ManageRangeTeamScreen({ navigation, route }: ScreenProps<RangeParams>) {
  const { permissionType } = route.params
  // Leaders can choose among four figures, other roles between two. Both lists begin with 存量规模, so
  // the first query sorts by the same figure for either role.
  const sorting = useRangeSort(teamSortRules(permissionType))
  const result = useQueryManagerRangeTeam({ loginType: loginTypeOf(permissionType), ...sorting.sort })
  return (
    <RangeList
      title="团队"
      sorting={sorting}
      result={result}
      note="只展示达到100万存量以上的团队"
      renderRow={(team) => {
        // The bare team name travels beside the title, because the joined title also contains the
        // area and can't stand in for the name.
        const { shopmngTeamname } = team
        const title = joinNames(shopmngTeamname, team.shopmngAreaname)
        const params = { permissionType, shopmngTeamname, title }
        return (
          <RangeTeamItem
            title={title}
            rangeDetail={team}
            permissionType={permissionType}
            onPress={() => pushToManageRangeTeamDetailScreen(navigation, params)}
          />
        )
      }}
    />
  )
}

export const STACK_CONFIG = { name: MANAGE_RANGE_TEAM, component: ManageRangeTeamScreen }
