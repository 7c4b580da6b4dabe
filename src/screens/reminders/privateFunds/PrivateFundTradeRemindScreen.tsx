/*
 * Lists reminders about held private funds as cards, loaded page by page. A press opens the detail
 * screen with the kind and the id of the reminder.
 */
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestPrivateFundSubsist } from '@/core/requests/assistant'
import { stylez } from '@/res'
import { ItemView } from './ItemView'
import { PRIVATE_FUND_TRADE_REMIND, pushToPrivateRemindScreen } from './privateFundRoutes'

/** News about the private funds that friends hold. */
function PrivateFundTradeRemindScreen({ navigation }: ScreenProps) {
  // The row's `bustype` becomes the `code` of the detail screen, where it decides which texts are
  // shown.
  return (
    <Scaffold titleBar={{ title: '私募存续提醒' }} style={stylez.bgBackground}>
      <LoadMoreList
        onLoad={loadReminders}
        renderFlatItem={({ item }) => (
          <ItemView
            item={item}
            onPress={() => pushToPrivateRemindScreen(navigation, { code: item.bustype, remindId: item.id })}
          />
        )}
      />
    </Scaffold>
  )
}

/**
 * Turns the page numbers into the strings the request takes, and renames `list` to the `rows` that
 * the list component reads.
 */
async function loadReminders({ pageToLoad, pageSize }: PageLoad) {
  const { total, list } = await requestPrivateFundSubsist(String(pageToLoad), String(pageSize))
  return { total, rows: list }
}

export const STACK_CONFIG = { name: PRIVATE_FUND_TRADE_REMIND, component: PrivateFundTradeRemindScreen }
