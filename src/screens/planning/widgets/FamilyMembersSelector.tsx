/*
 * Lays out the roles of a family in a grid and turns a tap on one of them into a new list of
 * chosen roles. The list belongs to the parent: checkedValues comes in, the changed copy goes out
 * through the callback, and nothing is remembered here.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { dimensions } from '@/res'
import { FamilyMemberView } from './FamilyMemberView'
import { type CustomerGender, type FamilyMemberRole, generateFamilyMemberRole } from './familyMembers'

type FamilyMembersSelectorProps = {
  customerGender: CustomerGender
  /**
   * When false, a newly chosen role replaces the one before.
   */
  multipleChoice?: boolean
  withSecondChildren?: boolean
  checkedValues: FamilyMemberRole[]
  /** Roles that can't be changed. */
  disableChangedValues?: FamilyMemberRole[]
  /** Called with the roles in the order in which they were chosen. */
  onCheckedValuesChanged: (roles: FamilyMemberRole[]) => void
  marginHorizontal?: number
  style?: StyleProp<ViewStyle>
}

/**
 * One shared array, used as the default and as the empty base of a single choice. It can be handed
 * to the parent, so it must not be mutated.
 */
const NONE: FamilyMemberRole[] = []

/** The members of a family to choose from. */
export function FamilyMembersSelector({
  customerGender,
  multipleChoice = false,
  withSecondChildren = false,
  checkedValues,
  disableChangedValues = NONE,
  onCheckedValuesChanged,
  marginHorizontal = dimensions.h,
  style,
}: FamilyMembersSelectorProps) {
  // With A and B chosen, checking C gives [A, B, C] in a multiple choice and [C] in a single one.
  // Unchecking A gives [B] or an empty list. Removing the role first also keeps it from being
  // listed twice.
  const change = (role: FamilyMemberRole, checked: boolean) => {
    const others = multipleChoice ? checkedValues.filter((other) => other !== role) : NONE
    onCheckedValuesChanged(checked ? [...others, role] : others)
  }
  return (
    <View style={[styles.grid, { marginHorizontal }, style]}>
      {generateFamilyMemberRole({ withSecondChildren }).map((role) => (
        <FamilyMemberView
          key={role}
          member={{ role, checked: checkedValues.includes(role) }}
          customerGender={customerGender}
          disable={disableChangedValues.includes(role)}
          onCheckedChanged={(checked) => change(role, checked)}
          style={styles.cell}
        />
      ))}
    </View>
  )
}

/**
 * A quarter of the width each puts four members in a row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 16 },
  cell: { width: '25%', marginVertical: 16 },
})
