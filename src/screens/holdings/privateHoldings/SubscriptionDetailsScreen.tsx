/*
 * Shows one purchase: a summary, a chart of net values, a list of facts and links to the product
 * and its documents. Two loads run apart from each other, one for the purchase and one for the
 * chart's chosen period, so a failed chart leaves the rest readable. The purchase decides whether
 * the page has content at all. Retrying or refreshing it goes through withChart, which gives the
 * chart another chance as well.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { useChosenPeriod } from '@/components/charts/usePeriodResults'
import { Divider } from '@/components/Divider'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { SegmentedControlNext } from '@/components/tabs/SegmentedControlNext'
import { NETWORK_BUSYNESS } from '@/core/http/errors'
import type { ScreenProps } from '@/core/navigation'
import { type PrivateSubscriptionDetail, requestSmProductDetail } from '@/core/requests/holdings'
import { requestPrivateProductPerformance, toNavPoints } from '@/core/requests/privatePerformance'
import { useLoad } from '@/core/useLoad'
import { formatMoney } from '@/platform/formatters'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, dimensions, fontWeights, images } from '@/res'
import { pushToPrivateAppointProductDetailScreen } from '@/screens/privateFunds/productDetail/privateAppointProductDetailRoute'
import { FactRow } from '../FactRow'
import { isNeedToHideByProductName } from '../holdDetail/holdingRules'
import { pushToInformationDisclosureScreen } from '../informationDisclosure/informationDisclosureRoute'
import { NetvalueChart } from './NetvalueChart'
import { drawableValues, netValueDay, subscriptionFacts } from './privateHoldingRules'
import { SUBSCRIPTION_DETAILS, type SubscriptionDetailsParams } from './subscriptionDetailsRoute'

/** One purchase of a private fund. */
function SubscriptionDetailsScreen({ navigation, route }: ScreenProps<SubscriptionDetailsParams>) {
  // The friend's ids are used for the purchase only; the chart needs just the productId and the
  // period.
  const { fundName = '', productId, investmentId, userId, idCardNo = '' } = route.params
  // The same request serves the first load, the retry and the refresh.
  const { type, data, load, refresh } = useLoad(() =>
    requestSmProductDetail({
      productId,
      productType: '0',
      investmentId,
      CUSTOMER_USER_ID: userId,
      CUSTOMER_IDCARD_NO: idCardNo,
    }),
  )
  // Called with the code of the chosen period, starting with "5". The rows become points, which
  // drawableValues puts in the chart's order, or replaces with null when they make no line.
  const chart = useChosenPeriod(EVERYTHING, async (dateFalg) => {
    const { rows, isListed } = await requestPrivateProductPerformance({ productId, dateFalg })
    // An answer without a list is turned into an error, so that it isn't taken for a period
    // without prices.
    if (!isListed) throw new Error(NETWORK_BUSYNESS)
    return drawableValues(toNavPoints(rows))
  })
  /** Loading the purchase again also reloads a chart that has failed. */
  const withChart = (loadDetail: () => Promise<void>) => () => {
    // There may be no reload to call, hence the "?.". It isn't awaited: the returned promise
    // covers the purchase alone, and a slow chart doesn't hold it up.
    chart.result.reload?.()
    return loadDetail()
  }
  const { refreshing, onRefresh } = useOnRefresh(withChart(refresh))
  // The note about the price is opened through this ref, because the dialog is mounted by the
  // Scaffold and the touch happens in Summary.
  const dialog = useRef<DialogModalHandle>(null)

  const openProduct = () => pushToPrivateAppointProductDetailScreen(navigation, { productId })
  // The link to the product appears only once the purchase has loaded and says that there is a
  // detail page.
  const actions = data?.hasDetail ? [{ longText: '产品详情', onPress: openProduct }] : []
  // A load that ends without data counts as 'empty', and the content is built only when data
  // exists, so Summary and Facts can rely on it. The period is the chart's key: another period
  // mounts a new chart, which draws its line afresh. Codes start at 1 and tabs at 0, so "5"
  // selects index 4 and touching index 0 chooses "1".
  return (
    <Scaffold
      titleBar={{ title: fundName, bottomLine: true, actions }}
      modals={<DialogModal ref={dialog} dialogView={priceNote} />}
    >
      <StatefulContainer type={type === 'content' && !data ? 'empty' : type} onErrorPress={withChart(load)}>
        {data && (
          <ScrollView
            contentContainerStyle={styles.content}
            refreshControl={<KQRefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
          >
            <Summary
              detail={data}
              isHidden={isNeedToHideByProductName(fundName)}
              onPricePress={() => dialog.current?.show()}
            />
            <Divider size="large" />
            <Text style={styles.heading}>净值走势</Text>
            <Divider />
            <View style={styles.chart}>
              <NetvalueChart
                key={chart.period}
                values={chart.result.data ?? []}
                chartState={chart.result.state}
                buyDates={data.productOpenDate}
                onReload={chart.result.reload}
              />
            </View>
            <SegmentedControlNext
              values={periods}
              selectedIndex={Number(chart.period) - 1}
              onValueChange={(_value, index) => chart.choose(String(index + 1))}
              tintColor={colors.white}
              selectTextColor={colors.primary}
              unSelectTextColor={colors.content}
              style={styles.periods}
            />
            <Divider size="large" />
            <Facts detail={data} />
            <FactRow
              label="产品信息披露"
              value="查看详情"
              onPress={() => pushToInformationDisclosureScreen(navigation, { productId })}
            />
          </ScrollView>
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

/** By the server's codes "1" to "5". */
const periods = ['近1月', '近3月', '近6月', '近1年', '成立以来'].map((label) => ({ label }))
/**
 * The code of the last label above, the whole time since the start. It must follow if the labels
 * are reordered, since a code is the label's index plus 1.
 */
const EVERYTHING = '5'

/**
 * Kept outside the component, so each render passes the same object.
 */
const priceNote = {
  message: '此净值已扣除管理费、托管费，未扣除管理人计提业绩报酬。',
  buttons: [{ text: '我知道了' }],
}

/**
 * isHidden is worked out by the screen from the fund's name, since the detail isn't asked for it
 * here.
 */
type SummaryProps = { detail: PrivateSubscriptionDetail; isHidden: boolean; onPricePress: () => void }

/**
 * Hiding covers the market value, the shares held, the latest price and its day, but not the
 * shares already redeemed.
 */
function Summary({ detail, isHidden, onPricePress }: SummaryProps) {
  const { marketValue, holdShare, redeemShare, endNav, endNavDate } = detail
  // A market value that is missing or 0 also gives "--", while the shares held are formatted as
  // they come. A date of "2024-03-15" makes the label "最新净值(03-15)". Missing redeemed shares count
  // as 0.
  return (
    <View style={styles.summary}>
      <Text style={styles.label}>当前市值(元)</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.worth}>
        {isHidden || !marketValue ? '--' : formatMoney(marketValue)}
      </Text>
      <View style={styles.columns}>
        <View style={styles.column}>
          <Text style={styles.label}>持有份额(份)</Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
            {isHidden ? '--' : formatMoney(holdShare)}
          </Text>
        </View>
        <View style={styles.column}>
          <KQTouchableOpacity
            activeOpacity={0.6}
            hitSlop={dimensions.hitSlop}
            style={styles.priceLabel}
            onPress={onPricePress}
          >
            <Text style={styles.label}>{`最新净值(${isHidden ? '--' : netValueDay(endNavDate)})`}</Text>
            <Image source={images.icTipGrey} style={styles.tip} />
          </KQTouchableOpacity>
          <Text style={styles.value}>{isHidden ? '--' : endNav || '--'}</Text>
        </View>
      </View>
      <Text style={styles.label}>累计赎回/转让份额(份)</Text>
      <Text style={styles.value}>{formatMoney(redeemShare ?? 0)}</Text>
    </View>
  )
}

/**
 * Returns an array rather than one view, so each fact needs a key; the label serves, which is why
 * labels must be unique.
 */
function Facts({ detail }: { detail: PrivateSubscriptionDetail }) {
  // The fact's fields are spread as props, so their names have to match those of FactRow.
  return subscriptionFacts(detail).map((fact) => (
    <View key={fact.label}>
      <FactRow {...fact} />
      <Divider wingLeft={16} />
    </View>
  ))
}

/**
 * In priceLabel, flex-start keeps the touch area as wide as the text and icon instead of the whole
 * column.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  summary: { padding: 16, paddingTop: 20 },
  label: { fontSize: 12, lineHeight: 18, color: colors.contentLight },
  worth: {
    marginTop: 4,
    fontSize: 28,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  columns: { flexDirection: 'row', columnGap: 12, marginVertical: 18 },
  column: { flex: 1 },
  priceLabel: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  tip: { width: 14, height: 14, marginLeft: 4 },
  value: {
    marginTop: 4,
    fontSize: 17,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  heading: { padding: 16, fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  chart: { alignItems: 'center', marginTop: 12 },
  periods: { height: 40, marginHorizontal: dimensions.h, marginBottom: 8 },
})

export const STACK_CONFIG = { name: SUBSCRIPTION_DETAILS, component: SubscriptionDetailsScreen }
