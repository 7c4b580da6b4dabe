import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Scaffold } from '@/components/Scaffold'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import { useUserPermission } from '@/components/useUserPermission'
import type { ScreenProps } from '@/core/navigation'
import { PerCodes } from '@/core/session/permissions'
import { colors, dimensions, sheets } from '@/res'
import { CUSTOMER_HOLD_DETAIL, type CustomerHoldDetailParams } from './customerHoldDetailRoute'
import { HoldingList } from './HoldingList'
import { TradeType } from './holdingRules'

const EXCHANGE = '9'
/** By the kind of product. */
const tabs = [
  { key: TradeType.GROUP, title: '基金组合' },
  { key: TradeType.FUND, title: '单只基金' },
  { key: TradeType.CASH, title: '现金管理' },
  { key: '8', title: '私募基金' },
  { key: EXCHANGE, title: '金交所' },
]

function CustomerHoldDetailScreen({ route }: ScreenProps<CustomerHoldDetailParams>) {
  const { visible: canSeeExchange } = useUserPermission({ perCode: PerCodes.JJSCYXQ })
  const routes = canSeeExchange ? tabs : tabs.filter(({ key }) => key !== EXCHANGE)
  const [selected, setIndex] = useState(route.params.tabIndex ?? 0)
  const index = Math.min(selected, routes.length - 1)
  // A part of the fifth tab shows that there is more.
  const isWide = routes.length > 4
  const textStyle = { fontSize: isWide ? 13 : 14 }
  return (
    <Scaffold titleBar={{ title: '持有详情' }}>
      <TabView
        lazy
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        initialLayout={{ width: dimensions.sw }}
        renderTabBar={() => (
          <KQTabBar
            tabs={routes.map(({ title }) => ({ text: title, textStyle }))}
            tabWidth={dimensions.sw / (isWide ? 4.5 : routes.length)}
            index={index}
            onTabChange={setIndex}
            style={sheets.tabBar}
          />
        )}
        renderScene={({ route: { key } }) => (
          <View style={styles.page}>
            <HoldingList friend={route.params} type={key} />
          </View>
        )}
      />
    </Scaffold>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.background } })

export const STACK_CONFIG = { name: CUSTOMER_HOLD_DETAIL, component: CustomerHoldDetailScreen }
