/*
 * Loads the holdings for one tab page by page and draws them with the row component of their kind.
 * The query result goes to the container, which hands back the items, the refresh control, the
 * footer and the handler for reaching the end. These are passed straight on to the list.
 */
import { FlatList, StyleSheet, View } from 'react-native'
import { InfiniteQueryListContainer } from '@/components/lists/InfiniteQueryListContainer'
import { useInfiniteQueryCustomerHoldFundList } from '@/core/requests/holdings'
import { stylez } from '@/res'
import type { CustomerHoldDetailParams } from './customerHoldDetailRoute'
import type { HoldingKind } from './holdingKinds'

/** A friend's holdings of one kind. */
export function HoldingList({ friend, kind }: { friend: CustomerHoldDetailParams; kind: HoldingKind }) {
  const { userId = '', idCardNo = '', onlyOffline, isSuperClient } = friend
  const { key, Row, Separator } = kind
  // Missing ids and flags become empty texts, and the kind's key is the type that is asked for.
  const result = useInfiniteQueryCustomerHoldFundList({
    customerUserId: userId,
    customerIdCardNo: idCardNo,
    onlyOffline: onlyOffline ? String(onlyOffline) : '',
    type: key,
    touguCustomerView: isSuperClient ? '1' : '',
  })
  return (
    <InfiniteQueryListContainer
      style={stylez.flex1}
      emptyStyle={styles.notice}
      errorStyle={styles.notice}
      result={result}
      renderContent={({ items, refreshControl, footerView, onEndReached }) => (
        <FlatList
          data={items}
          renderItem={({ item }) => <Row fund={item} userId={userId} idCardNo={idCardNo} />}
          ItemSeparatorComponent={Separator}
          refreshControl={refreshControl}
          ListFooterComponent={<View>{footerView}</View>}
          onEndReached={onEndReached}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({ notice: { flex: 1, paddingBottom: 96 } })
