import { use, useState } from 'react'
import { KQCard } from '@/components/KQCard'
import { useSend } from '@/core/useSend'
import { sexCode, VQSex } from '@/screens/planning/planningCodes'
import { FamilyMembersSelector } from '@/screens/planning/widgets/FamilyMembersSelector'
import { FamilyMemberRole } from '@/screens/planning/widgets/familyMembers'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { Answers, OrderContext } from './Answers'
import type { KycCustomer } from './kycPages'
import { NextButton } from './NextButton'
import { answersOf, begunOrders, saveStep } from './saveStep'

type SelectFamilyMemberProps = {
  customer: KycCustomer
  /** Empty for a new order, which begins when this page is saved. */
  orderId: string
  selectMembers: FamilyMemberRole[]
  onNextStepPress: (orderId: string, roles: FamilyMemberRole[]) => void
}

/** The members of the customer's family. */
export function SelectFamilyMember({ customer, orderId, selectMembers, onNextStepPress }: SelectFamilyMemberProps) {
  const { customerId, customerName, customerSex } = customer
  const { customerId: subject } = use(OrderContext)
  const [roles, setRoles] = useState(selectMembers)
  const send = useSend(roles, answersOf(subject))
  const save = async (chosen: FamilyMemberRole[]) => {
    const sex = customerSex === null ? '' : sexCode(customerSex)
    const memberTypes = JSON.stringify(chosen.map(String))
    // The press before this one may have begun the order, with roles that were corrected since.
    const id = orderId || begunOrders.get(subject) || ''
    begunOrders.set(subject, id)
    const saved = await saveStep({ step: '1', orderId: id, customerId, customerName, customerSex: sex, memberTypes })
    begunOrders.set(subject, saved.orderId || id)
    return saved.orderId || id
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
      <NextButton
        onSkip={() => onNextStepPress(orderId, roles)}
        onSave={() => send('加载中...', save, (id) => onNextStepPress(id, roles))}
      />
    </QuestionPage>
  )
}

const FIXED = [FamilyMemberRole.Self]
