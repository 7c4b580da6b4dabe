import { useState } from 'react'
import { KQCard } from '@/components/KQCard'
import { sexCode, VQSex } from '@/screens/planning/planningCodes'
import { FamilyMembersSelector } from '@/screens/planning/widgets/FamilyMembersSelector'
import { FamilyMemberRole } from '@/screens/planning/widgets/familyMembers'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { Answers } from './Answers'
import type { KycCustomer } from './kycPages'
import { NextButton } from './NextButton'
import { saveStep } from './saveStep'

type SelectFamilyMemberProps = {
  customer: KycCustomer
  /** Empty for a new order, which the answer begins. */
  orderId: string
  selectMembers: FamilyMemberRole[]
  onNextStepPress: (orderId: string, roles: FamilyMemberRole[]) => void
}

/** Who belongs to the customer's family. */
export function SelectFamilyMember({ customer, orderId, selectMembers, onNextStepPress }: SelectFamilyMemberProps) {
  const { customerId, customerName, customerSex } = customer
  const [roles, setRoles] = useState(selectMembers)
  /** Of the order that the first answer has made, also when the advisor was elsewhere by then. */
  const [id, setId] = useState(orderId)
  const save = () => {
    const sex = customerSex === null ? '' : sexCode(customerSex)
    const memberTypes = JSON.stringify(roles.map(String))
    saveStep(
      { step: '1', orderId: id, customerId, customerName, customerSex: sex, memberTypes },
      (kept) => onNextStepPress(kept.orderId || id, roles),
      (kept) => {
        setId(kept.orderId || id)
        return true
      },
    )
  }
  return (
    <QuestionPage title="请选择好友的家庭情况">
      <Answers>
        <KQCard>
          <FamilyMembersSelector
            customerGender={customerSex === VQSex.lady ? 'lady' : 'man'}
            multipleChoice
            withSecondChildren
            checkedValues={roles}
            disableChangedValues={FIXED}
            onCheckedValuesChanged={setRoles}
          />
        </KQCard>
      </Answers>
      <NextButton onSkip={() => onNextStepPress(id, roles)} onSave={save} />
    </QuestionPage>
  )
}

const FIXED = [FamilyMemberRole.Self]
