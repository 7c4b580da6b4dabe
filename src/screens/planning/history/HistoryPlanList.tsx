import { LoadMoreList } from '@/components/lists/LoadMoreList'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import type { ListPage } from '@/core/cache/requestCache'
import { type HistoryPlanRow, requestHistoryPlans } from '@/core/requests/plans'
import { getUser } from '@/core/session/user'
import { useSearchedList } from '../useSearchedList'
import { HistoryPlanItem } from './HistoryPlanItem'

type RouterProps = { queryText: string; onItemClick: (customerId: string) => void }

/** Customers known only by a typed-in name. */
export const PotentialCustomerRouter = (props: RouterProps) => <HistoryPlanList splitType="1" {...props} />
/** Friends. */
export const UnderCustomerRouter = (props: RouterProps) => <HistoryPlanList splitType="2" {...props} />

function HistoryPlanList({ splitType, queryText, onItemClick }: RouterProps & { splitType: '1' | '2' }) {
  const { list, reload, query } = useSearchedList<HistoryPlanRow>(queryText, 1500)

  const load = async (page: ListPage<HistoryPlanRow>) => {
    const { userId } = await getUser()
    return requestHistoryPlans({ queryText: query, userId, splitType }, page)
  }

  useAppEvent(AppEvents.onRefreshHistoryPlan, reload)

  return (
    <LoadMoreList
      controller={list}
      onLoad={load}
      keyExtractor={({ customerId }) => customerId}
      renderFlatItem={({ item }) => <HistoryPlanItem rowData={item} onItemPress={onItemClick} />}
    />
  )
}
