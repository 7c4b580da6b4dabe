import { StatefulContainer } from '@/components/StatefulContainer'
import { type MonthAddCustomerLists, requestMonthAddCoustomerList } from '@/core/requests/assessment'
import { useLoad } from '@/core/useLoad'
import { type PeopleColumn, PeopleTable } from '../months/PeopleTable'

type FriendsSceneProps<List extends keyof MonthAddCustomerLists> = {
  date: string
  list: List
  columns: PeopleColumn<MonthAddCustomerLists[List][number]>[]
}

/** One of the month's two lists of friends. */
export function FriendsScene<List extends keyof MonthAddCustomerLists>({
  date,
  list,
  columns,
}: FriendsSceneProps<List>) {
  const { type, data, load } = useLoad(() => requestMonthAddCoustomerList(date), date)
  const friends: MonthAddCustomerLists[List][number][] = data?.[list] ?? []
  return (
    <StatefulContainer type={data && friends.length === 0 ? 'empty' : type} onErrorPress={() => void load()}>
      <PeopleTable columns={columns} rows={friends} />
    </StatefulContainer>
  )
}
