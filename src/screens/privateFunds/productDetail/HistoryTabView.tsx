/*
 * Shows a fund's history under two tabs, returns first and net values second. The returns come in
 * as a finished list and are cut to a short preview here, while the net values come in as a query
 * result, so QueryResultView stands between them and their rows. Both previews end in a button
 * that calls back to the parent, which decides where to go; this view keeps no state and requests
 * nothing.
 */
import { Fragment } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { QueryResultView } from '@/components/lists/QueryResultView'
import type { QueryResult } from '@/components/lists/queryResult'
import type { PrivateNavPoint } from '@/core/requests/privatePerformance'
import { colors } from '@/res'
import { NetValueHead, NetValueRow, RateHead, RateRow } from './historyRows'
import { NoData } from './NoData'
import type { PrivateRateItem } from './privateProductRules'
import { TwoTabs } from './TwoTabs'

/** The screen of all returns shows the others. */
const RATES = 4

/**
 * rateList is plain data, so the first tab can only be filled or empty. navList carries the state
 * of its request too, and the second tab has to cope with that.
 */
type HistoryTabViewProps = {
  rateList: PrivateRateItem[]
  navList: QueryResult<PrivateNavPoint[]>
  onMoreIncome: () => void
  onMoreValue: () => void
}

/** A fund's returns and its latest net values. */
export function HistoryTabView({ rateList, navList, onMoreIncome, onMoreValue }: HistoryTabViewProps) {
  // With six rates the first four are shown, with three all three, since slice stops at the end of
  // the list. The title is the key, so titles must differ within the list.
  const returns = () => (
    <>
      <RateHead />
      {rateList.slice(0, RATES).map((item) => (
        <Fragment key={item.title}>
          <RateRow {...item} />
          <Divider />
        </Fragment>
      ))}
      <More onPress={onMoreIncome} />
    </>
  )
  // Nothing is cut here: as many rows appear as the query delivered. valueDate is the key, so it
  // must be unique among the points.
  const values = (points: PrivateNavPoint[]) => (
    <>
      <NetValueHead />
      {points.map((point) => (
        <Fragment key={point.valueDate}>
          <NetValueRow {...point} />
          <Divider />
        </Fragment>
      ))}
      <More onPress={onMoreValue} />
    </>
  )
  // Index 0 is the returns tab and every other index falls through to the net values. An empty
  // rateList gives the placeholder without the button for more.
  const renderTab = (index: number) => {
    if (index === 0) return rateList.length > 0 ? returns() : <NoData />
    return (
      <QueryResultView
        result={navList}
        loadingStyle={styles.loading}
        isEmpty={(points) => points.length === 0}
        renderContent={values}
      />
    )
  }
  return <TwoTabs titles={['历史收益', '历史净值']} renderTab={renderTab} />
}

function More({ onPress }: { onPress: () => void }) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.more} onPress={onPress}>
      <Text style={styles.moreText}>查看更多</Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  // The height of the usual four values, so that the page doesn't jump when they arrive.
  loading: { height: 264 },
  more: { height: 48, justifyContent: 'center', alignItems: 'center', backgroundColor: colors.white },
  moreText: { fontSize: 14, color: colors.primary },
})
