import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { Divider } from '@/components/Divider'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import {
  requestCustomerLifecycleOverview,
  requestCustomerLostWarning,
  requestLifecycleLabelAndStrategy,
  requestLifecycleLabelList,
  requestLifecycleOperationUserPage,
} from '@/core/requests/lifecycle'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions } from '@/res'
import { AdviserGround, GROUND_HEIGHT } from './AdviserGround'
import { LabelFriends } from './labels/LabelFriends'
import { shared, strategiesOf } from './labels/labelTags'
import type { MaintainModalHandle } from './labels/MaintainModal'
import { OperationPanel } from './labels/OperationPanel'
import { useLabelChoice } from './labels/useLabelChoice'
import { SMART_INVEST_ADVISER } from './smartInvestAdviserRoute'
import { pushToSmartInvestWarningDetailScreen } from './smartInvestWarningDetailRoute'
import { LifecycleOverviewPanel } from './stages/LifecycleOverviewPanel'
import { EarlyWarningPanel } from './warning/EarlyWarningPanel'

async function requestAdviser() {
  const [overview, warning, labelsWithStrategies, labels] = await Promise.all([
    requestCustomerLifecycleOverview(),
    requestCustomerLostWarning(),
    requestLifecycleLabelAndStrategy(),
    requestLifecycleLabelList(),
  ])
  return { overview, warning, labels, strategies: strategiesOf(labelsWithStrategies) }
}

/** The friends by stage of their lifecycle, those who may leave, and strategies to keep them. */
function SmartInvestAdviserScreen({ navigation }: ScreenProps) {
  const { type, data, load, change } = useLoad(requestAdviser)
  const { overview = null, warning = null, labels = [], strategies = [] } = data ?? {}
  const choice = useLabelChoice(labels, strategies)
  const { labelId } = choice
  const canOperate = labelId !== '' && strategies.length > 0
  const friends = useLoad(
    () => requestLifecycleOperationUserPage({ customerLabelId: labelId }),
    canOperate ? labelId : null,
  )
  const sheet = useRef<MaintainModalHandle>(null)
  const scrollY = useSharedValue(0)

  const panels = (
    <>
      <LifecycleOverviewPanel overview={overview} />
      <Divider size="small" />
      <EarlyWarningPanel
        warning={warning}
        onPress={() => pushToSmartInvestWarningDetailScreen(navigation, { warning })}
      />
      <Divider size="small" />
      <OperationPanel
        choice={canOperate ? choice : null}
        onMaintainPress={() => sheet.current?.show({ customerLabelId: labelId })}
      />
    </>
  )
  return (
    <Scaffold
      titleBarFloating
      titleBar={{ title: '智能投顾', titleColor: colors.white, backIconColor: colors.white, style: styles.titleBar }}
      statusBar={{ barStyle: 'light-content' }}
    >
      <AdviserGround scrollY={scrollY} />
      <View style={styles.body}>
        <LabelFriends
          friends={canOperate ? friends : null}
          choice={choice}
          strategies={strategies}
          sheet={sheet}
          onShare={(strategy) =>
            change((adviser) => ({ ...adviser, strategies: shared(adviser.strategies, strategy) }))
          }
          ListHeaderComponent={
            <View style={styles.card}>
              <StatefulContainer type={type} onErrorPress={load}>
                {panels}
              </StatefulContainer>
            </View>
          }
          onScroll={({ nativeEvent }) => scrollY.set(nativeEvent.contentOffset.y)}
          scrollEventThrottle={16}
        />
      </View>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: SMART_INVEST_ADVISER, component: SmartInvestAdviserScreen }

const RADIUS = 24
const rounded = { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS }

const styles = StyleSheet.create({
  titleBar: { backgroundColor: colors.transparent },
  body: { flex: 1, marginTop: dimensions.topBarsHeight, overflow: 'hidden', ...rounded },
  // The ground shows above the card until it is scrolled up.
  card: { marginTop: GROUND_HEIGHT - RADIUS - dimensions.topBarsHeight, backgroundColor: colors.white, ...rounded },
})
