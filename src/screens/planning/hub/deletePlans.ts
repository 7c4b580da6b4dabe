import type { DialogModalHandle } from '@/components/dialogs/DialogModal'
import { act } from '@/core/act'
import {
  requestDeteleChildrenPlanPlan,
  requestDeteleInsurancePlan,
  requestDetelePensionPlanPlan,
  requestDetelePlan,
  requestDeteleWealthPlanPlan,
} from '@/core/requests/plans'
import { nativeToast } from '@/platform/host'
import { colors } from '@/res'
import { refreshPlans } from '../refreshPlans'

/** The requests by kind. They take the plan's id, "all" the customer's. */
const requests = {
  security: (insurancePlanId: string) => requestDeteleInsurancePlan({ insurancePlanId }),
  education: (planId: string) => requestDeteleChildrenPlanPlan({ planId }),
  pension: (planId: string) => requestDetelePensionPlanPlan({ planId }),
  freedom: (planId: string) => requestDeteleWealthPlanPlan({ planId }),
  all: (customerId: string) => requestDetelePlan({ customerId }),
}

const usualTexts = { running: '加载中..', done: '删除成功' }

export function deletePlans(kind: keyof typeof requests, id: string, then?: () => void, texts = usualTexts) {
  const remove = async () => {
    await requests[kind](id)
    nativeToast(texts.done)
    refreshPlans()
  }
  act(texts.running, { kind, id }, remove, then)
}

/** Asks for confirmation before a plan is deleted. */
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
