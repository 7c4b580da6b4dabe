import { useEffect } from 'react'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { AppEvents, EventBus } from '@/core/appEvents'
import { withLoadMoreRequest } from '@/core/cache/requestCache'
import { HISTORY_PLANS_PATH, type HistoryPlanRow, toHistoryPlans } from '@/core/requests/plans'
import { getUser } from '@/core/session/user'
import { useSearchedList } from '../useSearchedList'
import { HistoryPlanItem } from './HistoryPlanItem'

type RouterProps = { queryText: string; onItemClick: (customerId: string) => void }

/** Names that the advisor typed in. */
export const PotentialCustomerRouter = (props: RouterProps) => <HistoryPlanList splitType="1" {...props} />
/** Friends. */
export const UnderCustomerRouter = (props: RouterProps) => <HistoryPlanList splitType="2" {...props} />

function HistoryPlanList({ splitType, queryText, onItemClick }: RouterProps & { splitType: '1' | '2' }) {
  const { list, reload } = useSearchedList<HistoryPlanRow>(queryText, 1500)

  const load = async (page: PageLoad<HistoryPlanRow>) => {
    const { userId } = await getUser()
    const { pageToLoad, pageSize } = page
    const params = { pageNo: String(pageToLoad), pageSize: String(pageSize), queryText, userId, splitType }
    await withLoadMoreRequest(
      {
        path: HISTORY_PLANS_PATH,
        params,
        useCommomRequest: true,
        formatOnSuccessParams: toHistoryPlans,
        cacheableDecider: ({ pageToLoad: number }) => (number === 1 ? 'enable' : 'none'),
      },
      page,
    )
  }

  useEffect(() => {
    const subscription = EventBus.on(AppEvents.onRefreshHistoryPlan, () => reload())
    return () => subscription.remove()
  }, [reload])

  return (
    <LoadMoreList
      controller={list}
      onLoad={load}
      keyExtractor={({ customerId }) => customerId}
      renderFlatItem={({ item }) => <HistoryPlanItem rowData={item} onItemPress={onItemClick} />}
    />
  )
}
