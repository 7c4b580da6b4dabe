import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { KQCard } from '@/components/KQCard'
import { nativeToast } from '@/platform/host'
import { trackVqPensionMemberView } from '@/platform/trackers'
import type { VQSex } from '@/screens/planning/planningCodes'
import { FamilyMembersSelector } from '@/screens/planning/widgets/FamilyMembersSelector'
import type { FamilyMemberRole } from '@/screens/planning/widgets/familyMembers'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { VQButton } from '@/screens/planning/widgets/VQButton'
import { customerGender } from './pensionMember'

type PensionMemberSelectFragmentProps = {
  /** The customer's sex, on which the names of the roles depend. */
  gender: VQSex
  firstRole: FamilyMemberRole
  onNextPress: (role: FamilyMemberRole) => void
}

/** Chooses the family member for whom the plan is made. */
export function PensionMemberSelectFragment({ gender, firstRole, onNextPress }: PensionMemberSelectFragmentProps) {
  const [roles, setRoles] = useState([firstRole])
  useEffect(() => trackVqPensionMemberView(), [])
  return (
    <QuestionPage title="请选择您需要配置计划的成员">
      <KQCard>
        <FamilyMembersSelector
          customerGender={customerGender(gender)}
          checkedValues={roles}
          onCheckedValuesChanged={setRoles}
        />
      </KQCard>
      <VQButton
        type="gradient"
        text="下一步"
        disable={roles.length === 0}
        style={styles.next}
        onPress={() => onNextPress(roles[0]!)}
        onDisablePress={() => nativeToast('请先选择成员')}
      />
    </QuestionPage>
  )
}

const styles = StyleSheet.create({ next: { marginTop: 30 } })
