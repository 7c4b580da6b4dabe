/*
 * Runs the whole questionnaire and holds what its pages share: the plan id, the members, the
 * chosen roles, the spouse flag and the drafts. The first page of questions supplies the plan id
 * that the later requests carry, and each page's result is stored here before the next step
 * starts. The last page generates the plan from its answers. When only the cover is to be
 * completed and a plan exists, the cover page generates it directly, with the duty answers taken
 * from that plan.
 */
import { createRef, useEffect, useEffectEvent, useState } from 'react'
import { closeScreen, type Navigation } from '@/core/navigation'
import type { InsurancePlanDetail, InsurancePlanMember } from '@/core/requests/securityPlan'
import { VQPlaneSchedule } from '@/screens/planning/planningCodes'
import { FamilyMemberRole } from '@/screens/planning/widgets/familyMembers'
import { QuestionFrame } from '@/screens/planning/widgets/QuestionFrame'
import { StepAnimContainer, type StepPage } from '@/screens/planning/widgets/StepAnimContainer'
import { useStepAnim } from '@/screens/planning/widgets/useStepAnim'
import { usePlanGeneration } from '../usePlanGeneration'
import { CustomerBaseInfoFragment } from './CustomerBaseInfoFragment'
import { CustomerGuaranreeInfoFragment } from './CustomerGuaranreeInfoFragment'
import { CustomerRevenueInfoFragment } from './CustomerRevenueInfoFragment'
import { openDrafts } from './drafts'
import { EnconomicDutyFragment } from './EconomicDutyFragment'
import { mergeMembers } from './family'
import { dutyAnswers, familyEconomicDutyOf } from './familyEconomicDuty'
import { firstNode } from './firstNode'
import { inputAndOutputOf } from './inputAndOutput'
import { SecurityAnimGuideFragment } from './SecurityAnimGuideFragment'
import { SelectMemberFragment } from './SelectMemberFragment'
import type { SecurityAnimRouteParams } from './securityAnimRoute'

type SecurityQuestionsProps = {
  navigation: Navigation
  params: SecurityAnimRouteParams
  /** The customer's plan so far; null for a new one. */
  plan: InsurancePlanDetail | null
}

/** A guide and five pages of questions, from which the server makes a plan. */
export function SecurityQuestions({ navigation, params, plan }: SecurityQuestionsProps) {
  const { customerId, customerName, sex, schedule, isRecheck = false, isCompletePlan = false } = params
  // A new plan gets its id from the answer to the family page, so that page must be saved before a
  // later one sends a request.
  const [insurancePlanId, setInsurancePlanId] = useState(plan?.insurancePlanId ?? '')
  const [members, setMembers] = useState(plan?.memberList ?? [])
  const [selectRoles, setSelectRoles] = useState(() => rolesOf(plan?.memberList ?? []))
  // Starts from the saved roles. Afterwards it follows the answer of the people page, not a change
  // of the chosen roles.
  const [haveMate, setHaveMate] = useState(selectRoles.includes(FamilyMemberRole.Spouse))
  // Held in state so that all pages share one set of drafts for as long as this screen is mounted.
  const [drafts] = useState(() => openDrafts(customerId, isRecheck))
  const { generate, generating } = usePlanGeneration(navigation)

  // The outer brackets take the value out of the state pair and the inner ones name its six refs.
  // State keeps the refs the same across renders; new ones would lose their pages.
  const [[guide, family, people, cover, revenue, duty]] = useState(createPages)
  // The order of this array is the order of the steps.
  const { step, manualStart, nextStep, prevStep } = useStepAnim([guide, family, people, cover, revenue, duty], {
    manual: true,
  })
  // Lets the mount effect read the plan and params without listing them as dependencies, so a
  // later change does not send the user back to the first node.
  const begin = useEffectEvent(() => manualStart({ currentNode: firstNode(plan, params) }))
  useEffect(() => begin(), [])

  // Someone who came to finish a plan entered it partway, so back leaves the screen from any page.
  // Otherwise it goes back one page while step is above 1: at step 3 it calls prevStep, at step 1
  // it closes.
  const back = () => {
    const isContinued = schedule === VQPlaneSchedule.AwaitImprove || schedule === VQPlaneSchedule.CompleteGuarantee
    if (isContinued || step <= 1) closeScreen(navigation)
    else prevStep()
  }
  const ids = { customerId, insurancePlanId }
  /** Makes the plan anew with the completed cover and the plan's other answers as they are. */
  const restartGenerateProgram = (customerMembers: string) =>
    void generate({ ...ids, ...dutyAnswers(familyEconomicDutyOf(plan)), customerMembers })
  return (
    <QuestionFrame title="安全保障" onBackPress={back} modals={generating}>
      <StepAnimContainer ref={guide}>
        <SecurityAnimGuideFragment onStartPress={nextStep} />
      </StepAnimContainer>
      <StepAnimContainer ref={family}>
        <SelectMemberFragment
          customerId={customerId}
          customerName={customerName}
          sex={sex}
          selectRoles={selectRoles}
          onNextStepPress={(started, chosen) => {
            // The id, members and roles are set before the step moves on, so the next page is
            // given the new plan's data.
            setInsurancePlanId(started.insurancePlanId)
            // The server's list comes first and the members known so far second, so that
            // mergeMembers can bring the two together after a changed selection.
            setMembers(mergeMembers(started.memberList, members))
            setSelectRoles(chosen)
            nextStep()
          }}
        />
      </StepAnimContainer>
      <StepAnimContainer ref={people}>
        <CustomerBaseInfoFragment
          stepOneData={{ ...ids, memberList: members }}
          drafts={drafts}
          onNextStepPress={({ hasMate, customerMembers }, answered) => {
            // Lays the page's answers over the known members, matched by type. A member without an
            // answer stays as it was, since spreading undefined adds nothing.
            const known = members.map((member) => ({
              ...member,
              ...answered.find(({ memberType }) => memberType === member.memberType),
            }))
            // Merges with known rather than members, as the answers just given are not in the
            // state yet.
            setMembers(mergeMembers(customerMembers, known))
            setHaveMate(hasMate)
            nextStep()
          }}
        />
      </StepAnimContainer>
      <StepAnimContainer ref={cover}>
        <CustomerGuaranreeInfoFragment
          customerData={{ ...ids, customerMembers: members }}
          drafts={drafts}
          onNextStepPress={nextStep}
          onCompleteGuaranteePress={isCompletePlan && plan ? restartGenerateProgram : undefined}
        />
      </StepAnimContainer>
      <StepAnimContainer ref={revenue}>
        <CustomerRevenueInfoFragment
          {...ids}
          haveMate={haveMate}
          inputAndOutput={inputAndOutputOf(plan)}
          drafts={drafts}
          onNextStepPress={nextStep}
        />
      </StepAnimContainer>
      <StepAnimContainer ref={duty}>
        <EnconomicDutyFragment
          drafts={drafts}
          haveChild={selectRoles.some((role) => CHILDREN.includes(role))}
          familyEconomicDuty={familyEconomicDutyOf(plan)}
          onStartPress={(answers) => void generate({ ...ids, ...answers })}
        />
      </StepAnimContainer>
    </QuestionFrame>
  )
}

/**
 * The fixed tuple lets the type checker know that all six refs exist when they are taken apart.
 */
const createPages = () => {
  const page = () => createRef<StepPage>()
  return [page(), page(), page(), page(), page(), page()] as const
}

/** The family's roles, the friend always first. */
const rolesOf = (members: InsurancePlanMember[]): FamilyMemberRole[] => {
  // The types arrive as strings and are compared as numbers. The friend is filtered out and then
  // put in front, so the role appears once whether or not the list had it. An empty list gives the
  // friend alone.
  const others = members.map(({ memberType }) => Number(memberType)).filter((role) => role !== FamilyMemberRole.Self)
  return [FamilyMemberRole.Self, ...others]
}

/**
 * One of these among the chosen roles is enough to show the education card on the duty page.
 */
const CHILDREN = [FamilyMemberRole.Son, FamilyMemberRole.Daughter, FamilyMemberRole.Son2, FamilyMemberRole.Daughter2]
