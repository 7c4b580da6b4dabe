import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { KQCard } from '@/components/KQCard'
import { generateSecurityProgrammerStepOne } from '@/core/requests/insurance'
import { nativeToast } from '@/platform/host'
import { trackVqInsuranceMemberView } from '@/platform/trackers'
import { sexCode, VQSex } from '@/screens/planning/planningCodes'
import { refreshPlans } from '@/screens/planning/refreshPlans'
import { FamilyMembersSelector } from '@/screens/planning/widgets/FamilyMembersSelector'
import { FamilyMemberRole } from '@/screens/planning/widgets/familyMembers'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { VQButton } from '@/screens/planning/widgets/VQButton'
import { useSendPage } from './useSendPage'

type Started = Awaited<ReturnType<typeof generateSecurityProgrammerStepOne>>

type SelectMemberFragmentProps = {
  customerId: string
  customerName: string
  sex: VQSex
  selectRoles: FamilyMemberRole[]
  onNextStepPress: (plan: Started, roles: FamilyMemberRole[]) => void
}

/** Who belongs to the family. With the answer the plan begins. */
export function SelectMemberFragment({
  customerId,
  customerName,
  sex,
  selectRoles,
  onNextStepPress,
}: SelectMemberFragmentProps) {
  const [roles, setRoles] = useState(selectRoles)
  useEffect(() => trackVqInsuranceMemberView(), [])

  const customerMembers = JSON.stringify(roles.map((role) => ({ memberType: String(role) })))
  const submit = useSendPage({ customerId, userName: customerName, sex: sexCode(sex), customerMembers })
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
        onPress={() => submit(beginPlan, (plan) => onNextStepPress(plan, roles))}
        onDisablePress={() => nativeToast('请选择家庭成员')}
      />
    </QuestionPage>
  )
}

async function beginPlan(answers: Parameters<typeof generateSecurityProgrammerStepOne>[0]) {
  const plan = await generateSecurityProgrammerStepOne(answers)
  refreshPlans()
  return plan
}

const FIXED = [FamilyMemberRole.Self]

const styles = StyleSheet.create({ next: { marginTop: 30 } })
