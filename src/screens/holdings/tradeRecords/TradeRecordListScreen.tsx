/*
 * Hosts the trade records of one customer, whose id arrives in the route's parameters, in a row of
 * tabs. One table of titles and components feeds both the bar and the pages. The index in local
 * state marks the current tab and tells each page whether it is in front. Pages are built lazily,
 * so a tab's first request waits until the tab is opened.
 */
import { type ReactElement, useState } from 'react'
import { StyleSheet } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { PageInFront } from '@/components/DropDownArea'
import { Scaffold } from '@/components/Scaffold'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import type { ScreenProps } from '@/core/navigation'
import { dimensions, sheets } from '@/res'
import { CurrencyTabView } from './CurrencyTabView'
import { EwalletTabView } from './EwalletTabView'
import { FundTradeRecordTabView } from './FundTradeRecordTabView'
import { GroupTradeRecordTabView } from './GroupTradeRecordTabView'
import { TRADE_RECORD_LIST, type TradeRecordListParams } from './tradeRecordListRoute'
import { WalletTabView } from './WalletTabView'

/**
 * The order here is the order of the tabs. Each view receives the whole of the route's parameters
 * and picks what it needs; the fund view takes `customerId` alone.
 */
const tabs: { title: string; View: (friend: TradeRecordListParams) => ReactElement }[] = [
  { title: '投顾组合', View: GroupTradeRecordTabView },
  { title: '基金', View: FundTradeRecordTabView },
  { title: 'Cofferly', View: WalletTabView },
  { title: 'e钱包', View: EwalletTabView },
  { title: 'Trivane', View: CurrencyTabView },
]
/**
 * A route's key is its position in `tabs`, written as a string. Built outside the component, the
 * routes stay the same objects across renders.
 */
const routes = tabs.map((_tab, index) => ({ key: String(index) }))

/** A friend's trades, with a tab for each line of products. */
function TradeRecordListScreen({ route }: ScreenProps<TradeRecordListParams>) {
  const [index, setIndex] = useState(0)
  return (
    <Scaffold titleBar={{ title: '交易记录' }}>
      <TabView
        lazy
        swipeEnabled={false}
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        initialLayout={{ width: dimensions.sw }}
        renderTabBar={() => (
          <KQTabBar
            tabs={tabs.map(({ title }) => ({ text: title, textStyle: styles.tab }))}
            tabWidth={(dimensions.sw - 10) / tabs.length}
            index={index}
            onTabChange={setIndex}
            style={[sheets.tabBar, styles.bar]}
          />
        )}
        renderScene={({ route: { key } }) => {
          // The keys come from `routes`, which is as long as `tabs`, so the lookup finds an entry:
          // '1' gives the view of 基金.
          const { View } = tabs[Number(key)]!
          return (
            <PageInFront value={key === String(index)}>
              <View {...route.params} />
            </PageInFront>
          )
        }}
      />
    </Scaffold>
  )
}

/**
 * The padding of 5 on each side is the 10 taken off in `tabWidth`: on a screen 375 wide, five tabs
 * get 73 each.
 */
const styles = StyleSheet.create({ bar: { paddingHorizontal: 5 }, tab: { fontSize: 14 } })

export const STACK_CONFIG = { name: TRADE_RECORD_LIST, component: TradeRecordListScreen }
