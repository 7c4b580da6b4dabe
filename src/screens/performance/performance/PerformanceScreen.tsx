import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScrollView } from '@/components/basics'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import type { ScreenProps } from '@/core/navigation'
import { requestFapAssessWarn, requestOnlinestoreAssessment } from '@/core/requests/assessment'
import { requestOnlinestoreGeneral } from '@/core/requests/performance'
import { useLoad } from '@/core/useLoad'
import { trackTabPerformView } from '@/platform/trackers'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, dimensions, insets } from '@/res'
import { useCardReply } from '../cards/useCardReply'
import { PerformanceCards } from './PerformanceCards'
import { PrivateScene } from './PrivateScene'
import { PublicScene } from './PublicScene'
import { PERFORMANCE } from './performanceRoute'

/** The advisor's earnings and results. */
function PerformanceScreen({ navigation }: ScreenProps) {
  const { bottom } = useSafeAreaInsets()
  const [index, setIndex] = useState(0)
  const [refreshes, setRefreshes] = useState(0)
  const { type, data, refresh } = useLoad(requestPerformance)
  const fapAssessWarn = useCardReply(requestFapAssessWarn, refreshes)
  const { refreshing, onRefresh } = useOnRefresh(() => {
    setRefreshes((count) => count + 1)
    return refresh()
  })
  useFocusEffect(useCallback(() => void trackTabPerformView(), []))

  return (
    <Scaffold titleBar={{ title: '绩效', bottomLine: true }}>
      <StatefulContainer type={refreshing && !data ? 'loading' : type} onErrorPress={() => void onRefresh()} />
      {/* Hidden until the screen's own data has come. The cards load theirs meanwhile, so nothing moves later. */}
      <View style={data ? styles.page : styles.hidden}>
        <ScrollView
          contentContainerStyle={{ paddingBottom: bottom }}
          scrollIndicatorInsets={insets.right1}
          refreshControl={<KQRefreshControl refreshing={refreshing} onRefresh={() => void onRefresh()} />}
        >
          <PerformanceCards {...{ performance: data, fapAssessWarn, refreshes, navigation }} />
          <KQTabBar
            tabs={tabs}
            tabWidth={TAB_WIDTH}
            index={index}
            onTabChange={setIndex}
            bottomLine
            style={styles.tabBar}
            indicatorStyle={styles.indicator}
          />
          {data && index === 0 && <PublicScene groupInvest={data.groupInvest} stockInfo={data.stockInfo} />}
          {data && index === 1 && <PrivateScene stockInfo={data.stockInfo} />}
        </ScrollView>
      </View>
    </Scaffold>
  )
}

const tabs = ['公募绩效', '私募绩效'].map((text) => ({ text, textStyle: { fontSize: 18 } }))

async function requestPerformance() {
  const general = await requestOnlinestoreGeneral()
  return { ...general, assessment: await requestOnlinestoreAssessment() }
}

const TAB_WIDTH = dimensions.sw / 2
const INDICATOR_WIDTH = 36

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  hidden: { display: 'none' },
  tabBar: { backgroundColor: colors.white },
  indicator: {
    width: INDICATOR_WIDTH,
    height: 4,
    marginHorizontal: (TAB_WIDTH - INDICATOR_WIDTH) / 2,
    borderRadius: 2,
  },
})

export const STACK_CONFIG = { name: PERFORMANCE, component: PerformanceScreen }
