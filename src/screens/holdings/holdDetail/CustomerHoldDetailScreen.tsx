/*
 * Shows a friend's holdings as tabs, one for each kind of product, with a HoldingList as the page
 * of each. The chosen kind is the screen's own state; tapping a tab and swiping both change it
 * through selectAt, and the position is worked out from it on each render. Pages are lazy, so a
 * list is first built when its tab is reached.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Scaffold } from '@/components/Scaffold'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import { useUserPermission } from '@/components/useUserPermission'
import type { ScreenProps } from '@/core/navigation'
import { PerCodes } from '@/core/session/permissions'
import { colors, dimensions, sheets } from '@/res'
import { CUSTOMER_HOLD_DETAIL, type CustomerHoldDetailParams, TradeType } from './customerHoldDetailRoute'
import { HoldingList } from './HoldingList'
import { holdingKinds } from './holdingKinds'

function CustomerHoldDetailScreen({ route }: ScreenProps<CustomerHoldDetailParams>) {
  const { visible: canSeeExchange } = useUserPermission({ perCode: PerCodes.JJSCYXQ })
  // The fixed-term kind has no title and drops out, and the exchange kind needs its permission, so
  // there are four or five tabs.
  const kinds = holdingKinds.filter(({ key, title }) => title && (key !== TradeType.EXCHANGE || canSeeExchange))
  const [selected, select] = useState(route.params.type)
  // findIndex gives -1 without a type or for a kind that is filtered out; the first tab,
  // portfolios, is shown then.
  const index = Math.max(
    0,
    kinds.findIndex(({ key }) => key === selected),
  )
  const selectAt = (position: number) => select(kinds[position]?.key)
  // Half a tab at the edge shows that the bar scrolls.
  const isWide = kinds.length > 4
  // With five tabs on a width of 360 each gets 80, hence the smaller text.
  const textStyle = { fontSize: isWide ? 13 : 14 }
  return (
    <Scaffold titleBar={{ title: '持有详情' }}>
      <TabView
        lazy
        navigationState={{ index, routes: kinds }}
        onIndexChange={selectAt}
        initialLayout={{ width: dimensions.sw }}
        renderTabBar={() => (
          <KQTabBar
            tabs={kinds.map(({ title }) => ({ text: title, textStyle }))}
            tabWidth={dimensions.sw / (isWide ? 4.5 : kinds.length)}
            index={index}
            onTabChange={selectAt}
            style={sheets.tabBar}
          />
        )}
        renderScene={({ route: kind }) => (
          <View style={styles.page}>
            <HoldingList friend={route.params} kind={kind} />
          </View>
        )}
      />
    </Scaffold>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.background } })

export const STACK_CONFIG = { name: CUSTOMER_HOLD_DETAIL, component: CustomerHoldDetailScreen }
