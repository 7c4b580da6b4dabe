/*
 * Draws one pill-shaped button with a member's name and hands the same member object back when
 * pressed. It keeps no state: the parent decides which tag is selected, and the selected one swaps
 * its border and white ground for a gradient.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, gradients } from '@/res'

type CustomerMemberTagProps<Member> = {
  member: Member
  isSelected: boolean
  onSelectChanged: (member: Member) => void
}

/** A button for a member of the family; four fit in a row. */
export function CustomerMemberTag<Member extends { memberTypeName: string }>({
  member,
  isSelected,
  onSelectChanged,
}: CustomerMemberTagProps<Member>) {
  // The gradient comes before the text so that it is painted underneath, and the tag's hidden
  // overflow clips it to the rounded corners.
  return (
    <KQTouchableOpacity
      aria-pressed={isSelected}
      accessibilityState={{ selected: isSelected }}
      style={[styles.tag, isSelected && styles.selected]}
      onPress={() => onSelectChanged(member)}
    >
      {isSelected && (
        <LinearGradient colors={gradients.miravoNextColors} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
      )}
      <Text numberOfLines={1} style={[styles.name, isSelected && styles.selectedName]}>
        {member.memberTypeName}
      </Text>
    </KQTouchableOpacity>
  )
}

/**
 * Exported because the parent's row must use the same gap that the tag width is worked out from.
 */
export const TAG_GAP = 10
const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

/**
 * Four tags and three gaps must not exceed the content width, hence the rounding down. At a width
 * of 345, (345 - 30) / 4 is 78.75, so a tag is 78 wide and the row takes 342. Rounding up to 79
 * would need 346 and wrap the fourth tag.
 */
const styles = StyleSheet.create({
  tag: {
    width: Math.floor((dimensions.cw - 3 * TAG_GAP) / 4),
    height: 32,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: '#7DA2EE',
    borderRadius: 16,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  selected: { borderWidth: 0 },
  name: { paddingHorizontal: 6, fontSize: 14, color: colors.primaryBlue },
  selectedName: { color: colors.white },
})
