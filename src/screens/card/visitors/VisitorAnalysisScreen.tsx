/*
 * Loads the counts, the visits by kind and the last week's trends together, then shows them in two
 * tabs. The screen owns the tab index and the chosen period, and builds one header that contains
 * the tab bar. Each tab gets that header and puts it at the top of its own scrolling content. The
 * visitor list is loaded separately, page by page, once its tab is mounted.
 */
import { type ReactElement, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import type { Navigation, ScreenProps } from '@/core/navigation'
import {
  requestVisitInfoCount,
  requestVisitorChartData,
  requestVisitorData,
  requestVisitorsList,
} from '@/core/requests/visitors'
import { useLoad } from '@/core/useLoad'
import { useToday } from '@/platform/useNow'
import { colors, dimensions } from '@/res'
import { AnalysisRoute } from './AnalysisTab'
import { useVisitTrends } from './useVisitTrends'
import { VisitorAnalysisHeader } from './VisitorAnalysisHeader'
import { VisitorItemView, VisitorLine } from './VisitorItemView'
import { VISITOR_ANALYSIS, type VisitorAnalysisParams } from './visitorAnalysisRoute'
import { pushToVisitorDetailScreen } from './visitorDetailRoute'

/**
 * The order is tied to `tabIndex`: 0 shows the visitor list, and another value the statistics.
 */
const tabs = [{ text: '访客列表' }, { text: '统计分析' }]

/** The visitors of the content that the advisor shared, and statistics about their visits. */
function VisitorAnalysisScreen({ navigation, route }: ScreenProps<VisitorAnalysisParams | undefined>) {
  // The route param is only the starting value. Later changes to the params don't move the tab.
  const [tabIndex, setTabIndex] = useState<number>(route.params?.tabIndex ?? 0)
  const { type, data, load } = useLoad(requestAnalysis, useToday())
  // Called before the data is there, since hooks must run on every render; `week` is undefined
  // until then. Because the state sits here and not in the tab, the chosen period survives a
  // switch to the list and back.
  const trends = useVisitTrends(data?.week)
  // Stays undefined until the data has arrived, so neither tab is mounted before that. Only one
  // tab is mounted at a time, and the list is therefore built anew on returning to it.
  const header = data && (
    <>
      <VisitorAnalysisHeader visitorData={data.counts} />
      <View style={styles.band} />
      <KQTabBar bottomLine tabs={tabs} tabWidth={dimensions.sw / 2} index={tabIndex} onTabChange={setTabIndex} />
    </>
  )
  return (
    <Scaffold titleBar={{ title: '访客', bottomLine: true }}>
      <StatefulContainer type={type} onErrorPress={() => void load()}>
        {data &&
          header &&
          (tabIndex === 0 ? (
            <VisitorListRoute navigation={navigation} header={header} />
          ) : (
            <AnalysisRoute header={header} visitInfoCount={data.visits} trends={trends} />
          ))}
      </StatefulContainer>
    </Scaffold>
  )
}

async function requestAnalysis() {
  // The requests run at the same time, and one failure rejects the whole load, so the screen never
  // shows part of the figures. The '7' must stay in step with `useVisitTrends`, which takes that
  // period from here and doesn't request it.
  const [counts, visits, week] = await Promise.all([
    requestVisitorData(),
    requestVisitInfoCount(),
    requestVisitorChartData({ DAYS: '7' }),
  ])
  return { counts, visits, week }
}

function VisitorListRoute({ navigation, header }: { navigation: Navigation; header: ReactElement }) {
  // The request takes its page number and size as strings. OPEN_ID serves as the list's key, so a
  // visitor should appear only once across the pages.
  const load = ({ pageToLoad, pageSize }: PageLoad) =>
    requestVisitorsList({ PAGE_NO: String(pageToLoad), PAGE_SIZE: String(pageSize) })
  return (
    <LoadMoreList
      onLoad={load}
      pageSize={30}
      disableRefreshControl
      keyExtractor={({ OPEN_ID }) => OPEN_ID}
      ListHeaderComponent={header}
      ItemSeparatorComponent={VisitorLine}
      renderFlatItem={({ item }) => (
        <VisitorItemView
          hasTimes
          visitor={item}
          onPress={() => pushToVisitorDetailScreen(navigation, { openId: item.OPEN_ID })}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({ band: { height: 8, backgroundColor: colors.background } })

export const STACK_CONFIG = { name: VISITOR_ANALYSIS, component: VisitorAnalysisScreen }
