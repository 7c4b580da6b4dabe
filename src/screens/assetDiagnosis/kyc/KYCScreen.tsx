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
import { answersOf, begunOrders } from './saveStep'

/** The questionnaire about a family, from which an expert writes the report. */
function KYCScreen({ navigation, route: { params } }: ScreenProps<KycRouteParams>) {
  const { customerId = '', orderStatus } = params
  const store = useStore<RootState>()
  const [isNew] = useState(() => !hasAnswers(params) && !begunOrders.has(customerId))
  const loadAnswers = async () => {
    const orderId = (hasAnswers(params) ? params.orderId : begunOrders.get(customerId)) ?? ''
    // The first page wasn't saved after all, so there is no order yet.
    if (!orderId) return { orderId, answers: null }
    const answers = await requestKYCSettingDetail({ orderId })
    keepAnswers(store, orderId, answers, canEdit(orderStatus))
    return { orderId, answers }
  }
  // Somebody may have left the order while a page was being saved. It is read after that, or the next press would send
  // the old answers.
  const { type, data, load } = useLoad(() => inTurn(answersOf(customerId), loadAnswers), isNew ? null : customerId)
  if (isNew || data) {
    const orderId = data?.orderId ?? params.orderId
    return <KycQuestions navigation={navigation} params={{ ...params, orderId }} loaded={data?.answers ?? null} />
  }
  return (
    <QuestionFrame title={FIRST_TITLE}>
      <StatefulContainer type={type} onErrorPress={load} />
    </QuestionFrame>
  )
}

export const STACK_CONFIG = { name: ASSETS_DIAGNOSE_KYC, component: KYCScreen }
