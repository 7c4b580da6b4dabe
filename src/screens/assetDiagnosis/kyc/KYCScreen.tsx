import { useStore } from 'react-redux'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import type { ScreenProps } from '@/core/navigation'
import { requestKYCSettingDetail } from '@/core/requests/kyc'
import type { RootState } from '@/core/store/rootReducer'
import { useLoad } from '@/core/useLoad'
import { QuestionFrame } from '@/screens/planning/widgets/QuestionFrame'
import { KycQuestions } from './KycQuestions'
import { keepAnswers } from './keepAnswers'
import { canEdit, FIRST_TITLE, hasAnswers } from './kycPages'
import { ASSETS_DIAGNOSE_KYC, type KycRouteParams } from './kycRoute'

/** What an expert has to know of a family before the report on its money can be written. */
function KYCScreen({ navigation, route: { params } }: ScreenProps<KycRouteParams>) {
  const { orderId, orderStatus } = params
  const store = useStore<RootState>()
  const isNew = !hasAnswers(params)
  const loadAnswers = async () => {
    const loaded = await requestKYCSettingDetail({ orderId })
    keepAnswers(store, orderId, loaded, canEdit(orderStatus))
    return loaded
  }
  const { type, data, load } = useLoad(loadAnswers, isNew ? null : orderId)
  if (isNew || data) return <KycQuestions navigation={navigation} params={params} loaded={data} />
  return (
    <QuestionFrame title={FIRST_TITLE}>
      <StatefulContainer type={type} onErrorPress={load} />
    </QuestionFrame>
  )
}

export const STACK_CONFIG = { name: ASSETS_DIAGNOSE_KYC, component: KYCScreen }
