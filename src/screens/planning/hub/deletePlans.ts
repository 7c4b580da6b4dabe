import type { DialogModalHandle } from '@/components/dialogs/DialogModal'
import { toastError } from '@/core/http/toasts'
import {
  requestDeteleChildrenPlanPlan,
  requestDeteleInsurancePlan,
  requestDetelePensionPlanPlan,
  requestDetelePlan,
  requestDeteleWealthPlanPlan,
} from '@/core/requests/plans'
import { nativeToast } from '@/platform/host'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import { colors } from '@/res'

/** By kind, with the plan's id; "all" takes the customer's. */
const requests = {
  security: (insurancePlanId: string) => requestDeteleInsurancePlan({ insurancePlanId }),
  education: (planId: string) => requestDeteleChildrenPlanPlan({ planId }),
  pension: (planId: string) => requestDetelePensionPlanPlan({ planId }),
  freedom: (planId: string) => requestDeteleWealthPlanPlan({ planId }),
  all: (customerId: string) => requestDetelePlan({ customerId }),
}

const usualTexts = { running: '加载中..', done: '删除成功' }

/** True when it is gone. */
export async function deletePlans(kind: keyof typeof requests, id: string, texts = usualTexts): Promise<boolean> {
  showAppLoading({ message: texts.running })
  try {
    await requests[kind](id)
    nativeToast(texts.done)
    return true
  } catch (error) {
    toastError(error)
    return false
  } finally {
    dismissAppLoading()
  }
}

/** Asks before a plan goes. */
export function confirmDeletion(dialog: DialogModalHandle | null, remove: () => void) {
  dialog?.show({
    dialogView: {
      title: '温馨提示',
      message: '删除后，您和您的好友将无法看到该计划。',
      messageTextStyle: { textAlign: 'left' },
      buttons: [
        { text: '坚持删除', textStyle: { color: colors.title }, onPress: remove },
        { text: '暂不删除', textStyle: { color: colors.primaryBlue } },
      ],
    },
  })
}
