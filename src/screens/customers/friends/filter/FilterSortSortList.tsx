/*
 * Lists the sorts of one tag as lines and marks the selected one with bold text and a tick; a tap
 * hands the sort back to the caller.
 */
import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, images } from '@/res'
import type { CustomerSort } from '../customerCategories'

type FilterSortSortListProps = {
  sorts: CustomerSort[]
  /**
   * Must be the very object from `sorts`, as `selectedSort` returns it. The lines compare by
   * identity, so a copy with equal codes would leave them all unmarked.
   */
  selected: CustomerSort
  onPress: (sort: CustomerSort) => void
}

export function FilterSortSortList({ sorts, selected, onPress }: FilterSortSortListProps) {
  return sorts.map((sort) => (
    <KQTouchableOpacity
      key={sort.title}
      wait={1}
      aria-selected={sort === selected}
      style={styles.line}
      onPress={() => onPress(sort)}
    >
      <Text style={[styles.text, sort === selected && styles.selectedText]}>{sort.title}</Text>
      {sort === selected && <Image source={images.icSelect} style={styles.mark} />}
    </KQTouchableOpacity>
  ))
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: dimensions.h },
  text: { flex: 1, fontSize: 14, color: colors.content },
  selectedText: { fontWeight: fontWeights.Bold, color: colors.title },
  mark: { width: 14, height: 10 },
})
