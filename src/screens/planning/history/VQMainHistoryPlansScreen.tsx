import { useEffect, useState } from 'react'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { trackVqHistoryPlanView } from '@/platform/trackers'
import { dimensions } from '@/res'
import { FriendSearchField } from '../FriendSearchField'
import { FriendTabs } from '../FriendTabs'
import {
  PlanDetailBackRouteFlag,
  PlanDetailBackRouteFlagValue,
  pushToVQMainPlanDetailScreen,
} from '../hub/planDetailRoute'
import { PotentialCustomerRouter, UnderCustomerRouter } from './HistoryPlanList'
import { VQ_MAIN_HISTORY_PLANS } from './historyPlansRoute'

/** The customers with plans. */
function VQMainHistoryPlansScreen({ navigation }: ScreenProps) {
  const [queryText, setQueryText] = useState('')
  useEffect(() => {
    trackVqHistoryPlanView()
    PlanDetailBackRouteFlag.value = PlanDetailBackRouteFlagValue.FromHistoryList
  }, [])
  const list = {
    queryText,
    onItemClick: (customerId: string) => pushToVQMainPlanDetailScreen(navigation, { customerId }),
  }
  return (
    <Scaffold titleBar={{ title: '历史计划' }}>
      <FriendSearchField value={queryText} onChangeText={setQueryText} />
      <FriendTabs
        tabWidth={dimensions.sw / 2}
        renderPage={(index) =>
          index === 0 ? <PotentialCustomerRouter {...list} /> : <UnderCustomerRouter {...list} />
        }
      />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: VQ_MAIN_HISTORY_PLANS, component: VQMainHistoryPlansScreen }
