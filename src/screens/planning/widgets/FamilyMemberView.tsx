/*
 * Draws one family member as an avatar with a name, and a check mark when chosen. It keeps no
 * state: a tap reports the opposite of the current checked value, and the mark changes only when
 * the parent passes the member back changed.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { fadeNextChange } from '@/components/fadeNextChange'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, images } from '@/res'
import { type CustomerGender, type FamilyMemberRole, getFamilyMemberExtraInfo } from './familyMembers'

type FamilyMemberViewProps = {
  member: { role: FamilyMemberRole; checked: boolean }
  customerGender: CustomerGender
  disable?: boolean
  /**
   * Receives the state that is wanted, not the present one: true when an unchecked member is
   * tapped.
   */
  onCheckedChanged: (checked: boolean) => void
  style?: StyleProp<ViewStyle>
}

export function FamilyMemberView({
  member: { role, checked },
  customerGender,
  disable = false,
  onCheckedChanged,
  style,
}: FamilyMemberViewProps) {
  // The lookup may yield nothing for a role; avatar and name are then left empty, while the tap
  // still works.
  const info = getFamilyMemberExtraInfo({ customerGender, role })
  const press = () => {
    // A locked member looks the same as the others, and its tap ends here.
    if (disable) return
    // Needed only when a mark goes away, and before the callback that brings about that change.
    if (checked) fadeNextChange()
    onCheckedChanged(!checked)
  }
  return (
    <KQTouchableOpacity
      accessibilityState={{ checked }}
      aria-checked={checked}
      style={[styles.cell, style]}
      onPress={press}
    >
      <View>
        <Image source={info?.avatar} style={styles.avatar} />
        {checked && <Image source={images.icVqChecked} style={styles.mark} />}
      </View>
      <Text style={styles.name}>{info?.desc}</Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center' },
  avatar: { width: 50, height: 50 },
  mark: { position: 'absolute', right: -4, bottom: -4, width: 22, height: 22 },
  name: { marginTop: 8, fontSize: 16, color: colors.title },
})
