/*
 * Shows the customers found for a query, page by page, with the number of hits above them.
 * LoadMoreList calls load for a page; load fetches it, keeps its total in state and hands the page
 * back for the rows to be drawn from. The count is part of the first row, so a search without hits
 * shows none.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { requestSearchByCustomer, type SearchCustomerItem } from '@/core/requests/customers'
import { colors } from '@/res'
import { SearchCustomerView } from './SearchCustomerView'

type SearchResultsProps = { query: string; onPress: (customer: SearchCustomerItem) => void }

/** The friends that one search has found; every search gets a list of its own. */
export function SearchResults({ query, onPress }: SearchResultsProps) {
  const [total, setTotal] = useState(0)
  const load = async ({ pageToLoad, pageSize }: PageLoad) => {
    const page = await requestSearchByCustomer({ customer: query, page: String(pageToLoad), rows: String(pageSize) })
    // The total is stored before the list gets the page, so the count above the first row doesn't
    // start out as 0.
    setTotal(page.total)
    return page
  }
  return (
    <LoadMoreList
      autoLoad={query !== ''}
      disableRefreshControl
      onLoad={load}
      renderFlatItem={({ item, index }) => (
        <>
          {index === 0 && (
            <Text style={styles.count}>
              共<Text style={styles.total}>{` ${total} `}</Text>条搜索结果
            </Text>
          )}
          <SearchCustomerView customer={item} onPress={() => onPress(item)} />
        </>
      )}
    />
  )
}

const styles = StyleSheet.create({
  count: { paddingVertical: 20, fontSize: 14, textAlign: 'center', color: colors.content },
  total: { color: colors.title },
})
