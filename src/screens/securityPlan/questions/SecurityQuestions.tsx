import { createRef, useEffect, useEffectEvent, useState } from 'react'
import type { Navigation } from '@/core/navigation'
import type { InsurancePlanDetail, InsurancePlanMember } from '@/core/requests/securityPlan'
import { VQPlaneSchedule } from '@/screens/planning/planningCodes'
import { FamilyMemberRole } from '@/screens/planning/widgets/familyMembers'
import { GuidePage } from '@/screens/planning/widgets/GuidePage'
import { QuestionFrame } from '@/screens/planning/widgets/QuestionFrame'
import { StepAnimContainer, type StepPage } from '@/screens/planning/widgets/StepAnimContainer'
import { useStepAnim } from '@/screens/planning/widgets/useStepAnim'
import { usePlanGeneration } from '../generatePlan'
import { budgetOf } from './budget'
import { CustomerBaseInfoFragment } from './CustomerBaseInfoFragment'
import { CustomerGuaranteeInfoFragment } from './CustomerGuaranteeInfoFragment'
import { CustomerRevenueInfoFragment } from './CustomerRevenueInfoFragment'
import { openDrafts } from './drafts'
import { dutiesOf, dutyAnswers } from './duties'
import { EconomicDutyFragment } from './EconomicDutyFragment'
import { mergeMembers } from './family'
import { firstNode } from './firstNode'
import { SelectMemberFragment } from './SelectMemberFragment'
import type { SecurityAnimRouteParams } from './securityAnimRoute'
import { SECURITY_GUIDE } from './securityGuide'

type SecurityQuestionsProps = {
  navigation: Navigation
  params: SecurityAnimRouteParams
  /** What the customer's plan holds so far. */
  plan: InsurancePlanDetail | null
}

/** A guide and five pages of questions, from which the server makes a plan. */
export function SecurityQuestions({ navigation, params, plan }: SecurityQuestionsProps) {
  const { customerId, customerName, sex, schedule, isRecheck = false, isCompletePlan = false } = params
  const [insurancePlanId, setInsurancePlanId] = useState(plan?.insurancePlanId ?? '')
  const [members, setMembers] = useState(plan?.memberList ?? [])
  const [roles, setRoles] = useState(() => rolesOf(plan?.memberList ?? []))
  const [haveMate, setHaveMate] = useState(roles.includes(FamilyMemberRole.Spouse))
  const [drafts] = useState(() => openDrafts(customerId, isRecheck))
  const { generate, generating } = usePlanGeneration(navigation)

  const [[guide, family, people, cover, budget, duties]] = useState(createPages)
  const { step, manualStart, nextStep, prevStep } = useStepAnim([guide, family, people, cover, budget, duties], {
    manual: true,
  })
  const begin = useEffectEvent(() => manualStart({ currentNode: firstNode(plan, params) }))
  useEffect(() => begin(), [])

  const back = () => {
    const isContinued = schedule === VQPlaneSchedule.AwaitImprove || schedule === VQPlaneSchedule.CompleteGuarantee
    if (isContinued || step <= 1) navigation.goBack()
    else prevStep()
  }
  const ids = { customerId, insurancePlanId }
  const page = { ...ids, members, drafts, haveMate }
  return (
    <QuestionFrame title="安全保障" onBackPress={back} modals={generating}>
      <StepAnimContainer ref={guide}>
        <GuidePage guide={SECURITY_GUIDE} onStartPress={nextStep} />
      </StepAnimContainer>
      <StepAnimContainer ref={family}>
        <SelectMemberFragment
          customerId={customerId}
          customerName={customerName}
          sex={sex}
          selectRoles={roles}
          onNextStepPress={(started, chosen) => {
            setInsurancePlanId(started.insurancePlanId)
            setMembers(mergeMembers(started.memberList, members))
            setRoles(chosen)
            nextStep()
          }}
        />
      </StepAnimContainer>
      <StepAnimContainer ref={people}>
        <CustomerBaseInfoFragment
          {...page}
          onNextStepPress={({ hasMate, customerMembers }, answered) => {
            const known = members.map((member) => ({
              ...member,
              ...answered.find(({ memberType }) => memberType === member.memberType),
            }))
            setMembers(mergeMembers(customerMembers, known))
            setHaveMate(hasMate)
            nextStep()
          }}
        />
      </StepAnimContainer>
      <StepAnimContainer ref={cover}>
        <CustomerGuaranteeInfoFragment
          {...page}
          onNextStepPress={nextStep}
          onCompleteGuaranteePress={
            isCompletePlan && plan
              ? (customerMembers) => void generate({ ...ids, ...dutyAnswers(dutiesOf(plan)), customerMembers })
              : undefined
          }
        />
      </StepAnimContainer>
      <StepAnimContainer ref={budget}>
        <CustomerRevenueInfoFragment {...page} budget={budgetOf(plan)} onNextStepPress={nextStep} />
      </StepAnimContainer>
      <StepAnimContainer ref={duties}>
        <EconomicDutyFragment
          drafts={drafts}
          haveChild={roles.some((role) => CHILDREN.includes(role))}
          duties={dutiesOf(plan)}
          onStartPress={(answers) => void generate({ ...ids, ...answers })}
        />
      </StepAnimContainer>
    </QuestionFrame>
  )
}

const createPages = () => {
  const page = () => createRef<StepPage>()
  return [page(), page(), page(), page(), page(), page()] as const
}

/** The friend comes first, however the server lists the family. */
const rolesOf = (members: InsurancePlanMember[]): FamilyMemberRole[] => {
  const others = members.map(({ memberType }) => Number(memberType)).filter((role) => role !== FamilyMemberRole.Self)
  return [FamilyMemberRole.Self, ...others]
}

const CHILDREN = [FamilyMemberRole.Son, FamilyMemberRole.Daughter, FamilyMemberRole.Son2, FamilyMemberRole.Daughter2]
