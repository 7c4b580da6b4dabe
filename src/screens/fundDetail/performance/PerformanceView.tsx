/*
 * Puts the three performance tables under a tab bar and shows the one whose index is selected.
 * Their views stay mounted while hidden, so a table keeps its state across a change of tab: long
 * stages that were unfolded are still unfolded on return.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import type { Navigation } from '@/core/navigation'
import { colors, dimensions } from '@/res'
import { FundPerformanceView } from './FundPerformanceView'
import { HistoryNetView } from './HistoryNetView'
import { IncreaseView } from './IncreaseView'

/**
 * The order is tied to the index checks in the view: 0 is the returns, 1 the history and 2 the
 * yearly returns. Move a title and its view together.
 */
const TABS = ['业绩表现', '历史净值', '年度涨幅'].map((text) => ({ text, textStyle: { fontSize: 16 } }))

type PerformanceViewProps = { fundCode: string; fundName: string; fundType: string; navigation: Navigation }

/** Three tables in tabs. All are loaded at once, and the section is as high as the selected one. */
export function PerformanceView({ fundCode, fundName, fundType, navigation }: PerformanceViewProps) {
  const [tab, setTab] = useState(0)
  return (
    <View style={styles.section}>
      <KQTabBar
        tabs={TABS}
        tabWidth={dimensions.sw / TABS.length}
        index={tab}
        onTabChange={setTab}
        bottomLine
        indicatorWidthEqualTabWidth
        indicatorStyle={styles.indicator}
      />
      <View style={tab !== 0 && styles.hidden}>
        <FundPerformanceView fundCode={fundCode} fundType={fundType} />
      </View>
      <View style={tab !== 1 && styles.hidden}>
        <HistoryNetView fundCode={fundCode} fundName={fundName} navigation={navigation} />
      </View>
      <View style={tab !== 2 && styles.hidden}>
        <IncreaseView fundCode={fundCode} fundType={fundType} />
      </View>
    </View>
  )
}

/**
 * `display: 'none'` takes a view out of the layout. Hiding it by opacity would keep the height of
 * all three tables.
 */
const styles = StyleSheet.create({
  section: { backgroundColor: colors.white },
  indicator: { height: 1 },
  hidden: { display: 'none' },
})
