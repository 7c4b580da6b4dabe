/*
 * Puts the assessment's figures above two tabs of friends and a choice of month. The chosen month
 * is held here and passed to both scenes, which load their own lists, so switching tabs keeps the
 * month. The figures at the top come with the route and don't follow the month.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Scaffold } from '@/components/Scaffold'
import { PagerTabBar } from '@/components/tabs/PagerTabBar'
import type { ScreenProps } from '@/core/navigation'
import { useNow } from '@/platform/useNow'
import { dimensions } from '@/res'
import { MonthBar } from '../months/MonthBar'
import { getSixMonths } from '../months/sixMonths'
import { NotTradingScene, TransactionScene } from './FriendsScene'
import { FAP_ASSESS, type FapAssessParams, pushToFapAssessmentMethodScreen } from './fapAssessRoute'
import { FriendsTabKey } from './friendColumns'
import { HeadView } from './HeadView'

/** The running assessment, and the friends who did or didn't trade in each of the last months. */
function FapAssessScreen({ navigation, route }: ScreenProps<FapAssessParams | undefined>) {
  const [index, setIndex] = useState(0)
  const now = useNow()
  // The start value is the last entry of getSixMonths, worked out only at the first render. A
  // later `now` doesn't change the month that is chosen.
  const [month, setMonth] = useState(() => getSixMonths(now).at(-1)!)
  const explain = () => pushToFapAssessmentMethodScreen(navigation)
  return (
    <Scaffold
      titleBar={{ title: '理财师考核预警', actions: [{ longText: '考核办法', textSize: 14, onPress: explain }] }}
    >
      <HeadView fapAssessWarn={route.params?.fapAssessWarn} />
      <MonthBar title="月度交易明细" month={month} onChange={setMonth} />
      <TabView
        lazy
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        initialLayout={{ width: dimensions.sw }}
        commonOptions={{ labelStyle: styles.label }}
        renderScene={({ route: { key } }) =>
          key === FriendsTabKey.TransactionDetails ? (
            <TransactionScene date={month} />
          ) : (
            <NotTradingScene date={month} />
          )
        }
        renderTabBar={(props) => <PagerTabBar {...props} indicatorStyle={styles.indicator} />}
      />
    </Scaffold>
  )
}

/**
 * `index` is a place in this list, while renderScene goes by the key and gives anything but
 * TransactionDetails the scene of idle friends.
 */
const routes = [
  { key: FriendsTabKey.TransactionDetails, title: '好友交易明细' },
  { key: FriendsTabKey.NotTradingFriends, title: '未交易好友' },
]
/**
 * Two tabs share the width, and the margins centre the indicator in its half: with an `sw` of 390
 * they are (195 - 36) / 2 = 79.5 on each side. Another number of tabs needs another divisor.
 */
const INDICATOR_WIDTH = 36

const styles = StyleSheet.create({
  label: { fontSize: 16 },
  indicator: {
    width: INDICATOR_WIDTH,
    height: 3,
    marginHorizontal: (dimensions.sw / 2 - INDICATOR_WIDTH) / 2,
    borderRadius: 1.5,
  },
})

export const STACK_CONFIG = { name: FAP_ASSESS, component: FapAssessScreen }
