/*
 * Lists the visitors page by page below three totals. Both come from the same request: each page
 * goes to the list, and the totals in it go into state for the header. An outer component supplies
 * the current day as a key, so a new day discards the totals and the loaded pages and starts
 * again. Pressing a row opens that visitor's details.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestVisitorsList, type VisitorTotals } from '@/core/requests/visitors'
import { useToday } from '@/platform/useNow'
import { colors, dimensions, fontWeights } from '@/res'
import { VisitorItemView, VisitorLine } from './VisitorItemView'
import { pushToVisitorDetailScreen } from './visitorDetailRoute'
import { VISITORS } from './visitorsRoute'

/**
 * The `total` keys must match VisitorTotals letter for letter, including `YESTODAY_NEW_COUNT`. The
 * order here is the order on the screen, and `name` doubles as the React key.
 */
const columns: { name: string; total: keyof VisitorTotals }[] = [
  { name: '昨日新增访客', total: 'YESTODAY_NEW_COUNT' },
  { name: '近7日新增访客', total: 'SEVEN_DAY_NEW_COUNT' },
  { name: '累计访客', total: 'TOTAL_COUNT' },
]

/** The visitors of the content that the advisor shared. The counts end with yesterday. */
const VisitorsScreen = (props: ScreenProps) => <Visitors key={useToday()} {...props} />

/**
 * Separate from the screen because a component can't reset its own state through a key; its parent
 * has to set it. All state that depends on the day belongs in here.
 */
function Visitors({ navigation }: ScreenProps) {
  // Null until the first page arrives, and shown as '--'. After that an empty or zero total reads
  // '0', so waiting and having no visitors look different.
  const [totals, setTotals] = useState<VisitorTotals | null>(null)
  // The totals are replaced with each page, so they follow the latest answer. A failed request
  // throws before `setTotals`, which leaves the earlier totals standing.
  const load = async ({ pageToLoad, pageSize }: PageLoad) => {
    const page = await requestVisitorsList({ PAGE_NO: String(pageToLoad), PAGE_SIZE: String(pageSize) })
    setTotals(page)
    return page
  }
  return (
    <Scaffold titleBar={{ title: '访客列表', bottomLine: true }}>
      <LoadMoreList
        onLoad={load}
        keyExtractor={({ OPEN_ID }) => OPEN_ID}
        ItemSeparatorComponent={VisitorLine}
        ListHeaderComponent={
          <View style={styles.totals}>
            {columns.map(({ name, total }, index) => (
              <View key={name} style={[styles.total, index > 0 && styles.next]}>
                <Text style={styles.name}>{name}</Text>
                <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
                  {totals ? totals[total] || '0' : '--'}
                </Text>
              </View>
            ))}
          </View>
        }
        renderFlatItem={({ item }) => (
          <VisitorItemView
            visitor={item}
            onPress={() => pushToVisitorDetailScreen(navigation, { openId: item.OPEN_ID })}
          />
        )}
      />
    </Scaffold>
  )
}

/**
 * `next` applies from the second column on, so three columns have two dividers and none at the
 * outer left. The thick bottom border of `totals` acts as the band between the figures and the
 * list.
 */
const styles = StyleSheet.create({
  totals: { flexDirection: 'row', paddingVertical: 20, borderBottomWidth: 8, borderBottomColor: colors.background },
  total: { flex: 1, alignItems: 'center', gap: 6, paddingHorizontal: dimensions.h },
  next: { borderLeftWidth: dimensions.hair, borderLeftColor: colors.disable },
  name: { fontSize: 13, color: colors.contentLight },
  value: { fontSize: 22, fontWeight: fontWeights.Semibold, fontVariant: ['tabular-nums'], color: colors.title },
})

export const STACK_CONFIG = { name: VISITORS, component: VisitorsScreen }
