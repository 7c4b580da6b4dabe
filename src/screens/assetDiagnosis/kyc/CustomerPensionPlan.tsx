import { useRef, useState } from 'react'
import { Cell } from '@/components/Cell'
import { DialogModal, type DialogModalHandle } from '@/components/DialogModal'
import { KQCard } from '@/components/KQCard'
import { StatefulContainer } from '@/components/StatefulContainer'
import { requestCustomerFamilyInfo } from '@/core/requests/kyc'
import { setFamilyMemberListById } from '@/core/store/slices/familyMembersByOrderId'
import type { MemberPensionPlan } from '@/core/store/slices/kycAnswers'
import { setMembersPensionById } from '@/core/store/slices/membersPension'
import { useLoad } from '@/core/useLoad'
import { inputFilter } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { SpendingCard } from '@/screens/goalPlans/pension/SpendingCard'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { rowStyle } from '@/screens/planning/widgets/rowStyle'
import { useWheel } from '@/screens/planning/widgets/useWheel'
import { Answers, useIsEditable } from './Answers'
import { FieldCell } from './FieldCell'
import { isOf } from './keepAnswers'
import type { KycPageProps } from './kycPages'
import { MemberStrip } from './MemberStrip'
import { coupleOf } from './members'
import { NextButton } from './NextButton'
import { isPast, monthCost, pensionFault, retireAge, retireAges, sentPension } from './pension'
import { saveStep } from './saveStep'
import { useAnswers } from './useAnswers'

/** How the customer and the spouse want to live when they are old. */
export function CustomerPensionPlan({ orderId, customerSex, onNextStepPress }: KycPageProps) {
  const family = useAnswers('familyMembersByOrderId', orderId, setFamilyMemberListById)
  const { answers: plans = [], change } = useAnswers('membersPension', orderId, setMembersPensionById)
  const couple = coupleOf(family.answers ?? [])
  const [index, setIndex] = useState(0)
  const selected = couple[index] ?? couple[0]
  const plan = selected && plans.find(isOf(selected))
  const isEditable = useIsEditable()
  const { pick, wheel } = useWheel()
  const dialog = useRef<DialogModalHandle>(null)
  const [isKnown] = useState(couple.length > 0)
  const { type, load } = useLoad(
    async () => {
      const members = await requestCustomerFamilyInfo({ orderId })
      family.change(() => members)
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
  const save = () => {
    // Somebody who has left the family since may still have a plan.
    const wanted = couple.map((member) => plans.find(isOf(member)))
    const fault = pensionFault(wanted)
    if (fault) return nativeToast(fault)
    const membersPersion = JSON.stringify(wanted.filter((each) => each !== undefined).map(sentPension))
    return saveStep({ step: '7', orderId, membersPersion }, (kept) => {
      change((now = []) => kept.membersPersion ?? now)
      onNextStepPress()
    })
  }
  const figure = (name: 'planYears' | 'planPayBack') => ({
    maxLength: 2,
    value: plan?.[name] ?? '',
    onChangeText: (text: string) => edit({ [name]: inputFilter(text, true) }),
    style: rowStyle,
  })
  return (
    <StatefulContainer type={isKnown ? 'content' : type} onErrorPress={load}>
      <QuestionPage title="请输入好友养老信息">
        <MemberStrip members={couple} customerSex={customerSex} selected={selected} onSelectMember={setIndex} />
        <Answers>
          <SpendingCard
            key={selected?.memberId}
            amount={monthCost(plan)}
            editable={isEditable}
            onChange={(planMonthCost) => edit({ planMonthCost })}
          />
        </Answers>
        <Answers style={{ marginTop: 20 }}>
          <KQCard>
            <Cell title="计划退休年龄" valueText={retireAge(plan)} showArrow={isEditable} onPress={pickAge} />
            <FieldCell {...figure('planYears')} title="预计准备多少年的养老金" unit="年" />
            <FieldCell {...figure('planPayBack')} title="退休资金预计回报" unit="%" />
          </KQCard>
        </Answers>
        <NextButton onSkip={onNextStepPress} onSave={save} />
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
