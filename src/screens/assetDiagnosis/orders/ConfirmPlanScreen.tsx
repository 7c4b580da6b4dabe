import { act } from '@/core/act'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { requestConfirmPlan } from '@/core/requests/expertOrders'
import { nativeToast } from '@/platform/host'
import { images } from '@/res'
import { changeOrder } from './changeOrder'
import { ASSETS_DIAGNOSE_CONFIRM_PLAN } from './confirmPlanRoute'
import { OrderButton } from './OrderButton'
import { OrderNotice } from './OrderNotice'
import type { OrderParams } from './viewOrderRoute'

/** Accepts the expert's report. */
function ConfirmPlanScreen({ navigation, route }: ScreenProps<OrderParams>) {
  const confirm = () =>
    act(
      '确认中...',
      { id: route.params.orderId },
      async (order) => {
        await changeOrder(order.id, () => requestConfirmPlan(order))
        nativeToast('确认成功')
      },
      () => closeScreen(navigation),
    )
  return (
    <OrderNotice
      title="确认方案"
      picture={images.icConfirmOrder}
      text="是否确认方案无误？"
      note="完成接收方案后，您可以将此方案与好友进行讲解。"
    >
      <OrderButton text="确认接收方案" onPress={confirm} />
    </OrderNotice>
  )
}

export const STACK_CONFIG = { name: ASSETS_DIAGNOSE_CONFIRM_PLAN, component: ConfirmPlanScreen }
