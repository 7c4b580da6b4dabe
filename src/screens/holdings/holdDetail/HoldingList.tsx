import { FlatList, StyleSheet, View } from 'react-native'
import { Divider } from '@/components/Divider'
import { InfiniteQueryListContainer } from '@/components/lists/InfiniteQueryListContainer'
import { type CustomerHoldingRow, useInfiniteQueryCustomerHoldFundList } from '@/core/requests/holdings'
import { stylez } from '@/res'
import { SimuItem } from '../privateHoldings/SimuItem'
import type { CustomerHoldDetailParams } from './customerHoldDetailRoute'
import { GroupItem } from './GroupItem'
import { JiItem, KqtItem } from './HoldingCard'
import { TradeType } from './holdingRules'
import { NoncargoItem } from './NoncargoItem'

const ownFunds: string[] = Object.values(TradeType)

/** What a friend holds of one kind of product. */
export function HoldingList({ friend, type }: { friend: CustomerHoldDetailParams; type: string }) {
  const { userId = '', idCardNo = '', onlyOffline, isSuperClient } = friend
  const result = useInfiniteQueryCustomerHoldFundList({
    customerUserId: userId,
    customerIdCardNo: idCardNo,
    onlyOffline: onlyOffline ? String(onlyOffline) : '',
    type,
    touguCustomerView: isSuperClient ? '1' : '',
  })
  const renderRow = (fund: CustomerHoldingRow) => {
    if (type === TradeType.GROUP || type === TradeType.CASH) return <GroupItem fund={fund} type={type} />
    if (type === TradeType.FUND) return <NoncargoItem fund={fund} />
    if (type === '8') return <SimuItem fund={fund} userId={userId} idCardNo={idCardNo} />
    if (type === '9') return <JiItem fund={fund} />
    return type === '1' ? <KqtItem fund={fund} /> : null
  }
  return (
    <InfiniteQueryListContainer
      style={stylez.flex1}
      emptyStyle={styles.notice}
      errorStyle={styles.notice}
      result={result}
      renderContent={({ items, refreshControl, footerView, onEndReached }) => (
        <FlatList
          data={items}
          renderItem={({ item }) => renderRow(item)}
          ItemSeparatorComponent={ownFunds.includes(type) ? Divider : null}
          refreshControl={refreshControl}
          ListFooterComponent={<View>{footerView}</View>}
          onEndReached={onEndReached}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({ notice: { flex: 1, paddingBottom: 96 } })
