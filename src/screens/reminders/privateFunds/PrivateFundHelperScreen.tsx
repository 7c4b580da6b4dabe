/*
 * Lists news about private fund orders page by page, each entry leading to the customer it
 * concerns. The list component asks for a page, the loader fetches it and brings the reply into
 * the form the list expects, and a row renders each entry. The screen itself keeps no state.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type PrivateFundHelpRow, requestPrivateFundHelp } from '@/core/requests/assistant'
import { colors, dimensions, fontWeights } from '@/res'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { PRIVATE_FUND_HELPER } from './privateFundRoutes'

/** News about the friends' orders of private funds. */
function PrivateFundHelperScreen({ navigation }: ScreenProps) {
  // The row gets its press handler from here, so that it needs no navigation. The entry's
  // `customerId` is what the customer screen takes as `userId`.
  return (
    <Scaffold titleBar={{ title: '私募帮手', bottomLine: true }}>
      <LoadMoreList
        onLoad={loadProgress}
        renderFlatItem={({ item }) => (
          <HelpRow item={item} onPress={() => pushToCustomerDetailScreen(navigation, { userId: item.customerId })} />
        )}
      />
    </Scaffold>
  )
}

/**
 * The request takes its page number and size as strings. A reply without rows becomes an empty
 * page, so the list always receives an array. A failed request isn't caught here and rejects to
 * the list.
 */
async function loadProgress({ pageToLoad, pageSize }: PageLoad) {
  const { total, rows } = await requestPrivateFundHelp(String(pageToLoad), String(pageSize))
  return { total, rows: rows ?? [] }
}

/**
 * The lines for money and remark have captions that come with the data. Each needs both its
 * caption and its value: "份额" with "100" gives "份额：100", and if either is the empty string the
 * line is left out, so no lone colon appears.
 */
function HelpRow({ item, onPress }: { item: PrivateFundHelpRow; onPress: () => void }) {
  const { customerName, time, title, moneyOption, money, remarkOption, remark } = item
  return (
    <KQTouchableOpacity activeOpacity={0.6} onPress={onPress}>
      <View style={styles.row}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.name}>
            {customerName}
          </Text>
          <Text style={styles.time}>{time}</Text>
        </View>
        <Text style={styles.text}>提醒事宜：{title}</Text>
        {moneyOption !== '' && money !== '' && <Text style={styles.text}>{`${moneyOption}：${money}`}</Text>}
        {remark !== '' && remarkOption !== '' && <Text style={styles.text}>{`${remarkOption}：${remark}`}</Text>}
      </View>
      <Divider />
    </KQTouchableOpacity>
  )
}

/**
 * The name is the same constant that the push function in `privateFundRoutes` uses; the two must
 * agree for the screen to be reached.
 */
export const STACK_CONFIG = { name: PRIVATE_FUND_HELPER, component: PrivateFundHelperScreen }

/**
 * The name takes the width that the time leaves, and is cut to one line when it is too long.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: 14, paddingHorizontal: dimensions.h },
  head: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, marginRight: 12, fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  time: { fontSize: 12, fontVariant: ['tabular-nums'], color: colors.subtitle },
  text: { marginTop: 6, fontSize: 14, lineHeight: 20, color: colors.content },
})
