/*
 * Connects the fund tabs to their queries and draws the result as a list under a sort header. Both
 * scenes build the same filter and differ in the hook they call; each passes its result to
 * FundList, which gives one tab and order type to the header and to the rows.
 */
import type { ComponentProps } from 'react'
import { QueryFlashList } from '@/components/lists/QueryFlashList'
import {
  type FundListItem,
  useInfiniteQueryFundInfoSearch,
  useInfiniteQueryHotSellFundList,
} from '@/core/requests/productLists'
import { FundRow } from './FundRow'
import { type FundTab, isMoneyTab } from './fundTabs'
import { SortHeader } from './SortHeader'

type FundSceneProps = {
  tab: FundTab
  orderType: number
  onOrderTypeChange: (orderType: number) => void
  onItemPress: (fund: FundListItem) => void
}

export function HotFundsScene(props: FundSceneProps) {
  return <FundList {...props} result={useInfiniteQueryHotSellFundList({ params: filterOf(props) })} />
}

export function OthersFundsScene(props: FundSceneProps) {
  const params = { ...filterOf(props), keyword: '' }
  return <FundList {...props} result={useInfiniteQueryFundInfoSearch({ params })} />
}

/**
 * Sends the period's index as text, so order type 3 goes out as "3". The money-market tab isn't
 * sorted by a period and sends an empty string.
 */
const filterOf = ({ tab, orderType }: FundSceneProps) => ({
  orderType: isMoneyTab(tab) ? '' : String(orderType),
  fundType: tab.fundType,
})

type FundListProps = FundSceneProps & Pick<ComponentProps<typeof QueryFlashList<FundListItem>>, 'result'>

/**
 * Keys begin with the index, so a fund that comes twice in the loaded pages still gets two
 * different keys.
 */
function FundList({ result, tab, orderType, onOrderTypeChange, onItemPress }: FundListProps) {
  return (
    <SortHeader tab={tab} orderType={orderType} onOrderTypeChange={onOrderTypeChange}>
      <QueryFlashList
        result={result}
        keyExtractor={({ fundCode }, index) => `${index}${fundCode}`}
        renderItem={({ item }) => <FundRow fund={item} tab={tab} orderType={orderType} onPress={onItemPress} />}
      />
    </SortHeader>
  )
}
