import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ScrollView } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { nativeToast } from '@/platform/host'
import { trackVqPensionMemberView } from '@/platform/trackers'
import { DANGEROUS_AREA_HEIGHT, dimensions } from '@/res'
import type { VQSex } from '@/screens/planning/planningCodes'
import { ArrangeAnimContainer } from '@/screens/planning/widgets/ArrangeAnimContainer'
import { FamilyMembersSelector } from '@/screens/planning/widgets/FamilyMembersSelector'
import type { FamilyMemberRole } from '@/screens/planning/widgets/familyMembers'
import { VQButton } from '@/screens/planning/widgets/VQButton'
import { VQRobotBar } from '@/screens/planning/widgets/VQRobotBar'
import { customerGender } from './pensionMember'

type PensionMemberPageProps = {
  /** The customer's. */
  sex: VQSex
  firstRole: FamilyMemberRole
  onNextPress: (role: FamilyMemberRole) => void
}

/** Whose old age is planned. */
export function PensionMemberPage({ sex, firstRole, onNextPress }: PensionMemberPageProps) {
  const [roles, setRoles] = useState([firstRole])
  useEffect(() => trackVqPensionMemberView(), [])
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ArrangeAnimContainer>
        <VQRobotBar anim title="请选择您需要配置计划的成员" />
        <KQCard>
          <FamilyMembersSelector
            customerGender={customerGender(sex)}
            checkedValues={roles}
            onCheckedValuesChanged={setRoles}
            marginHorizontal={dimensions.h}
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
      </ArrangeAnimContainer>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { paddingBottom: DANGEROUS_AREA_HEIGHT },
  next: { marginVertical: 30 },
})
