/*
 * Shows the insurance each family member already has and lets it be edited, one member at a time.
 * The members are turned into editable covers once, the tags choose which cover the cards below
 * show, and each keystroke goes back into the list of covers. From that list each render derives
 * one converted copy, which feeds both the draft and the JSON string of the request. The button
 * then takes one of two paths: it hands the string to onCompleteGuaranteePress if that is given,
 * or else saves it and moves on.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { generateSecurityProgrammerStepThree } from '@/core/requests/insurance'
import type { InsurancePlanMember } from '@/core/requests/securityPlan'
import { useSend } from '@/core/useSend'
import { trackVqInsuranceMemberInsuranceView } from '@/platform/trackers'
import { colors, dimensions, fontWeights } from '@/res'
import { plansOf } from '@/screens/planning/plansOf'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { VQButton } from '@/screens/planning/widgets/VQButton'
import { coverKinds } from '../coverKinds'
import { AmountCell } from './AmountCell'
import { CustomerMemberTag, TAG_GAP } from './CustomerMemberTag'
import { type Drafts, useDraft } from './drafts'
import { coverInYuan, isCovered, restoreCover, toCover } from './family'

type CustomerGuaranreeInfoFragmentProps = {
  customerData: { customerId: string; insurancePlanId: string; customerMembers: InsurancePlanMember[] }
  drafts: Drafts
  onNextStepPress: () => void
  /** Given when only the cover is to be completed: the plan is then made anew with it. */
  onCompleteGuaranteePress?: (customerMembers: string) => void
}

/** The existing insurance of each member. */
export function CustomerGuaranreeInfoFragment({
  customerData,
  drafts,
  onNextStepPress,
  onCompleteGuaranteePress,
}: CustomerGuaranreeInfoFragmentProps) {
  const { customerId, insurancePlanId } = customerData
  // Read once on mount. Later changes of customerMembers do not reach this state, so the page must
  // be mounted after the members are known.
  const [covers, setCovers] = useState(() => customerData.customerMembers.map(toCover))
  // With no members this is undefined, so nothing is selected and no cards are drawn, but the
  // button still shows.
  const [selectedType, setSelectedType] = useState(covers[0]?.memberType)
  useEffect(() => trackVqInsuranceMemberInsuranceView(), [])

  // The id and type are set aside so that coverInYuan gets the amounts alone, then they are put
  // back. The inputs keep showing covers, not this converted copy.
  const inYuan = covers.map(({ memberId, memberType, ...cover }) => ({ memberId, memberType, ...coverInYuan(cover) }))
  useDraft(drafts, 'cover', inYuan, (draft) => setCovers((known) => known.map((cover) => restoreCover(cover, draft))))

  // The type is dropped here, which leaves memberId to tell the server whose cover each entry is.
  const customerMembers = JSON.stringify(inYuan.map(({ memberType: _type, ...cover }) => cover))
  const send = useSend(covers, plansOf(customerId))
  const saveCover = () => generateSecurityProgrammerStepThree({ customerId, insurancePlanId, customerMembers })
  // Looked up by type on each render, because an edit replaces the cover object and a stored one
  // would go stale. The tags can compare by identity since this comes from the same array.
  const selected = covers.find(({ memberType }) => memberType === selectedType)
  // Takes the field first and the amount second, so one function serves both cells of every kind.
  // With two members and the second selected, typing 50 copies the second cover with that field
  // set to '50' and keeps the first object as it is.
  const change = (field: string) => (amount: string) =>
    setCovers((known) =>
      known.map((cover) => (cover.memberType === selectedType ? { ...cover, [field]: amount } : cover)),
    )
  return (
    <QuestionPage title="请输入好友现有保障情况">
      <View style={styles.tags}>
        {covers.map((cover) => (
          <CustomerMemberTag
            key={cover.memberType}
            member={cover}
            isSelected={cover === selected}
            onSelectChanged={({ memberType }) => setSelectedType(memberType)}
          />
        ))}
      </View>
      {selected &&
        coverKinds.map(({ kind, title }) => (
          <KQCard key={kind} style={styles.card}>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            <AmountCell
              title="保额"
              label={`${title}保额`}
              unit="万"
              value={selected[`${kind}Assure`]}
              onChangeText={change(`${kind}Assure`)}
            />
            <AmountCell
              title="保费"
              label={`${title}保费`}
              unit="元"
              keyboardType="decimal-pad"
              value={selected[`${kind}Premium`]}
              onChangeText={change(`${kind}Premium`)}
            />
          </KQCard>
        ))}
      {onCompleteGuaranteePress ? (
        <VQButton
          type="gradient"
          text="保存并重新生成方案"
          style={styles.next}
          onPress={() => onCompleteGuaranteePress(customerMembers)}
        />
      ) : (
        <VQButton
          type="gradient"
          text={covers.some(isCovered) ? '下一步(3/5)' : '暂不录入，跳过到下一步(3/5)'}
          style={styles.next}
          onPress={() => send('加载中...', saveCover, onNextStepPress)}
        />
      )}
    </QuestionPage>
  )
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: TAG_GAP, marginBottom: 16, marginHorizontal: dimensions.h },
  card: { marginBottom: 12 },
  title: {
    paddingVertical: 14,
    paddingHorizontal: dimensions.h,
    fontSize: 17,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  next: { marginTop: 18 },
})
