import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Scaffold } from '@/components/Scaffold'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import { colors, dimensions } from '@/res'
import { ASSETS_DIAGNOSE_INSPECT_ORDER } from './inspectOrderRoute'
import { OrderList } from './OrderList'
import { OrderType } from './OrderType'

const tabs = ['配置中', '完成配置'].map((text) => ({ text, textStyle: { fontSize: 16 } }))
const routes = [{ key: 'configing' }, { key: 'finish' }]

/** The advisor's orders, open and completed. */
function InspectOrderScreen() {
  const [index, setIndex] = useState(0)
  return (
    <Scaffold titleBar={{ title: '检视订单' }}>
      <TabView
        lazy
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        initialLayout={{ width: dimensions.sw }}
        renderTabBar={() => (
          <View style={styles.bar}>
            <KQTabBar
              tabs={tabs}
              tabWidth={TAB_WIDTH}
              index={index}
              onTabChange={setIndex}
              style={{ width: 2 * TAB_WIDTH }}
              indicatorStyle={styles.indicator}
            />
          </View>
        )}
        renderScene={({ route: { key } }) => (
          <OrderList orderType={key === 'finish' ? OrderType.Finish : OrderType.Confing} />
        )}
      />
    </Scaffold>
  )
}

const TAB_WIDTH = (dimensions.sw - 120) / 2
const INDICATOR = 30

const styles = StyleSheet.create({
  bar: { alignItems: 'center', borderBottomWidth: dimensions.hair, borderBottomColor: colors.line },
  indicator: { width: INDICATOR, marginHorizontal: (TAB_WIDTH - INDICATOR) / 2 },
})

export const STACK_CONFIG = { name: ASSETS_DIAGNOSE_INSPECT_ORDER, component: InspectOrderScreen }
