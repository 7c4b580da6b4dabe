/*
 * Loads a fund's detail and its trade rule side by side and shows one of three views, chosen by
 * fundStateOf. The detail decides what the page shows, while the rule only feeds the trade status.
 * Chart data is requested after the detail has proved the fund to be ordinary. The inline chart
 * and the full-screen one draw on the same charts object, so both follow one chosen period.
 */
import { StyleSheet } from 'react-native'
import { ScrollView } from '@/components/basics'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { RefreshWrapper } from '@/components/lists/RefreshWrapper'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestFundDetailInfo, requestFundTradeRule } from '@/core/requests/funds'
import { useLoad } from '@/core/useLoad'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, dimensions, stylez } from '@/res'
import { BottomBar } from './BottomBar'
import { CurrencyFundView } from './CurrencyFundView'
import { FullChartModal } from './charts/FullChartModal'
import { usePerformanceCharts } from './charts/usePerformanceCharts'
import { SINGLE_FUND_DETAIL, type SingleFundDetailParams } from './fundDetailRoute'
import { fundStateOf, tradeStatus } from './fundDetailRules'
import { NormalFundView } from './NormalFundView'
import { FundSubscribeView } from './subscribe/FundSubscribeView'

export function SingleFundDetailScreen({ navigation, route }: ScreenProps<SingleFundDetailParams>) {
  const { fundCode } = route.params
  // Called for every kind of fund, because a hook may not depend on the loaded state. It is begin,
  // called in the loader below, that sets the charts going.
  const charts = usePerformanceCharts(fundCode)
  const {
    type,
    data: detail,
    load,
    refresh,
  } = useLoad(async () => {
    const loaded = await requestFundDetailInfo({ fundCode })
    // The charts start as soon as the reply is known, without waiting for a render. A reply
    // without a record is returned as it is, and the page then shows the "empty" notice instead of
    // blank content.
    if (loaded && fundStateOf(loaded) === 'ordinary') charts.begin()
    return loaded
  })
  // The page is shown without the trade rule if that fails to load.
  const rule = useLoad(() => requestFundTradeRule({ fundCode }), '', { keepsLast: true })
  // One pull reloads both requests, joined into a single promise that is fulfilled when both are
  // done.
  const { refreshing, onRefresh } = useOnRefresh(() => Promise.all([refresh(), rule.refresh()]))
  // After an error the detail goes through load, while the rule is merely refreshed. Neither
  // promise is awaited, which void makes explicit.
  const loadAgain = () => {
    void load()
    void rule.refresh()
  }

  const fundState = detail && fundStateOf(detail)
  // A name given by the route wins over the one in the detail, which fills in when the route has
  // none.
  const fundName = route.params.fundName || detail?.fundName || ''
  // Stays empty until there is a detail, so each "fund &&" below also keeps the views, the bottom
  // bar and the modal from rendering too early. The status is worked out on each render and so
  // changes when the trade rule arrives after the detail.
  const fund = detail && { detail, fundCode, fundName, status: tradeStatus(detail, rule.data), navigation }
  return (
    <Scaffold titleBar={{ title: '产品详情' }} useGradientBackfround>
      <RefreshWrapper>
        <ScrollView
          style={styles.page}
          refreshControl={
            <KQRefreshControl
              style={stylez.bgTransparent}
              tintColor={colors.white}
              refreshing={refreshing}
              onRefresh={onRefresh}
            />
          }
        >
          <StatefulContainer
            type={type === 'content' && !detail ? 'empty' : type}
            style={styles.notice}
            onErrorPress={loadAgain}
          >
            {fund && fundState === 'subscribing' && <FundSubscribeView {...fund} />}
            {fund && fundState === 'money' && <CurrencyFundView {...fund} />}
            {fund && fundState === 'ordinary' && <NormalFundView {...fund} chart={charts.inline} />}
          </StatefulContainer>
        </ScrollView>
      </RefreshWrapper>
      {fund && <BottomBar {...fund} />}
      {fund && fundState === 'ordinary' && (
        <FullChartModal {...charts.full} {...{ fundName, fundCode }} fundType={fund.detail.fundType} />
      )}
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: SINGLE_FUND_DETAIL, component: SingleFundDetailScreen }

const styles = StyleSheet.create({
  page: { width: dimensions.sw },
  notice: { minHeight: 500, backgroundColor: colors.white },
})
