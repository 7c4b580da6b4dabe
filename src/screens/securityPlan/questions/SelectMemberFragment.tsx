/*
 * Lets the user choose who belongs to the family and starts the plan with that choice. The roles
 * live here while they are being edited. On a press they are sent as a JSON string, the plans are
 * refreshed, and the server's answer goes to the parent together with the roles.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { KQCard } from '@/components/KQCard'
import { generateSecurityProgrammerStepOne } from '@/core/requests/insurance'
import { useSend } from '@/core/useSend'
import { nativeToast } from '@/platform/host'
import { trackVqInsuranceMemberView } from '@/platform/trackers'
import { sexCode, VQSex } from '@/screens/planning/planningCodes'
import { plansOf } from '@/screens/planning/plansOf'
import { refreshPlans } from '@/screens/planning/refreshPlans'
import { FamilyMembersSelector } from '@/screens/planning/widgets/FamilyMembersSelector'
import { FamilyMemberRole } from '@/screens/planning/widgets/familyMembers'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { VQButton } from '@/screens/planning/widgets/VQButton'

/**
 * Taken from the request itself, so the parent's handler follows any change in what the server
 * call returns.
 */
type Started = Awaited<ReturnType<typeof generateSecurityProgrammerStepOne>>

type SelectMemberFragmentProps = {
  customerId: string
  customerName: string
  sex: VQSex
  selectRoles: FamilyMemberRole[]
  onNextStepPress: (plan: Started, roles: FamilyMemberRole[]) => void
}

/** The members of the family. The plan begins when this page is saved. */
export function SelectMemberFragment({
  customerId,
  customerName,
  sex,
  selectRoles,
  onNextStepPress,
}: SelectMemberFragmentProps) {
  // A copy for editing. The parent learns of the choice after the request, so leaving the page
  // unsaved does not change its roles.
  const [roles, setRoles] = useState(selectRoles)
  useEffect(() => trackVqInsuranceMemberView(), [])

  const send = useSend(roles, plansOf(customerId))
  // The refresh waits for the server's answer, and a failed request throws before it is reached.
  // The plan is returned because the success handler needs its id and members.
  const beginPlan = async () => {
    // The role numbers are sent as strings. A role with the value 2 becomes {"memberType":"2"}.
    const customerMembers = JSON.stringify(roles.map((role) => ({ memberType: String(role) })))
    const answers = { customerId, userName: customerName, sex: sexCode(sex), customerMembers }
    const plan = await generateSecurityProgrammerStepOne(answers)
    refreshPlans()
    return plan
  }
  return (
    <QuestionPage title="请选择您的家庭情况">
      <KQCard>
        <FamilyMembersSelector
          customerGender={sex === VQSex.lady ? 'lady' : 'man'}
          multipleChoice
          withSecondChildren
          checkedValues={roles}
          disableChangedValues={FIXED}
          onCheckedValuesChanged={setRoles}
        />
      </KQCard>
      <VQButton
        type="gradient"
        text="下一步(1/5)"
        disable={roles.length === 0}
        style={styles.next}
        onPress={() => send('加载中...', beginPlan, (plan) => onNextStepPress(plan, roles))}
        onDisablePress={() => nativeToast('请选择家庭成员')}
      />
    </QuestionPage>
  )
}

/**
 * The friend's own role is passed as unchangeable, since the plan is made for this person. The
 * parent puts the same role first in the roles it hands in.
 */
const FIXED = [FamilyMemberRole.Self]

const styles = StyleSheet.create({ next: { marginTop: 30 } })
