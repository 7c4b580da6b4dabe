import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { KycFamilyMember } from '@/core/store/slices/kycAnswers'
import { colors, dimensions } from '@/res'
import { VQSex } from '@/screens/planning/planningCodes'
import { getFamilyMemberExtraInfo } from '@/screens/planning/widgets/familyMembers'

type MemberStripProps = {
  members: KycFamilyMember[]
  customerSex: VQSex | null
  selected: KycFamilyMember | undefined
  onSelectMember: (index: number) => void
}

/** The family members to choose from; the page shows the answers about the chosen one. */
export const MemberStrip = ({ members, customerSex, selected, onSelectMember }: MemberStripProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
    {members.map((member, index) => (
      <FamilyMemberView
        key={member.memberId}
        memberInfo={member}
        customerSex={customerSex}
        isSelected={member === selected}
        onSelectMember={() => onSelectMember(index)}
      />
    ))}
  </ScrollView>
)

type FamilyMemberViewProps = {
  memberInfo: KycFamilyMember
  customerSex: VQSex | null
  isSelected: boolean
  onSelectMember: () => void
}

function FamilyMemberView({ memberInfo, customerSex, isSelected, onSelectMember }: FamilyMemberViewProps) {
  const { memberName, memberType } = memberInfo
  const customerGender = customerSex === VQSex.lady ? 'lady' : 'man'
  const role = getFamilyMemberExtraInfo({ customerGender, role: Number(memberType) })
  return (
    <KQTouchableOpacity
      accessibilityState={{ selected: isSelected }}
      aria-pressed={isSelected}
      style={styles.place}
      onPress={onSelectMember}
    >
      <View style={styles.tile}>
        {isSelected && <LinearGradient colors={SELECTED} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />}
        <Image source={role?.avatar} style={styles.avatar} />
        <View style={styles.role}>
          <Text style={styles.roleText}>{role?.desc}</Text>
        </View>
        <Text numberOfLines={1} style={[styles.name, isSelected && styles.selectedName]}>
          {memberName}
        </Text>
      </View>
      {isSelected && <View style={styles.pointer} />}
    </KQTouchableOpacity>
  )
}

const SELECTED = ['#5882D6', '#5F6FEE'] as const
const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }
const ROLE_HEIGHT = 18

const styles = StyleSheet.create({
  strip: { gap: 10, paddingHorizontal: dimensions.h, paddingBottom: 6 },
  place: { alignItems: 'center', height: 118 },
  tile: {
    width: 88,
    height: 108,
    alignItems: 'center',
    paddingTop: 10,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  avatar: { width: 52, height: 52, borderRadius: 26 },
  role: {
    height: ROLE_HEIGHT,
    marginTop: -ROLE_HEIGHT / 2,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: '#7DA2EE',
    borderRadius: ROLE_HEIGHT / 2,
    backgroundColor: colors.white,
  },
  roleText: { fontSize: 11, lineHeight: 14, color: colors.primaryBlue },
  name: { marginTop: 8, paddingHorizontal: 6, fontSize: 14, color: colors.title },
  selectedName: { color: colors.white },
  // A triangle that points at the chosen member's answers below.
  pointer: {
    width: 0,
    height: 0,
    borderTopWidth: 7,
    borderLeftWidth: 7,
    borderRightWidth: 7,
    borderLeftColor: colors.transparent,
    borderRightColor: colors.transparent,
    borderTopColor: '#5C77E4',
  },
})
