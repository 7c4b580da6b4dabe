import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { PopoTip, type PopoTipHandle } from '@/components/dialogs/PopoTip'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { requestMultiEduLocationList } from '@/core/requests/educationPlans'
import { requestKYCSettingDetail } from '@/core/requests/kyc'
import { useRootSelector } from '@/core/store/hooks'
import type { ChildrenEducationInfo, EducationPlanSettings, EducationStageEntry } from '@/core/store/slices/kycAnswers'
import { setMembersEducationById } from '@/core/store/slices/membersEducation'
import { useLoad } from '@/core/useLoad'
import { formatDate } from '@/platform/dates'
import { nativeToast } from '@/platform/host'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { useWheel, yearsUpTo } from '@/screens/planning/widgets/useWheel'
import { Answers } from './Answers'
import { EducationStageView } from './EducationStageView'
import { educationFault, sentSettings, sentStages } from './education'
import { FamilyIncomeView } from './FamilyIncomeView'
import { isOf, mergeEducation } from './keepAnswers'
import type { KycPageProps } from './kycPages'
import { MemberStrip } from './MemberStrip'
import { findCustomerByCategory, MembersCategory } from './members'
import { NextButton } from './NextButton'
import { useAnswers } from './useAnswers'

/** The education of the children, and the income from which it is paid. */
export function ChildrenEduInfo({ orderId, customerSex, onNextStepPress }: KycPageProps) {
  const members = useRootSelector((state) => state.familyMembersByOrderId[orderId]) ?? []
  const children = findCustomerByCategory({ category: MembersCategory.MembersOfChild, members })
  const { answers = NOTHING, change, save } = useAnswers('membersEducation', orderId, setMembersEducationById)
  const [index, setIndex] = useState(0)
  const selected = children[index] ?? children[0]
  const { pick, wheel } = useWheel()
  const tip = useRef<PopoTipHandle>(null)
  const { type, data, load } = useLoad(async () => {
    const [levels, { childrenEducation = NOTHING }] = await Promise.all([
      requestMultiEduLocationList({ birthday: formatDate(new Date()) }),
      requestKYCSettingDetail({ orderId, step: '6' }),
    ])
    change((draft) => mergeEducation(childrenEducation, draft))
    return levels?.normal ?? []
  })

  const edit = (part: EducationPlanSettings) =>
    change((now = NOTHING) => ({ ...now, education: { ...now.education, ...part } }))
  const editStages = (update: (now: EducationStageEntry[]) => EducationStageEntry[]) =>
    change((now = NOTHING) => ({
      ...now,
      membersEducation: now.membersEducation.map((each) =>
        each.memberId === selected?.memberId ? { ...each, educationStage: update(each.educationStage) } : each,
      ),
    }))
  const nextStep = () => {
    const fault = educationFault(answers.education)
    if (fault) return nativeToast(fault)
    save({
      toStep: (now = NOTHING) => ({ step: '6', orderId, ...sentSettings(now), education: sentStages(now) }),
      savedIn: (reply) => reply.childrenEducation,
      next: onNextStepPress,
    })
  }
  const pickYears = () =>
    pick({
      data: yearsUpTo(99),
      selected: answers.education?.incomeIncreaseYears ?? '',
      onPick: (incomeIncreaseYears) => edit({ incomeIncreaseYears }),
    })
  return (
    <StatefulContainer type={type} onErrorPress={load}>
      <QuestionPage title="请输入好友子女信息">
        <MemberStrip members={children} customerSex={customerSex} selected={selected} onSelectMember={setIndex} />
        <EducationStageView
          memberEducation={selected && answers.membersEducation.find(isOf(selected))}
          multiEduList={data ?? []}
          popup={tip}
          onEducationStageChange={editStages}
        />
        <Answers style={styles.income}>
          <FamilyIncomeView education={answers.education} onYearPickPress={pickYears} onEducationChange={edit} />
        </Answers>
        <NextButton onSkip={onNextStepPress} onSave={nextStep} />
      </QuestionPage>
      {wheel}
      <PopoTip ref={tip} />
    </StatefulContainer>
  )
}

const NOTHING: ChildrenEducationInfo = { membersEducation: [] }

const styles = StyleSheet.create({ income: { marginTop: 20 } })
