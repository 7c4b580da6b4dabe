/*
 * Loads the spans of finished weeks and months, lets the user pick one and shows its figures. Two
 * loads run in a chain: the first yields the periods, and the start of the current period then
 * feeds the second, which fetches the record. The kind and the choice of period live here, while
 * the bar and the card below only receive them. One state for the whole body is worked out from
 * both loads.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestMonthSummary, requestSummaryStart, requestWeekSummary } from '@/core/requests/summaries'
import { useLoad } from '@/core/useLoad'
import { useToday } from '@/platform/useNow'
import { colors, dimensions, images } from '@/res'
import { pushToShareRevenueScreen } from '@/screens/acquisition/shareRevenue/shareRevenueRoute'
import { MiravoAdvice } from '../MiravoAdvice'
import { MANAGE_SUMMARY, type ManageSummaryParams } from './manageSummaryRoute'
import { PeriodBar } from './PeriodBar'
import { SummaryCard } from './SummaryCard'
import { calcuteWeekAndMonth, type SummaryKind, type SummaryPeriod } from './summaryPeriods'

/**
 * The clock is read after the server has answered, because the arguments are evaluated in order
 * and the first one awaits.
 */
const requestPeriods = async () => calcuteWeekAndMonth(await requestSummaryStart(), new Date())
/**
 * Keyed by kind, so both requests have to accept the `start` of a period: a Monday's date for a
 * week, "YYYY-MM" for a month.
 */
const requests = { week: requestWeekSummary, month: requestMonthSummary }

/** Sums up the advisor's business in a past week or month. */
function ManageSummaryScreen({ navigation, route }: ScreenProps<ManageSummaryParams | undefined>) {
  // Opened without params, the screen starts on weeks. The param only seeds the state, so a later
  // change of it doesn't switch the kind.
  const { wantSee = 'week' } = route.params ?? {}
  const [kind, setKind] = useState<SummaryKind>(wantSee === 'week' ? 'week' : 'month')
  // One choice for each kind, so going from weeks to months and back keeps the chosen week. A
  // missing entry stands for the latest period.
  const [chosen, setChosen] = useState<{ [kind in SummaryKind]?: SummaryPeriod }>({})
  const start = useLoad(requestPeriods, useToday())
  const periods = start.data?.[kind] ?? []
  // The lists run from the oldest to the newest, so the last entry is the default. An empty list
  // leaves this undefined.
  const current = chosen[kind] ?? periods.at(-1)
  const summary = useLoad(
    async () => (current ? requests[kind](current.start) : null),
    current ? `${kind} ${current.start}` : null,
  )

  // The order matters: until the periods are there, `current` is undefined as well, and testing it
  // first would show "empty" in place of loading or an error.
  const face = () => {
    if (start.type !== 'content') return start.type
    // In the first week or month there is nothing to sum up yet.
    if (!current) return 'empty'
    // A load that succeeded without a record counts as empty.
    return summary.type === 'content' && !summary.data ? 'empty' : summary.type
  }
  return (
    <Scaffold
      useScrollViewAsBody
      titleBar={{ title: '经营小结', bottomLine: true }}
      style={styles.ground}
      scrollView={SCROLL}
    >
      {start.data && (
        <PeriodBar
          kind={kind}
          onKindChange={setKind}
          periods={periods}
          current={current}
          onChange={(period) => setChosen({ ...chosen, [kind]: period })}
        />
      )}
      <StatefulContainer type={face()} onErrorPress={start.type === 'error' ? start.load : summary.load}>
        {summary.data && <SummaryCard kind={kind} record={summary.data} />}
        <View style={styles.advice}>
          <MiravoAdvice
            text="通过晒创收，可以展示您服务的好友数量，管理的财富规模，从而展示您的专业水平。"
            banner={{
              source: images.icManageSummaryBanner,
              label: '晒创收',
              ...BANNER,
              onPress: () => pushToShareRevenueScreen(navigation),
            }}
          />
        </View>
      </StatefulContainer>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: MANAGE_SUMMARY, component: ManageSummaryScreen }

/**
 * The 56 is the advice box's margin of 16 and padding of 12, on both sides. With a screen width of
 * 390 the banner is 334 wide and 107.4 high.
 */
const BANNER = { width: dimensions.sw - 56, height: (dimensions.sw - 32) * 0.3 }

const styles = StyleSheet.create({
  ground: { backgroundColor: '#F8F8F8' },
  page: { flexGrow: 1, paddingBottom: 32 },
  advice: { marginTop: 16, marginHorizontal: 16, padding: 12, borderRadius: 8, backgroundColor: colors.white },
})

/**
 * Reads `styles` while the module loads, so it has to stay below it.
 */
const SCROLL = { contentContainerStyle: styles.page }
