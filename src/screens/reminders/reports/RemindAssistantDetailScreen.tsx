/*
 * Loads the debit reminders for the payDate in the route and lists them under a header that
 * explains the reminder. The state from useLoad is narrowed by face, which also inspects the
 * reply, and StatefulContainer receives the result. Each row is a RemindCustomerView whose press
 * opens the customer. The error state retries through load, while pulling down goes through
 * refresh.
 */
import { FlashList } from '@shopify/flash-list'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestRemindAssistantDetail } from '@/core/requests/reminders'
import { useLoad } from '@/core/useLoad'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, dimensions, fontWeights } from '@/res'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { RemindCustomerView } from './RemindCustomerView'
import { type AssistantDetailParams, REMIND_ASSISTANT_DETAIL } from './remindReportRoutes'

/** The friends whose automatic investments are paid on the day after a reminder. */
function RemindAssistantDetailScreen({ navigation, route }: ScreenProps<AssistantDetailParams>) {
  // The header sentence calls payDate "tomorrow", so the caller has to pass the day after the
  // reminder. The title also comes from the route, whereas the date under it comes from the reply.
  const { payDate, title } = route.params
  const { type, data: report, load, refresh } = useLoad(() => requestRemindAssistantDetail({ payDate }))
  const pull = useOnRefresh(refresh)
  // Refines the loading state into what the page shows. A loaded reply whose data is missing
  // becomes 'error', an empty array becomes 'empty', and one or more rows give 'content'.
  const face = () => {
    // Until loading has succeeded the state passes through unchanged; judging the absent report
    // first would turn it into an error.
    if (type !== 'content') return type
    if (!report?.data) return 'error'
    return report.data.length > 0 ? 'content' : 'empty'
  }
  return (
    <Scaffold titleBar={{ title: '提醒详情', bottomLine: true }}>
      <StatefulContainer type={face()} onErrorPress={load}>
        <FlashList
          data={report?.data}
          refreshControl={<KQRefreshControl {...pull} />}
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <View style={styles.head}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.date}>{report?.curDate}</Text>
              <Text style={styles.text}>
                明天（{payDate}）上午10:00，您将有好友进行定投扣款。请与好友及时沟通以确保扣款成功。
              </Text>
              <Text style={styles.text}>以下为明天执行定投计划的好友信息：</Text>
              <Divider style={styles.line} />
            </View>
          }
          ItemSeparatorComponent={Separator}
          renderItem={({ item }) => (
            <RemindCustomerView
              remind={item}
              onPress={({ USER_ID }) => pushToCustomerDetailScreen(navigation, { userId: USER_ID })}
            />
          )}
        />
      </StatefulContainer>
    </Scaffold>
  )
}

/**
 * Defined outside the screen so that its identity is stable. A component created during rendering
 * would be a new type each time, and React would remount the separators.
 */
const Separator = () => <Divider wingLeft={dimensions.h} />

export const STACK_CONFIG = { name: REMIND_ASSISTANT_DETAIL, component: RemindAssistantDetailScreen }

const styles = StyleSheet.create({
  list: { paddingBottom: 32 },
  head: { paddingTop: 20 },
  title: { fontSize: 18, fontWeight: fontWeights.Bold, textAlign: 'center', color: colors.title },
  date: { marginTop: 8, fontSize: 13, textAlign: 'center', color: colors.content },
  text: { marginTop: 16, marginHorizontal: dimensions.h, fontSize: 14, lineHeight: 22, color: colors.content },
  line: { marginTop: 16 },
})
