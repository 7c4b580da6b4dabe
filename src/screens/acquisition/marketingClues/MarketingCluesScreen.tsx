/*
 * Lists the shared items page by page under a card of totals, and opens the details of the one
 * pressed. The totals come from a query and the list from its own requests, so either can fail
 * without the other. Two things decide the header: whether the first page had rows and how the
 * totals query stands.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type ClueTotals, requestClueList, useQueryClueTotal } from '@/core/requests/clues'
import { colors, dimensions, fontWeights } from '@/res'
import { MarketClueView } from './MarketClueView'
import { MARKETING_CLUES, pushToMarketingCluesDetailScreen } from './marketingCluesRoute'

/** Everything that the advisor has shared, with the numbers of views. */
function MarketingCluesScreen({ navigation }: ScreenProps) {
  // After a failed refetch, older totals can still be here, and then the card keeps showing them.
  const { data: totals, isError, refetch } = useQueryClueTotal()
  // Starts as true, so the totals stay hidden until a first page with rows has come.
  const [isEmpty, setIsEmpty] = useState(true)
  // Serves first loads, refreshes and later pages alike. The refetch of the totals isn't awaited
  // and doesn't hold up the page.
  const load = async ({ pageToLoad, pageSize }: PageLoad) => {
    // The totals show no error of their own, so they load again with the list.
    if (isError) void refetch()
    // A failure is thrown on to the list and leaves isEmpty as it was.
    const page = await requestClueList({ page: String(pageToLoad), rows: String(pageSize) })
    // Page 1 alone decides: an empty later page means the end of the list, not an empty list.
    if (pageToLoad === 1) setIsEmpty(page.rows.length === 0)
    return page
  }
  // While the totals are pending, the card shows with dashes. If they failed and none are held, a
  // plain gap takes its place.
  const header = totals || !isError ? <ClueTotalsCard totals={totals} /> : <View style={styles.top} />
  // A clue is identified by type, id and planId together. isLast is worked out against the loaded
  // clues, so the round bottom corners move down as pages are added.
  return (
    <Scaffold titleBar={{ title: '营销线索' }} safeAreaStyle={styles.ground}>
      <LoadMoreList
        onLoad={load}
        keyExtractor={({ type, id, planId }) => `${type}/${id}/${planId}`}
        ListHeaderComponent={isEmpty ? null : header}
        renderFlatItem={({ item, index }, clues) => (
          <MarketClueView
            clue={item}
            isFirst={index === 0}
            isLast={index === clues.length - 1}
            onPress={() => pushToMarketingCluesDetailScreen(navigation, item)}
          />
        )}
      />
    </Scaffold>
  )
}

/**
 * Passes undefined for all four figures while there are no totals, which show turns into dashes.
 */
const ClueTotalsCard = ({ totals }: { totals: ClueTotals | undefined }) => (
  <View style={styles.totals}>
    <Total title="本周转发" ofWeek={totals?.shareOfWeekNum} name="累计分享" ofAll={totals?.shareOfTotalNum} />
    <View style={styles.line} />
    <Total title="本周查看" ofWeek={totals?.viewOfWeekNum} name="累计查看" ofAll={totals?.ViewOfTotalNum} />
  </View>
)

/** Undefined until the totals have come. Null means that the server left the figure out. */
type Figure = number | null | undefined
/**
 * Undefined gives "--", null gives 0, and a number such as 12 stays 12.
 */
const show = (figure: Figure) => (figure === undefined ? '--' : (figure ?? 0))
type TotalProps = { title: string; ofWeek: Figure; name: string; ofAll: Figure }

const Total = ({ title, ofWeek, name, ofAll }: TotalProps) => (
  <View style={styles.total}>
    <Text style={styles.title}>{title}</Text>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.figure}>
      {show(ofWeek)}
    </Text>
    <Text style={styles.ofAll}>
      {name} {show(ofAll)}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.background },
  top: { height: dimensions.h },
  totals: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: dimensions.h,
    paddingVertical: 16,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  line: { width: dimensions.hair, height: 56, backgroundColor: colors.disable },
  total: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  title: { fontSize: 13, color: colors.contentLight },
  figure: { fontSize: 28, lineHeight: 36, fontWeight: fontWeights.Semibold, color: colors.title },
  ofAll: { fontSize: 12, color: colors.subtitle },
})

export const STACK_CONFIG = { name: MARKETING_CLUES, component: MarketingCluesScreen }
