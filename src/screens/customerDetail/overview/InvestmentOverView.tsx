import { useNavigation } from '@react-navigation/native'
import { type RefObject, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { CustomModalHandle } from '@/components/dialogs/CustomModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { SegmentedControl } from '@/components/tabs/SegmentedControl'
import { useUserPermission } from '@/components/useUserPermission'
import { isNoFundAccount, parseQueryErrorMessage } from '@/core/http/errors'
import type { Navigation } from '@/core/navigation'
import {
  type CustomerInfo,
  type CustomerTransInfo,
  type InvestPlanRoot,
  useQueryHoldDetailSummary,
  useQueryPriFundProposal,
} from '@/core/requests/customerDetail'
import { useQueryFamilyAssetThemes } from '@/core/requests/familyAssetThemes'
import { PerCodes } from '@/core/session/permissions'
import { trackCustomerDetailIcon } from '@/platform/trackers'
import { colors, dimensions, fontWeights, images } from '@/res'
import { pushToFamilyAssetAccountScreen } from '@/screens/familyAsset/account/familyAssetAccountRoute'
import { pushToAipPlanListScreen } from '@/screens/holdings/aipPlans/aipPlanListRoute'
import { pushToCustomerHoldDetailScreen, type TradeType } from '@/screens/holdings/holdDetail/customerHoldDetailRoute'
import { pushToTradeRecordListScreen } from '@/screens/holdings/tradeRecords/tradeRecordListRoute'
import { pushToCustomerAchievementStatisticsScreen } from '../achievement/customerAchievementStatisticsRoute'
import { pushToCustomerServiceRecordScreen } from '../service/customerServiceRecordRoute'
import { CarouselSuggestion } from './CarouselSuggestion'
import { EntryRow } from './EntryRow'
import { FamilyAccountTemp } from './FamilyAccountTemp'
import { HoldAssetTemp } from './HoldAssetTemp'
import { HoldingTiles } from './HoldingTiles'
import { calculateInvestPlanCount, holdAssetTotal, parseHoldAssetPieData } from './overviewRules'

type InvestmentOverViewProps = {
  isSuperClient: boolean
  customerInfo: CustomerInfo
  customerTransInfo: CustomerTransInfo
  investPlanRoot: InvestPlanRoot | null
  /** Loaded again with what has failed here. */
  failedParts: { load(): Promise<void> }[]
  customerId: string
  onlyOffline: number
  recommendModalRef: RefObject<CustomModalHandle | null>
}

const panels = [{ label: '家庭账户' }, { label: '持有资产' }]

/** The friend's holdings, and entries to all their details. */
export function InvestmentOverView({
  isSuperClient,
  customerInfo,
  customerTransInfo,
  investPlanRoot,
  failedParts,
  customerId,
  onlyOffline,
  recommendModalRef,
}: InvestmentOverViewProps) {
  const navigation = useNavigation<Navigation>()
  const [panelIndex, setPanelIndex] = useState(0)
  const { visible: canSeeExchange } = useUserPermission({ perCode: PerCodes.JJSKHXX })
  const { idcardNo, realName, custAsset } = customerInfo
  const proposalQuery = useQueryPriFundProposal({ clientCard: idcardNo })
  const proposals = proposalQuery.data ?? []
  const summary = useQueryHoldDetailSummary({
    CUSTOMER_USER_ID: customerId,
    CUSTOMER_IDCARD_NO: idcardNo,
    TOUGU_CUSTOMER_VIEW: isSuperClient ? '1' : '',
  })

  const failedQueries = [summary, proposalQuery, useQueryFamilyAssetThemes()].filter(
    ({ isError, isFetching, error }) => isError && !isFetching && !isNoFundAccount(parseQueryErrorMessage(error)),
  )
  const hasFailed = failedQueries.length + failedParts.length > 0
  const loadAgain = () => {
    for (const { refetch } of failedQueries) void refetch()
    for (const part of failedParts) void part.load()
  }

  const planCount = calculateInvestPlanCount(investPlanRoot)
  const entries = [
    {
      title: '业绩统计',
      icon: images.icStatistics,
      onPress: () => pushToCustomerAchievementStatisticsScreen(navigation, { customerTransInfo }),
    },
    {
      title: '交易记录',
      icon: images.icTradeRecord,
      onPress: () => {
        pushToTradeRecordListScreen(navigation, { customerId, onlyOffline })
        trackCustomerDetailIcon({ customer_detail_icon_name: '交易记录' })
      },
    },
    {
      title: planCount === -1 ? '定投计划' : `定投计划(${planCount})`,
      icon: images.icAipPlan,
      onPress: () => {
        pushToAipPlanListScreen(navigation, { customerId, type: 'now', isSuperClient })
        trackCustomerDetailIcon({ customer_detail_icon_name: '定投计划' })
      },
    },
  ]
  const openHoldings = (type: TradeType) => {
    const friend = { userId: customerId, onlyOffline, idCardNo: idcardNo, isSuperClient }
    pushToCustomerHoldDetailScreen(navigation, { ...friend, type })
    trackCustomerDetailIcon({ customer_detail_icon_name: '持有详情' })
  }

  return (
    <View>
      <View style={styles.titleRow}>
        <Text style={styles.title}>{isSuperClient ? '资产信息' : '好友信息'}</Text>
        <SegmentedControl
          values={panels}
          index={panelIndex}
          onValueChange={(_panel, index) => setPanelIndex(index)}
          style={styles.segments}
        />
      </View>
      {panelIndex === 0 ? (
        <FamilyAccountTemp
          custAsset={custAsset}
          onAnalysisPress={() => pushToFamilyAssetAccountScreen(navigation, { custAsset })}
          onRecommendPress={() => recommendModalRef.current?.show()}
        />
      ) : (
        <HoldAssetTemp
          totalAsset={holdAssetTotal(customerInfo, canSeeExchange)}
          chartData={parseHoldAssetPieData(customerInfo, canSeeExchange)}
        />
      )}
      <Divider size="large" />
      <EntryRow entries={entries} />
      <Divider size="large" />
      {proposals.length > 0 && (
        <>
          <CarouselSuggestion items={proposals} />
          <Divider size="large" />
        </>
      )}
      <KQTouchableOpacity
        activeOpacity={0.6}
        style={styles.service}
        onPress={() => pushToCustomerServiceRecordScreen(navigation, { idCardNo: idcardNo, realName })}
      >
        <Text style={styles.title}>服务记录</Text>
        <Text style={styles.more}>前往查看</Text>
        <Image source={images.icArrowRight} style={styles.arrow} />
      </KQTouchableOpacity>
      <Divider size="large" />
      <View style={styles.holdingTitle}>
        <Text style={styles.title}>持有详情</Text>
        <KQTouchableOpacity disabled={!hasFailed} hitSlop={dimensions.hitSlop} onPress={loadAgain}>
          <Text style={styles.hint}>{hasFailed ? '网络开小差，点击重新加载' : '数据实时更新'}</Text>
        </KQTouchableOpacity>
      </View>
      <HoldingTiles summary={summary.data} onPress={openHoldings} />
    </View>
  )
}

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingTop: 18,
    paddingRight: 18,
    paddingBottom: 20,
    paddingLeft: 20,
  },
  segments: { width: 130, height: 28, borderWidth: 1 },
  title: { fontSize: 18, fontWeight: fontWeights.Bold, color: colors.title },
  service: { flexDirection: 'row', alignItems: 'center', height: 67, paddingHorizontal: 20 },
  more: { flex: 1, fontSize: 13, color: colors.primary, textAlign: 'right' },
  arrow: { width: 14, height: 14, marginLeft: 4, tintColor: colors.primary },
  holdingTitle: { flexDirection: 'row', alignItems: 'baseline', paddingHorizontal: 20, paddingVertical: 18 },
  hint: { marginLeft: 8, fontSize: 12, color: colors.contentLight },
})
