import { act } from '@/core/act'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { requestUnSelectExpert } from '@/core/requests/expertOrders'
import { formatDate } from '@/platform/dates'
import { images } from '@/res'
import { changeOrder } from './changeOrder'
import { pushToAssetsDiagnoseInspectOrderScreen } from './inspectOrderRoute'
import { OrderButton } from './OrderButton'
import { OrderNotice } from './OrderNotice'
import { ASSETS_DIAGNOSE_SUBMIT_ORDER, type SubmitOrderParams } from './submitOrderRoute'

/** The chosen expert has yet to take the order. */
function SubmitOrderScreen({ navigation, route }: ScreenProps<SubmitOrderParams>) {
  const { orderId, time } = route.params
  const withdraw = () =>
    act(
      '加载中...',
      { orderId },
      (order) => changeOrder(orderId, () => requestUnSelectExpert(order)),
      () => closeScreen(navigation),
    )
  return (
    <OrderNotice
      title="提交订单"
      picture={images.icSubmitOrder}
      text="您提交的申请书等待专家接单中"
      note={`如专家在${formatDate(time)}前未接单可重新提交订单`}
    >
      <OrderButton text="我知道了" onPress={() => pushToAssetsDiagnoseInspectOrderScreen(navigation)} />
      <OrderButton hollow text="撤单" onPress={withdraw} />
    </OrderNotice>
  )
}

export const STACK_CONFIG = { name: ASSETS_DIAGNOSE_SUBMIT_ORDER, component: SubmitOrderScreen }
