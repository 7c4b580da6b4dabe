/*
 * Loads one month's lists of friends and shows one of them as a table. The two exported scenes
 * differ only in the list's name and its columns.
 */
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { type MonthAddCustomerLists, requestMonthAddCoustomerList } from '@/core/requests/assessment'
import { useLoad } from '@/core/useLoad'
import { type PeopleColumn, PeopleTable } from '../months/PeopleTable'
import { notTradingColumns, transactionColumns } from './friendColumns'

/**
 * `List` ties the columns to the rows of the same list, so columns for the other kind of friend
 * don't compile.
 */
type FriendsSceneProps<List extends keyof MonthAddCustomerLists> = {
  date: string
  list: List
  columns: PeopleColumn<MonthAddCustomerLists[List][number]>[]
}

export const TransactionScene = ({ date }: { date: string }) => (
  <FriendsScene date={date} list="customerTradingList" columns={transactionColumns} />
)

export const NotTradingScene = ({ date }: { date: string }) => (
  <FriendsScene date={date} list="customerNotTradingList" columns={notTradingColumns} />
)

/** The friends who traded in the month, or those who didn't. */
function FriendsScene<List extends keyof MonthAddCustomerLists>({ date, list, columns }: FriendsSceneProps<List>) {
  const { type, data, load } = useLoad(() => requestMonthAddCoustomerList(date), date)
  const friends: MonthAddCustomerLists[List][number][] = data?.[list] ?? []
  // An empty list counts as "empty" only once there is data. Before that, the load's own state
  // decides what is shown, such as an error that can be pressed to try again.
  return (
    <StatefulContainer type={data && friends.length === 0 ? 'empty' : type} onErrorPress={() => void load()}>
      <PeopleTable columns={columns} rows={friends} />
    </StatefulContainer>
  )
}
