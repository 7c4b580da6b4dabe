import type { ScreenProps } from '@/core/navigation'
import { LoginPermissionType, loginTypeOf } from '@/core/requests/dashboard'
import { useQueryManagerRangeWealth } from '@/core/requests/manageRange'
import { FigureRows } from '../FigureCells'
import { formatCount, joinNames } from '../figures'
import { RangeCard } from './RangeCard'
import { RangeList, useRangeSort } from './RangeList'
import { bookCells } from './rangeCells'
import { MANAGE_RANGE_WEALTH, pushToManageRangeConsultTrendScreen, type RangeParams } from './rangeRoutes'
import { WEALTH_SORT_RULES } from './sortRules'

function ManageRangeWealthScreen({ navigation, route }: ScreenProps<RangeParams>) {
  const { permissionType } = route.params
  const sorting = useRangeSort(WEALTH_SORT_RULES)
  const result = useQueryManagerRangeWealth({ loginType: loginTypeOf(permissionType), ...sorting.sort })
  const isLeader = permissionType === LoginPermissionType.FZR
  return (
    <RangeList
      title="财富顾问"
      sorting={sorting}
      result={result}
      note={isLeader ? '只展示二星及以上的财顾' : '只展示达到20万存量以上的财顾'}
      renderRow={(advisor) => {
        const { shopmngId, shopmngName, shopmngTeamname, shopmngAreaname } = advisor
        const title = joinNames(shopmngName, shopmngTeamname, shopmngAreaname)
        const params = { type: 'wealth_advisor', permissionType, consultId: shopmngId, title } as const
        return (
          <RangeCard title={title} onPress={() => pushToManageRangeConsultTrendScreen(navigation, params)}>
            <FigureRows cells={bookCells(advisor, formatCount)} />
          </RangeCard>
        )
      }}
    />
  )
}

export const STACK_CONFIG = { name: MANAGE_RANGE_WEALTH, component: ManageRangeWealthScreen }
