import { useRef, useState } from 'react'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { requestCustomerFamilyInfo } from '@/core/requests/kyc'
import { setFamilyMemberListById } from '@/core/store/slices/familyMembersByOrderId'
import type { MemberPensionPlan } from '@/core/store/slices/kycAnswers'
import { setMembersPensionById } from '@/core/store/slices/membersPension'
import { useLoad } from '@/core/useLoad'
import { nativeToast } from '@/platform/host'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { useWheel } from '@/screens/planning/widgets/useWheel'
import { isOf } from './keepAnswers'
import type { KycPageProps } from './kycPages'
import { MemberStrip } from './MemberStrip'
import { findCustomerByCategory, MembersCategory } from './members'
import { NextButton } from './NextButton'
import { PensionAmountView } from './PensionAmountView'
import { PensionPlanView } from './PensionPlanView'
import { isPast, pensionFault, retireAge, retireAges, sentPension } from './pension'
import { useAnswers } from './useAnswers'

/** The plans of the customer and the spouse for their old age. */
export function CustomerPensionPlan({ orderId, customerSex, onNextStepPress }: KycPageProps) {
  const family = useAnswers('familyMembersByOrderId', orderId, setFamilyMemberListById)
  const { answers: plans = [], change, save } = useAnswers('membersPension', orderId, setMembersPensionById)
  const members = family.answers ?? []
  const couple = findCustomerByCategory({ category: MembersCategory.MembersOfCouple, members })
  const [index, setIndex] = useState(0)
  const selected = couple[index] ?? couple[0]
  const plan = selected && plans.find(isOf(selected))
  const { pick, wheel } = useWheel()
  const dialog = useRef<DialogModalHandle>(null)
  const [isKnown] = useState(couple.length > 0)
  const { type, load } = useLoad(
    async () => {
      const loaded = await requestCustomerFamilyInfo({ orderId })
      family.change(() => loaded)
    },
    isKnown ? null : orderId,
  )

  const edit = (part: Partial<MemberPensionPlan>) => {
    if (!selected) return
    const { memberId } = selected
    change((now = []) =>
      now.some(isOf(selected))
        ? now.map((each) => (each.memberId === memberId ? { ...each, ...part } : each))
        : [...now, { memberId, ...part }],
    )
  }
  const pickAge = () => {
    if (!selected) return
    pick({
      data: retireAges(selected),
      selected: retireAge(plan),
      onPick: (age) => (isPast(age, selected) ? dialog.current?.show() : edit({ planRetireAge: age })),
    })
  }
  const nextStep = () => {
    // Members removed on the first page may still have a plan, which isn't sent.
    const wanted = (now: MemberPensionPlan[]) => couple.map((member) => now.find(isOf(member)))
    const fault = pensionFault(wanted(plans))
    if (fault) return nativeToast(fault)
    save({
      toStep(now = []) {
        const sent = wanted(now).filter((each) => each !== undefined)
        return { step: '7', orderId, membersPersion: JSON.stringify(sent.map(sentPension)) }
      },
      savedIn: (reply) => reply.membersPersion,
      next: onNextStepPress,
    })
  }
  return (
    <StatefulContainer type={isKnown ? 'content' : type} onErrorPress={load}>
      <QuestionPage title="请输入好友养老信息">
        <MemberStrip members={couple} customerSex={customerSex} selected={selected} onSelectMember={setIndex} />
        <PensionAmountView key={selected?.memberId} pensionPlan={plan} onPensionChange={edit} />
        <PensionPlanView pensionPlan={plan} onSelectRetireAge={pickAge} onPensionChange={edit} />
        <NextButton onSkip={onNextStepPress} onSave={nextStep} />
      </QuestionPage>
      {wheel}
      <DialogModal ref={dialog} dialogView={tooOld} />
    </StatefulContainer>
  )
}

const tooOld = {
  title: '提示',
  message: '当前年龄需小于预计退休年龄，请调整计划退休年龄',
  buttons: [{ text: '我知道了' }],
}
