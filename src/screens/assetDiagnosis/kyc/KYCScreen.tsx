import { useState } from 'react'
import { useStore } from 'react-redux'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { inTurn } from '@/core/inTurn'
import type { ScreenProps } from '@/core/navigation'
import { requestKYCSettingDetail } from '@/core/requests/kyc'
import type { RootState } from '@/core/store/rootReducer'
import { useLoad } from '@/core/useLoad'
import { QuestionFrame } from '@/screens/planning/widgets/QuestionFrame'
import { KycQuestions } from './KycQuestions'
import { keepAnswers } from './keepAnswers'
import { canEdit, FIRST_TITLE, hasAnswers } from './kycPages'
import { ASSETS_DIAGNOSE_KYC, type KycRouteParams } from './kycRoute'
import { answersOf, begunOrder, begunOrders } from './saveStep'

/** The questionnaire about a family, from which an expert writes the report. */
function KYCScreen({ navigation, route: { params } }: ScreenProps<KycRouteParams>) {
  const { customerId = '' } = params
  const store = useStore<RootState>()
  const [isNew] = useState(() => !hasAnswers(params) && !begunOrders.has(customerId))
  const loadOrder = async () => {
    const order = hasAnswers(params) ? params : await begunOrder(customerId)
    if (!order) return { order: params, answers: null }
    const { orderId, orderStatus } = order
    const answers = await requestKYCSettingDetail({ orderId })
    keepAnswers(store, orderId, answers, canEdit(orderStatus))
    return { order: { ...params, orderId, orderStatus }, answers }
  }
  // Somebody may have left the order while a page was being saved. It is read after that, or the next press would send
  // the old answers.
  const { type, data, load } = useLoad(() => inTurn(answersOf(customerId), loadOrder), isNew ? null : customerId)
  const opened = isNew ? { order: params, answers: null } : data
  if (opened) return <KycQuestions navigation={navigation} params={opened.order} loaded={opened.answers} />
  return (
    <QuestionFrame title={FIRST_TITLE}>
      <StatefulContainer type={type} onErrorPress={load} />
    </QuestionFrame>
  )
}

export const STACK_CONFIG = { name: ASSETS_DIAGNOSE_KYC, component: KYCScreen }
