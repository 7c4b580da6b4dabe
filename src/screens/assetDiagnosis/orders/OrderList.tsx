import { useNavigation } from '@react-navigation/native'
import { FlatList, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import type { Navigation } from '@/core/navigation'
import { type KycOrderRow, requestConfigingInspectOrder, requestFinishInspectOrder } from '@/core/requests/expertOrders'
import { useLoad } from '@/core/useLoad'
import { formatMobilePhone } from '@/platform/formatters'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { useVisit } from '@/platform/useVisit'
import { colors, dimensions, fontWeights } from '@/res'
import { OrderType } from './OrderType'
import { expertOf, orderStateNameByType } from './orderStates'
import { pushToViewOrderScreen } from './viewOrderRoute'

export function OrderList({ orderType }: { orderType: OrderType }) {
  const navigation = useNavigation<Navigation>()
  const isFinished = orderType === OrderType.Finish
  const request = isFinished ? requestFinishInspectOrder : requestConfigingInspectOrder
  const { type, data, load, refresh } = useLoad(request, String(orderType), { visit: useVisit() })
  useAppEvent(AppEvents.OnKYCSetting, () => void refresh())
  const { refreshing, onRefresh } = useOnRefresh(refresh)
  return (
    <StatefulContainer type={data?.length === 0 ? 'empty' : type} onEmptyPress={load} onErrorPress={load}>
      <FlatList
        data={data}
        keyExtractor={({ id }) => id}
        refreshControl={<KQRefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        renderItem={({ item }) => (
          <OrderRow
            order={item}
            isFinished={isFinished}
            onPress={() => pushToViewOrderScreen(navigation, { orderId: item.id })}
          />
        )}
      />
    </StatefulContainer>
  )
}

type OrderRowProps = { order: KycOrderRow; isFinished: boolean; onPress: () => void }

const OrderRow = ({ order, isFinished, onPress }: OrderRowProps) => (
  <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onPress}>
    <View style={styles.customer}>
      <Text numberOfLines={1} style={styles.name}>
        {order.customerUserCname}
      </Text>
      <Text style={styles.phone}>{formatMobilePhone(order.customerLoginName)}</Text>
    </View>
    <View style={styles.facts}>
      <Text style={styles.fact}>{`订单状态：${orderStateNameByType(order.status)}`}</Text>
      <Text numberOfLines={1} style={[styles.fact, styles.expert]}>{`配置专家：${expertOf(order)}`}</Text>
    </View>
    {isFinished && <Text style={styles.fact}>{`完成时间：${order.orderFinishTimeStr || '--'}`}</Text>}
  </KQTouchableOpacity>
)

const styles = StyleSheet.create({
  row: {
    gap: 8,
    marginHorizontal: dimensions.h,
    paddingVertical: 16,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  customer: { flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  phone: { flexShrink: 0, fontSize: 14, fontVariant: ['tabular-nums'], color: colors.contentLight },
  facts: { flexDirection: 'row', justifyContent: 'space-between' },
  fact: { flexShrink: 0, fontSize: 14, color: colors.contentLight },
  expert: { flexShrink: 1, marginLeft: 12 },
})
