import { FlatList, StyleSheet, View } from 'react-native'
import { Divider } from '@/components/Divider'
import { AllLoadType, LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { Navigation, ScreenProps } from '@/core/navigation'
import { type AipPlanItem, requestAipPlanDetailGroup, requestAipTradeList } from '@/core/requests/aipPlans'
import { requestHsFixedInvestDetail } from '@/core/requests/autoInvest'
import { useLoad } from '@/core/useLoad'
import { AIP_PLAN_DETAIL, type AipPlanDetailParams } from './aipPlanDetailRoute'
import { paymentState } from './aipPlanRules'
import { pushToHsAipTradeDetailScreen, pushToTradeDetailScreen } from './aipTradeRoutes'
import { PaymentRow } from './PaymentRow'
import { PlanHeader } from './PlanHeader'

/** One automatic investment and its payments. */
function AipPlanDetailScreen({ navigation, route }: ScreenProps<AipPlanDetailParams>) {
  const { customerId, aipPlanItem: plan } = route.params
  return (
    <Scaffold titleBar={{ title: '定投计划详情', bottomLine: true }}>
      {plan.flag === 'fund' ? (
        <FundPayments plan={plan} customerId={customerId} />
      ) : (
        <PortfolioPayments plan={plan} customerId={customerId} navigation={navigation} />
      )}
    </Scaffold>
  )
}

type PaymentsProps = { plan: AipPlanItem; customerId: string }

function FundPayments({ plan, customerId }: PaymentsProps) {
  const load = async ({ pageToLoad, pageSize }: PageLoad) => {
    const fund = { BUY_PLAN_NO: plan.planId, custUserId: customerId, FUND_CODE: plan.fundCode }
    const rows = await requestAipTradeList({ ...fund, page: String(pageToLoad), rows: String(pageSize) })
    return { rows }
  }
  return (
    <LoadMoreList
      pageSize={100}
      allLoadType={AllLoadType.WithoutTotal}
      onLoad={load}
      ListHeaderComponent={<PlanHeader plan={plan} />}
      keyExtractor={({ INVEST_DATE }, index) => INVEST_DATE + index}
      ItemSeparatorComponent={Divider}
      renderFlatItem={({ item: { INVEST_DATE, INVEST_AMOUNT, INVEST_STATE } }) => (
        <PaymentRow date={INVEST_DATE} amount={INVEST_AMOUNT} state={paymentState('fund', INVEST_STATE)} />
      )}
    />
  )
}

function PortfolioPayments({ plan, customerId, navigation }: PaymentsProps & { navigation: Navigation }) {
  const { type, data, refresh } = useLoad(() =>
    plan.flag === 'ymGroup' ? loadOwn(plan, customerId) : loadSecondProvider(plan, customerId),
  )
  const open = (id: string) => {
    if (plan.flag === 'ymGroup') pushToTradeDetailScreen(navigation, { custUserId: customerId, orderId: id })
    else pushToHsAipTradeDetailScreen(navigation, { combRequestNo: id, custUserId: customerId })
  }
  const header = <PlanHeader plan={{ ...plan, ...data?.totals }} page={data?.page} />
  if (!data?.payments.length) {
    return (
      <>
        {header}
        <StatefulContainer type={type === 'content' ? 'empty' : type} onErrorPress={refresh} />
      </>
    )
  }
  return (
    <FlatList
      data={data.payments}
      ListHeaderComponent={header}
      ItemSeparatorComponent={Divider}
      ListFooterComponent={
        <View style={styles.end}>
          <Divider />
        </View>
      }
      keyExtractor={({ id }) => id}
      renderItem={({ item: { id, date, amount, code } }) => (
        <PaymentRow date={date} amount={amount} state={paymentState(plan.flag, code)} onPress={() => open(id)} />
      )}
    />
  )
}

type Payments = {
  page: string
  /** Newer than the figures that the list handed on. */
  totals?: Pick<AipPlanItem, 'total' | 'paidTimes'>
  payments: { id: string; date: string; amount: number | null; code: string }[]
}

async function loadOwn({ planId }: AipPlanItem, custUserId: string): Promise<Payments> {
  const { poUrl, fixInvestList } = await requestAipPlanDetailGroup({ investPlanId: planId, custUserId })
  const payments = fixInvestList.map(({ orderId, orderTradeDate, tradeAmount, confirmStatus }) => {
    return { id: orderId, date: orderTradeDate, amount: tradeAmount, code: confirmStatus }
  })
  return { page: poUrl, payments }
}

async function loadSecondProvider({ planId, tradeAcc }: AipPlanItem, custUserId: string): Promise<Payments> {
  const params = { scheduledProtocolId: planId, tradeAcco: tradeAcc, custUserId }
  const { groupUrl, totalPayMoney, totalPayCount, fixRecord } = await requestHsFixedInvestDetail(params)
  const payments = fixRecord.map(({ combRequestNo, applyDate, applySum, combStatus }) => {
    return { id: combRequestNo, date: applyDate, amount: applySum, code: combStatus }
  })
  return { page: groupUrl, totals: { total: totalPayMoney, paidTimes: totalPayCount }, payments }
}

const styles = StyleSheet.create({ end: { height: 40 } })

export const STACK_CONFIG = { name: AIP_PLAN_DETAIL, component: AipPlanDetailScreen }
