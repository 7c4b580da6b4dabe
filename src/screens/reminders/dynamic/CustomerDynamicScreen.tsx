import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { KQIndicator } from '@/components/KQIndicator'
import type { LoadMoreListController } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import { PagerTabBar } from '@/components/tabs/PagerTabBar'
import { AppEvents, EventBus } from '@/core/appEvents'
import type { ScreenProps } from '@/core/navigation'
import { requestUnReadCount, updateAllMessageState } from '@/core/requests/dynamics'
import { type RemindItem, updateReadState } from '@/core/requests/reminders'
import { useLoad } from '@/core/useLoad'
import { useToday } from '@/platform/useNow'
import { dimensions } from '@/res'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { pushToCustomersDynamicInfoWeb } from '@/web/fixedPages'
import { CustomerDynamicRoute } from './CustomerDynamicTab'
import { CUSTOMER_DYNAMIC, type CustomerDynamicParams } from './customerDynamicRoute'
import { openReminder } from './openReminder'
import { RemindAssistantRoute } from './RemindAssistantTab'

/** Two tabs: reminders, and the friends' trades. */
function CustomerDynamicScreen({ navigation, route }: ScreenProps<CustomerDynamicParams>) {
  const [index, setIndex] = useState(route.params.index ?? 0)
  const reminders = useReminders()
  const { unread } = reminders

  const readAll = reminders.isReadingAll
    ? { customElement: <KQIndicator size="small" />, accessibilityLabel: '正在标记已读' }
    : { longText: '全部已读', textSize: 14, onPress: reminders.readAll }
  return (
    <Scaffold titleBar={{ title: '动态', actions: index === 0 ? [readAll] : [] }}>
      <TabView
        lazy
        navigationState={{
          index,
          routes: [
            { key: 'reminders', title: unread > 0 ? `提醒助手(${unread})` : '提醒助手' },
            { key: 'friends', title: '好友动态' },
          ],
        }}
        onIndexChange={setIndex}
        initialLayout={{ width: dimensions.sw }}
        commonOptions={{ labelStyle: styles.label }}
        renderScene={({ route: { key } }) =>
          key === 'reminders' ? (
            <RemindAssistantRoute
              controller={reminders.list}
              onPress={(reminder) => {
                if (!reminder.isRead) reminders.read(reminder)
                openReminder(navigation, reminder)
              }}
            />
          ) : (
            <CustomerDynamicRoute
              onInfoPress={() => pushToCustomersDynamicInfoWeb(navigation)}
              onCustomerPress={({ userId }) => pushToCustomerDetailScreen(navigation, { userId })}
            />
          )
        }
        renderTabBar={(props) => <PagerTabBar {...props} indicatorStyle={styles.indicator} />}
      />
    </Scaffold>
  )
}

/** The reminders and how many are unread. */
function useReminders() {
  const list = useRef<LoadMoreListController<RemindItem>>(null)
  const { data: counts, change, refresh } = useLoad(requestUnReadCount, useToday(), { keepsLast: true })
  const [isReadingAll, setIsReadingAll] = useState(false)

  const showAsRead = (isMeant: (reminder: RemindItem) => boolean) => {
    const rows = list.current?.getListData() ?? []
    list.current?.setListData(rows.map((row) => (isMeant(row) ? { ...row, isRead: true } : row)))
    EventBus.emit(AppEvents.OnUnreadMessageChanged)
  }
  const read = ({ id }: RemindItem) => {
    change((now) => ({ ...now, remindUnRead: now.remindUnRead - 1 }))
    showAsRead((row) => row.id === id)
    // If it fails, the reminder is unread again at the next visit.
    updateReadState(id).then(refresh, () => {})
  }
  const readAll = async () => {
    setIsReadingAll(true)
    const isDone = await updateAllMessageState({ type: '2' }).then(
      () => true,
      () => false, // the advisor can press the button again
    )
    setIsReadingAll(false)
    if (!isDone) return
    change((now) => ({ ...now, remindUnRead: 0 }))
    showAsRead(() => true)
    // A count that was asked for earlier would bring the old number back.
    void refresh()
  }
  return { list, unread: counts?.remindUnRead ?? 0, isReadingAll, read, readAll }
}

export const STACK_CONFIG = { name: CUSTOMER_DYNAMIC, component: CustomerDynamicScreen }

const TAB_WIDTH = dimensions.sw / 2

const styles = StyleSheet.create({
  label: { fontSize: 16, textAlign: 'center' },
  indicator: { width: TAB_WIDTH / 3, marginHorizontal: TAB_WIDTH / 3 },
})
