import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { appBackToMainScreen, appBackToMainScreenByName } from '@/core/appNavigation'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { KYCOrderStatus } from '@/core/requests/expertOrders'
import { colors, images } from '@/res'
import { OrderButton } from './OrderButton'
import { OrderNotice } from './OrderNotice'
import { pushToAssetsDiagnoseSelectExportScreen } from './selectExportRoute'
import { ASSETS_DIAGNOSE_SUBMIT_KYC_ORDER, type SubmitKycOrderParams } from './submitKycOrderRoute'
import { replaceToViewOrderScreen } from './viewOrderRoute'

/** Asks for the order to be submitted once all questions are answered. */
function SubmitKycOrderScreen({ navigation, route }: ScreenProps<SubmitKycOrderParams>) {
  const { orderId, status, backModule = '' } = route.params
  const leave = () => appBackToMainScreenByName({ screenName: backModule, onNotFound: appBackToMainScreen })
  // An order that was sent back has its expert already.
  const hasExpert = status === KYCOrderStatus.KYCRevising
  const goOn = hasExpert ? replaceToViewOrderScreen : pushToAssetsDiagnoseSelectExportScreen
  return (
    <OrderNotice
      title="提交订单"
      picture={images.icSubmitOrder}
      text={'您已完成所有KYC问题\n是否确认提交订单？'}
      note="提交订单后，需选择专家为您的订单定制专属化 配置报告书"
      onBackPress={backModule ? leave : undefined}
    >
      <OrderButton text="确认继续" onPress={() => goOn(navigation, { orderId })} />
      <KQTouchableOpacity activeOpacity={0.6} style={styles.back} onPress={() => closeScreen(navigation)}>
        <Text style={styles.backText}>返回修改</Text>
      </KQTouchableOpacity>
    </OrderNotice>
  )
}

const styles = StyleSheet.create({
  back: { alignSelf: 'center', paddingVertical: 12, paddingHorizontal: 24 },
  backText: { fontSize: 16, color: colors.primary },
})

export const STACK_CONFIG = { name: ASSETS_DIAGNOSE_SUBMIT_KYC_ORDER, component: SubmitKycOrderScreen }
