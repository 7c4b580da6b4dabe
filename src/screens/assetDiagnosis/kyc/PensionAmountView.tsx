import type { MemberPensionPlan } from '@/core/store/slices/kycAnswers'
import { SpendingCard } from '@/screens/goalPlans/pension/SpendingCard'
import { Answers, useIsEditable } from './Answers'
import { monthCost } from './pension'

type PensionAmountViewProps = {
  pensionPlan: MemberPensionPlan | undefined
  onPensionChange: (part: Partial<MemberPensionPlan>) => void
}

/** The amount to spend a month in retirement. */
export function PensionAmountView({ pensionPlan, onPensionChange }: PensionAmountViewProps) {
  const isEditable = useIsEditable()
  return (
    <Answers>
      <SpendingCard
        amount={monthCost(pensionPlan)}
        editable={isEditable}
        onChange={(planMonthCost) => onPensionChange({ planMonthCost })}
      />
    </Answers>
  )
}
