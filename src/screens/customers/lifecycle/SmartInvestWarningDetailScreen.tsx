import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestLostWarningLabelAndStrategy, requestLostWarningOperationUserPage } from '@/core/requests/lifecycle'
import { useLoad } from '@/core/useLoad'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, dimensions } from '@/res'
import { LabelFriends } from './labels/LabelFriends'
import { LabelPicker } from './labels/LabelPicker'
import { shared, strategiesOf } from './labels/labelTags'
import type { MaintainModalHandle } from './labels/MaintainModal'
import { StrategyButton } from './labels/StrategyButton'
import { useLabelChoice } from './labels/useLabelChoice'
import { SMART_INVEST_WARNING_DETAIL, type SmartInvestWarningDetailParams } from './smartInvestWarningDetailRoute'
import { EarlyWarningInfo } from './warning/EarlyWarningInfo'

async function requestLabels() {
  const labels = await requestLostWarningLabelAndStrategy()
  return { labels, strategies: strategiesOf(labels) }
}

/** The friends who may soon take all their money out, by stage, and what could keep them. */
function SmartInvestWarningDetailScreen({ route }: ScreenProps<SmartInvestWarningDetailParams>) {
  const { type, data, load, refresh, change } = useLoad(requestLabels)
  const { labels = [], strategies = [] } = data ?? {}
  const choice = useLabelChoice(labels, strategies)
  const { group, labelId } = choice

  // Friends are loaded for the whole group, and again when its labels are.
  const friends = useLoad(
    () => requestLostWarningOperationUserPage({ options1: group?.label ?? '' }),
    group?.label ?? null,
  )
  const pull = useOnRefresh(() => Promise.all([refresh(), group && friends.refresh()]))

  const sheet = useRef<MaintainModalHandle>(null)
  return (
    <Scaffold titleBar={{ title: '好友流失预警' }}>
      <LabelFriends
        friends={group ? friends : null}
        choice={choice}
        strategies={strategies}
        sheet={sheet}
        onShare={(strategy) => change((loaded) => ({ ...loaded, strategies: shared(loaded.strategies, strategy) }))}
        refreshControl={<KQRefreshControl {...pull} />}
        ListHeaderComponent={
          <>
            <EarlyWarningInfo warning={route.params.warning} />
            <StatefulContainer
              type={type === 'content' && choice.groups.length === 0 ? 'empty' : type}
              onErrorPress={load}
            >
              <LabelPicker choice={choice} fontSize={14} />
              {choice.hasStrategies && (
                <View style={styles.strategies}>
                  <Text style={styles.description}>{choice.option?.desc}</Text>
                  <StrategyButton
                    style={styles.button}
                    onPress={() => sheet.current?.show({ customerLabelId: labelId })}
                  />
                </View>
              )}
              <Divider />
            </StatefulContainer>
          </>
        }
      />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: SMART_INVEST_WARNING_DETAIL, component: SmartInvestWarningDetailScreen }

const styles = StyleSheet.create({
  strategies: { alignItems: 'center', marginTop: 24, marginBottom: 28, marginHorizontal: dimensions.h },
  description: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: colors.title },
  button: { width: 140, height: 40, marginTop: 16 },
})
