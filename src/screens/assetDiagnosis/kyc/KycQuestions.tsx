import { type ComponentType, createRef, useEffect, useEffectEvent, useState } from 'react'
import { closeScreen, type Navigation } from '@/core/navigation'
import { KYCOrderStatus } from '@/core/requests/expertOrders'
import type { KycSettingDetail } from '@/core/requests/kyc'
import { configIQKeyboard } from '@/platform/host'
import { QuestionFrame } from '@/screens/planning/widgets/QuestionFrame'
import { StepAnimContainer, type StepPage } from '@/screens/planning/widgets/StepAnimContainer'
import { useStepAnim } from '@/screens/planning/widgets/useStepAnim'
import { pushToAssetsDiagnoseSubmitKycOrderScreen } from '../orders/submitKycOrderRoute'
import { OrderContext } from './Answers'
import { ChildrenEduInfo } from './ChildrenEduInfo'
import { CustomerAssetsDetail } from './CustomerAssetsDetail'
import { CustomerInsurance } from './CustomerInsurance'
import { CustomerPensionPlan } from './CustomerPensionPlan'
import { CustomerTargetPlan } from './CustomerTargetPlan'
import { FamilyBudgetDetail } from './FamilyBudgetDetail'
import { FamilyMemberBaseInfo } from './FamilyMemberBaseInfo'
import { canEdit, customerOf, firstPage, type KycPageProps, type KycStep, kycPages, rolesOf } from './kycPages'
import type { KycRouteParams } from './kycRoute'
import { SelectFamilyMember } from './SelectFamilyMember'
import { SelectPrioprity } from './SelectPriority'

/** All pages but the first, which begins the order and has other properties. */
const pageViews: { [step in Exclude<KycStep, 1>]: ComponentType<KycPageProps> } = {
  2: FamilyMemberBaseInfo,
  3: FamilyBudgetDetail,
  4: CustomerAssetsDetail,
  5: CustomerInsurance,
  6: ChildrenEduInfo,
  7: CustomerPensionPlan,
  8: CustomerTargetPlan,
  9: SelectPrioprity,
}

type KycQuestionsProps = { navigation: Navigation; params: KycRouteParams; loaded: KycSettingDetail | null }

export function KycQuestions({ navigation, params, loaded }: KycQuestionsProps) {
  const { orderStatus, fromModule } = params
  const customer = customerOf(params, loaded?.familyMembers)
  const [orderId, setOrderId] = useState(params.orderId)
  const [roles, setRoles] = useState(() => rolesOf(loaded?.familyMembers))
  const pages = kycPages(roles)
  const [refs] = useState(createPageRefs)
  const { step: place, ...steps } = useStepAnim(
    pages.map(({ step }) => refs[step]),
    { manual: true },
  )
  const isEditable = canEdit(orderStatus)
  const canSubmit = isEditable || orderStatus === KYCOrderStatus.KYCMissed

  const begin = useEffectEvent(() => {
    const first = firstPage(loaded?.kycSettingStep ?? null, roles)
    steps.manualStart({ currentNode: first ? String(first) : '', showGuid: false })
  })
  useEffect(() => {
    begin()
    configIQKeyboard({ enable: '1', distance: '20' })
    return () => configIQKeyboard({ enable: '0', distance: '0' })
  }, [])

  const finish = () => {
    if (!canSubmit) return closeScreen(navigation)
    pushToAssetsDiagnoseSubmitKycOrderScreen(navigation, { orderId, status: orderStatus, backModule: fromModule })
  }
  return (
    <QuestionFrame title={pages[place]!.title} onBackPress={place > 0 ? steps.prevStep : () => closeScreen(navigation)}>
      <OrderContext value={{ customerId: params.customerId ?? '', isEditable }}>
        {pages.map(({ step }) => {
          if (step === 1) {
            return (
              <StepAnimContainer key={step} ref={refs[step]}>
                <SelectFamilyMember
                  customer={customer}
                  orderId={orderId}
                  selectMembers={roles}
                  onNextStepPress={(id, chosen) => {
                    setOrderId(id)
                    setRoles(chosen)
                    steps.nextStep()
                  }}
                />
              </StepAnimContainer>
            )
          }
          const Page = pageViews[step]
          return (
            <StepAnimContainer key={step} ref={refs[step]}>
              <Page
                orderId={orderId}
                customerSex={customer.customerSex}
                canSubmit={canSubmit}
                onNextStepPress={step === 9 ? finish : steps.nextStep}
              />
            </StepAnimContainer>
          )
        })}
      </OrderContext>
    </QuestionFrame>
  )
}

const createPageRefs = () => {
  const page = () => createRef<StepPage>()
  return { 1: page(), 2: page(), 3: page(), 4: page(), 5: page(), 6: page(), 7: page(), 8: page(), 9: page() }
}
