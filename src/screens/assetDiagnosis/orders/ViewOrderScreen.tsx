import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { FilePreviewer, type FilePreviewerHandle } from '@/components/media/FilePreviewer'
import { Scaffold } from '@/components/Scaffold'
import { act } from '@/core/act'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import type { Navigation, ScreenProps } from '@/core/navigation'
import {
  KYCOrderStatus,
  type KycOrderDetail,
  requestConfigDetail,
  requestUnSelectExpert,
} from '@/core/requests/expertOrders'
import { useLoad } from '@/core/useLoad'
import { formatMobilePhone } from '@/platform/formatters'
import { useVisit } from '@/platform/useVisit'
import { colors, dimensions } from '@/res'
import { readSex } from '@/screens/planning/planningCodes'
import { pushToAssetsDiagnoseKYCScreen } from '../kyc/kycRoute'
import { changeOrder } from './changeOrder'
import { pushToAssetsDiagnoseConfirmPlanScreen } from './confirmPlanRoute'
import { OrderButton } from './OrderButton'
import { OrderHeader } from './OrderHeader'
import { expertOf, generateTitleByStatus, linkByStatus } from './orderStates'
import { reportOf } from './report'
import { pushToAssetsDiagnoseSelectExportScreen } from './selectExportRoute'
import { ASSETS_DIAGNOSE_VIEW_ORDER, type OrderParams } from './viewOrderRoute'

/** One order: its state, its report, and the next step for the advisor. */
function ViewOrderScreen({ navigation, route }: ScreenProps<OrderParams>) {
  const { orderId } = route.params
  const visit = useVisit()
  const { type, data, load, refresh } = useLoad(() => requestConfigDetail({ orderId }), orderId, { visit })
  useAppEvent(AppEvents.OnKYCSetting, () => void refresh())
  const shareSheet = useRef<ShareModalHandle>(null)
  const previewer = useRef<FilePreviewerHandle>(null)
  const report = data && reportOf(data)
  return (
    <Scaffold
      titleBar={{ title: '查看订单', bottomLine: true }}
      modals={
        <>
          <ShareModal ref={shareSheet} />
          <FilePreviewer ref={previewer} />
        </>
      }
    >
      <StatefulContainer type={type} onErrorPress={load}>
        {data && report && (
          <ScrollView contentContainerStyle={styles.page}>
            <OrderHeader
              detail={data}
              onViewPress={() => report.view(previewer.current)}
              onSharePress={() => report.share(shareSheet.current)}
              onShareSimplePress={() => report.shareSimple(shareSheet.current)}
            />
            <Divider size="middle" />
            <Facts order={data.zjwzOrder} />
            <Actions navigation={navigation} orderId={orderId} detail={data} />
          </ScrollView>
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

const Facts = ({ order }: { order: KycOrderDetail['zjwzOrder'] }) => {
  const facts = {
    服务客户: order.customerUserCname,
    手机号码: formatMobilePhone(order.customerLoginName),
    配置专家: expertOf(order),
    发起时间: order.orderCommitTimeStr || '--',
    到期时间: order.orderDeliveryExpireTimeStr || '--',
  }
  return Object.entries(facts).map(([label, value]) => (
    <View key={label} style={styles.fact}>
      <Text style={styles.label}>{`${label}：`}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  ))
}

type ActionsProps = {
  navigation: Navigation
  orderId: string
  detail: KycOrderDetail
}

function Actions({ navigation, orderId, detail }: ActionsProps) {
  const { status, customerId, customerUserCname } = detail.zjwzOrder
  const { memberSex } = detail.myself
  const link = linkByStatus(status)
  const openQuestions = () =>
    pushToAssetsDiagnoseKYCScreen(navigation, {
      orderId,
      orderStatus: status,
      customerId,
      customerName: customerUserCname,
      customerSex: memberSex ? readSex(memberSex) : null,
      fromModule: ASSETS_DIAGNOSE_VIEW_ORDER,
    })
  const press = () => {
    if (status === KYCOrderStatus.KYCUnselectExpert) {
      return pushToAssetsDiagnoseSelectExportScreen(navigation, { orderId })
    }
    if (status === KYCOrderStatus.KYCMissed) {
      return act('加载中...', { orderId }, (order) => changeOrder(orderId, () => requestUnSelectExpert(order)))
    }
    if (status === KYCOrderStatus.KYCTobeConfirmed) {
      return pushToAssetsDiagnoseConfirmPlanScreen(navigation, { orderId })
    }
    openQuestions()
  }
  return (
    <View style={styles.actions}>
      <OrderButton text={generateTitleByStatus(status)} onPress={press} />
      {link && (
        <KQTouchableOpacity activeOpacity={0.6} style={styles.link} onPress={openQuestions}>
          <Text style={styles.linkText}>{link}</Text>
        </KQTouchableOpacity>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { paddingBottom: 32 },
  fact: {
    flexDirection: 'row',
    marginHorizontal: dimensions.h,
    paddingVertical: 16,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  label: { fontSize: 15, lineHeight: 20, color: colors.contentLight },
  value: { flex: 1, fontSize: 15, lineHeight: 20, fontVariant: ['tabular-nums'], color: colors.title },
  actions: { marginTop: 32 },
  link: { alignSelf: 'center', marginTop: 8, paddingVertical: 12, paddingHorizontal: 24 },
  linkText: { fontSize: 15, color: colors.primary },
})

export const STACK_CONFIG = { name: ASSETS_DIAGNOSE_VIEW_ORDER, component: ViewOrderScreen }
