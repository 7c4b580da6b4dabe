/*
 * Shows a scrolling row of tags, one for each group, above a tab bar with the labels of the chosen
 * group. It keeps no state: both indices come from choice, and presses go back through chooseGroup
 * and chooseTab, after which the new choice is drawn.
 */
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import { colors, dimensions } from '@/res'
import type { LabelChoice } from './useLabelChoice'

type LabelPickerProps = { choice: LabelChoice; fontSize: number }

/** Tags for the groups, and tabs for the labels of the chosen one. */
export function LabelPicker({ choice, fontSize }: LabelPickerProps) {
  const { groups, group, groupIndex, tabIndex, chooseGroup, chooseTab } = choice
  // Without any group the tab bar gets an empty list.
  const options = group?.options ?? []
  // Up to three labels get a third of dimensions.sw each. From four on the divisor is 3.5, so half
  // a tab shows at the edge: with 390 the tabs are 130 or about 111 wide.
  return (
    <View>
      <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tags}>
        {groups.map(({ label }, index) => {
          // Groups are told apart by their position, which is also what chooseGroup expects.
          const isSelected = index === groupIndex
          return (
            <KQTouchableOpacity
              key={label}
              role="tab"
              aria-selected={isSelected}
              wait={0}
              style={[styles.tag, isSelected && styles.selectedTag]}
              onPress={() => chooseGroup(index)}
            >
              <Text numberOfLines={1} style={[styles.tagText, { fontSize }, isSelected && styles.selectedTagText]}>
                {label}
              </Text>
            </KQTouchableOpacity>
          )
        })}
      </ScrollView>
      <KQTabBar
        tabs={options.map(({ name }) => ({ text: name }))}
        tabWidth={dimensions.sw / (options.length > 3 ? 3.5 : 3)}
        index={tabIndex}
        onTabChange={chooseTab}
        style={styles.tabs}
      />
      <Divider />
    </View>
  )
}

const GAP = 16
/**
 * Five tags, the four gaps between them and dimensions.h on both sides add up to dimensions.sw.
 * With 390 and 15 that is (390 - 30 - 64) / 5 = 59.2. Further tags are reached by scrolling.
 */
const tagWidth = (dimensions.sw - 2 * dimensions.h - 4 * GAP) / 5

const styles = StyleSheet.create({
  tags: { gap: GAP, paddingTop: 18, paddingBottom: 24, paddingHorizontal: dimensions.h },
  tag: {
    width: tagWidth,
    height: (tagWidth * 30) / 62,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 2,
    backgroundColor: colors.white,
    boxShadow: `0 0 4px ${colors.line}`,
  },
  selectedTag: { backgroundColor: colors.gold },
  tagText: { lineHeight: 21, color: colors.title },
  selectedTagText: { color: colors.white },
  tabs: { backgroundColor: colors.white },
})
