import { useState } from 'react'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { requestCustomerFamilyInfo, requestKYCSettingDetail } from '@/core/requests/kyc'
import { setFamilyMemberListById } from '@/core/store/slices/familyMembersByOrderId'
import type { InsuranceKind, MemberInsuranceEntry } from '@/core/store/slices/kycAnswers'
import { setMembersInsuranceById } from '@/core/store/slices/membersInsurance'
import { useLoad } from '@/core/useLoad'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { Answers } from './Answers'
import { InsuranceView } from './InsuranceView'
import { byMember, isOf, withDrafts } from './keepAnswers'
import type { KycPageProps } from './kycPages'
import { MemberStrip } from './MemberStrip'
import { NextButton } from './NextButton'
import { useAnswers } from './useAnswers'

/** The family's insurance so far. The server decides on the kinds of insurance that are asked about. */
export function CustomerInsurance({ orderId, customerSex, onNextStepPress }: KycPageProps) {
  const family = useAnswers('familyMembersByOrderId', orderId, setFamilyMemberListById)
  const covers = useAnswers('membersInsurance', orderId, setMembersInsuranceById)
  const members = family.answers ?? []
  const entries = covers.answers ?? []
  const [index, setIndex] = useState(0)
  const selected = members[index] ?? members[0]
  const entry = selected && entries.find(isOf(selected))

  // Members may have been added or removed on the first page since.
  const [isKnown] = useState(
    () => members.length > 0 && members.length === entries.length && entries.every((each) => members.some(isOf(each))),
  )
  const { type, load } = useLoad(
    async () => {
      const [people, saved] = await Promise.all([
        requestCustomerFamilyInfo({ orderId }),
        requestKYCSettingDetail({ orderId, step: '5' }),
      ])
      family.change((drafts) => withDrafts(people, drafts))
      covers.change((drafts) => byMember(saved.membersInsurance ?? [], drafts))
    },
    isKnown ? null : orderId,
  )

  const edit = (memberId: string, type: string, update: (kind: InsuranceKind) => InsuranceKind) =>
    covers.change((now = []) =>
      now.map((each) => {
        if (each.memberId !== memberId) return each
        const insurances = each.insurances.map((kind) => (kind.insuranceType === type ? update(kind) : kind))
        return { ...each, insurances }
      }),
    )
  const nextStep = () =>
    covers.save({
      toStep: (now = []) => ({ step: '5', orderId, membersInsurance: JSON.stringify(sentProducts(now)) }),
      savedIn: (reply) => reply.membersInsurance,
      next: onNextStepPress,
    })
  const face = isKnown ? 'content' : type === 'content' && entries.length === 0 ? 'empty' : type
  return (
    <StatefulContainer type={face} onErrorPress={load}>
      <QuestionPage title="请输入好友现有保障情况">
        <MemberStrip members={members} customerSex={customerSex} selected={selected} onSelectMember={setIndex} />
        <Answers>
          {entry?.insurances.map((insurance) => (
            <InsuranceView
              key={`${entry.memberId} ${insurance.insuranceType}`}
              insurance={insurance}
              onInsurnceChange={(update) => edit(entry.memberId, insurance.insuranceType, update)}
            />
          ))}
        </Answers>
        <NextButton onSkip={onNextStepPress} onSave={nextStep} />
      </QuestionPage>
    </StatefulContainer>
  )
}

const sentProducts = (entries: MemberInsuranceEntry[]) =>
  entries.flatMap(({ memberId, insurances }) =>
    insurances.flatMap(({ insuranceType, products }) =>
      products.map(({ id = '', productName = '', premiumCoverage = '', premiumAmount = '' }) => ({
        id: String(id),
        memberId,
        productName,
        productType: insuranceType,
        premiumCoverage: String(premiumCoverage),
        premiumAmount: String(premiumAmount),
      })),
    ),
  )
