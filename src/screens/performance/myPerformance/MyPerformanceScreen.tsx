/*
 * Shows the advisor's achievements as an endless list, with a button in the title bar that
 * explains the figures. The query result goes to InfiniteQueryListContainer, which hands back the
 * items, the refresh control, the footer and the callback for the end of the list; this screen
 * only connects them to FlashList. The dialog is mounted beside the content and opened through a
 * ref.
 */
import { FlashList } from '@shopify/flash-list'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Divider } from '@/components/Divider'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { InfiniteQueryListContainer } from '@/components/lists/InfiniteQueryListContainer'
import { Scaffold } from '@/components/Scaffold'
import { useInfiniteQueryAchievements } from '@/core/requests/performance'
import { stylez } from '@/res'
import { MY_PERFORMANCE } from './myPerformanceRoute'
import { PerformanceItemView } from './PerformanceItemView'

/**
 * The line break separates the two rules. Under the older one an investment of 100 with a factor
 * of 0.5 counts as 50.
 */
const EXPLANATION = '2024年起，显示的为新增投资规模\n2024年之前，显示的业绩规模，业绩规模=投资规模*折标系数'

/** The new investments of the advisor's friends, month by month. */
function MyPerformanceScreen() {
  const dialog = useRef<DialogModalHandle>(null)
  const achievements = useInfiniteQueryAchievements()

  const explain = () => {
    // The button closes the dialog through the same ref that opened it.
    const button = { text: '我知道了', textStyle: styles.button, onPress: () => dialog.current?.dismiss() }
    dialog.current?.show({
      dialogView: { message: EXPLANATION, messageTextStyle: styles.explanation, buttons: [button] },
    })
  }
  return (
    <Scaffold
      titleBar={{ title: '我的业绩', actions: [{ text: '说明', onPress: explain }] }}
      style={stylez.bgBackground}
      modals={<DialogModal ref={dialog} />}
    >
      <InfiniteQueryListContainer
        result={achievements}
        style={stylez.flex1}
        renderContent={({ items, refreshControl, footerView, onEndReached }) => (
          <FlashList
            data={items}
            keyExtractor={({ dataMonth }, index) => `${dataMonth}${index}`}
            renderItem={({ item }) => <PerformanceItemView item={item} />}
            refreshControl={refreshControl}
            ListHeaderComponent={<Divider contentStyle={styles.space} />}
            ListFooterComponent={<View>{footerView}</View>}
            onEndReached={onEndReached}
          />
        )}
      />
    </Scaffold>
  )
}

/**
 * The header is a divider without its top border, used purely as a space of 15 above the first
 * month.
 */
const styles = StyleSheet.create({
  explanation: { textAlign: 'justify' },
  button: { color: '#3964CB' },
  space: { height: 15, borderTopWidth: 0 },
})

export const STACK_CONFIG = { name: MY_PERFORMANCE, component: MyPerformanceScreen }
