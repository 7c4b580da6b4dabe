import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { requestCustomerFamilyInfo } from '@/core/requests/kyc'
import { setFamilyMemberListById } from '@/core/store/slices/familyMembersByOrderId'
import type { KycFamilyMember } from '@/core/store/slices/kycAnswers'
import { useLoad } from '@/core/useLoad'
import { nativeToast } from '@/platform/host'
import { colors, dimensions } from '@/res'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { useWheel } from '@/screens/planning/widgets/useWheel'
import { VQTextInput } from '@/screens/planning/widgets/VQTextInput'
import { Answers, useIsEditable } from './Answers'
import { PickCell } from './FieldCell'
import { withDrafts } from './keepAnswers'
import { type KycPageProps, SELF } from './kycPages'
import { ageOf, ages, generateFamilyMemberType, sentMember, workStateOf, workStates } from './members'
import { NextButton } from './NextButton'
import { useAnswers } from './useAnswers'

/** The names, ages and occupations of the family. */
export function FamilyMemberBaseInfo({ orderId, onNextStepPress }: KycPageProps) {
  const { answers: members = [], change, save } = useAnswers('familyMembersByOrderId', orderId, setFamilyMemberListById)
  const { pick, wheel } = useWheel()
  // The page before may have changed who belongs to the family.
  const { type, load } = useLoad(async () => {
    const family = await requestCustomerFamilyInfo({ orderId })
    change((drafts) => withDrafts(family, drafts))
  })

  const customer = members.find(({ memberType }) => memberType === SELF)
  const edit = (member: KycFamilyMember, part: Partial<KycFamilyMember>) =>
    change((now = []) => now.map((each) => (each.memberId === member.memberId ? { ...each, ...part } : each)))
  const nextStep = () => {
    if (members.some(({ workStatus }) => !workStatus)) return nativeToast('成员工作状况不能为空')
    save({
      toStep: (now = []) => ({ step: '2', orderId, familyMembers: JSON.stringify(now.map(sentMember)) }),
      savedIn: () => undefined,
      next: onNextStepPress,
    })
  }
  return (
    <StatefulContainer type={type === 'content' && members.length === 0 ? 'empty' : type} onErrorPress={load}>
      <QuestionPage title="请输入好友相关信息">
        {members.map((member, index) => (
          <Answers key={member.memberId} style={index > 0 && styles.member}>
            <MemberCard
              member={member}
              label={generateFamilyMemberType({ memberType: member.memberType, memberSex: customer?.memberSex })}
              onNameChange={(memberName) => edit(member, { memberName })}
              onAgePress={() =>
                pick({
                  data: ages,
                  selected: ageOf(member),
                  onPick: (memberAge) => edit(member, { memberAge }),
                })
              }
              onWorkPress={() =>
                pick({
                  data: workStates,
                  selected: workStateOf(member),
                  onPick: (_text, index) => edit(member, { workStatus: String(index + 1) }),
                })
              }
            />
          </Answers>
        ))}
        <NextButton onSkip={onNextStepPress} onSave={nextStep} />
      </QuestionPage>
      {wheel}
    </StatefulContainer>
  )
}

type MemberCardProps = {
  member: KycFamilyMember
  label: string
  onNameChange: (name: string) => void
  onAgePress: () => void
  onWorkPress: () => void
}

function MemberCard({ member, label, onNameChange, onAgePress, onWorkPress }: MemberCardProps) {
  const isEditable = useIsEditable()
  return (
    <KQCard>
      <VQTextInput
        accessibilityLabel={`${label}姓名`}
        placeholder="请输入"
        returnKeyType="done"
        canEdit={isEditable && member.memberType !== SELF}
        value={member.memberName}
        onChangeText={onNameChange}
        valueElement={
          <View style={styles.tag}>
            <Text style={styles.tagText}>{label}</Text>
          </View>
        }
        style={styles.name}
      />
      <PickCell title="年龄" value={ageOf(member)} onPress={onAgePress} />
      <PickCell title="工作状况" value={workStateOf(member)} onPress={onWorkPress} />
    </KQCard>
  )
}

const styles = StyleSheet.create({
  member: { marginTop: 20 },
  name: { height: 56, paddingHorizontal: dimensions.h },
  tag: {
    height: 20,
    justifyContent: 'center',
    marginLeft: 8,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: colors.primaryBlueLight,
  },
  tagText: { fontSize: 12, color: colors.primaryBlue },
})
