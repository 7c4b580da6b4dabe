import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestAilPlanList } from '@/core/requests/aipPlans'
import { useLoad } from '@/core/useLoad'
import { colors, fontWeights } from '@/res'
import { AipPlanItemView } from './AipPlanItemView'
import { pushToAipPlanDetailScreen } from './aipPlanDetailRoute'
import { AIP_PLAN_LIST, type AipPlanListParams, pushToAipPlanListScreen } from './aipPlanListRoute'
import { generateSection } from './aipPlanRules'

/** A friend's automatic investments: either the running ones, with a link to the ended ones, or the ended ones. */
function AipPlanListScreen({ navigation, route }: ScreenProps<AipPlanListParams>) {
  const { customerId, type: planStatus, isSuperClient = false } = route.params
  const key = customerId || null
  const plans = useLoad(async () => {
    const view = isSuperClient ? '1' : ''
    return generateSection(await requestAilPlanList({ planStatus, custUserId: customerId, TOUGU_CUSTOMER_VIEW: view }))
  }, key)
  const ended = useLoad(
    async () => generateSection(await requestAilPlanList({ planStatus: 'his', custUserId: customerId })),
    planStatus === 'now' ? key : null,
  )
  const loadAgain = () => {
    void plans.refresh()
    if (ended.type === 'error') void ended.refresh()
  }
  const endedCount = ended.data?.reduce((count, { data }) => count + data.length, 0) ?? 0
  const history =
    endedCount > 0 ? (
      <KQTouchableOpacity
        activeOpacity={0.6}
        style={styles.link}
        onPress={() => pushToAipPlanListScreen(navigation, { customerId, type: 'his' })}
      >
        <Text style={styles.linkText}>{`历史定投(${endedCount})`}</Text>
      </KQTouchableOpacity>
    ) : undefined

  const isEmpty = !key || plans.data?.length === 0
  return (
    <Scaffold titleBar={{ title: '定投计划', bottomLine: true }}>
      <StatefulContainer type={isEmpty ? 'empty' : plans.type} emptyBottomElement={history} onErrorPress={loadAgain}>
        <ScrollView>
          {plans.data?.map(({ title, data }) => (
            <View key={title}>
              <Text style={styles.title}>{title}</Text>
              {data.map((plan) => (
                <View key={plan.planId}>
                  <Divider />
                  <AipPlanItemView
                    plan={plan}
                    onPress={() => pushToAipPlanDetailScreen(navigation, { customerId, aipPlanItem: plan })}
                  />
                </View>
              ))}
              <Divider size="large" />
            </View>
          ))}
          {history}
        </ScrollView>
      </StatefulContainer>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: 16,
    paddingVertical: 14,
    fontSize: 17,
    fontWeight: fontWeights.Bold,
    color: colors.primary,
  },
  link: { alignItems: 'center', paddingVertical: 20, paddingHorizontal: 32 },
  linkText: { fontSize: 14, color: colors.content },
})

export const STACK_CONFIG = { name: AIP_PLAN_LIST, component: AipPlanListScreen }
