/*
 * Draws one category of the filter panel: its title and a grid of tags, three to a row. The
 * selection comes from outside as a tag type, and a tap hands the whole tag back, so the caller
 * also has its sorts and title at hand.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights } from '@/res'
import type { CustomerCategory, CustomerTag, TagType } from '../customerCategories'
import { MODAL_CONTENT_WIDTH } from './modalSize'

type FilterSortCategoryViewProps = {
  category: CustomerCategory
  selectedTagType: TagType
  onPress: (tag: CustomerTag) => void
}

export function FilterSortCategoryView({ category, selectedTagType, onPress }: FilterSortCategoryViewProps) {
  return (
    <View style={{ height: heightOf(category.tags.length) }}>
      <Text style={styles.title}>{category.title}</Text>
      <View style={styles.grid}>
        {category.tags.map((tag) => {
          // Compared by code, so no tag is marked when the selected type belongs to another
          // category.
          const isSelected = tag.type === selectedTagType
          return (
            <KQTouchableOpacity
              key={tag.type}
              wait={1}
              aria-selected={isSelected}
              style={[styles.tag, isSelected && styles.selectedTag]}
              onPress={() => onPress(tag)}
            >
              <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.text, isSelected && styles.selectedText]}>
                {tag.title}
              </Text>
            </KQTouchableOpacity>
          )
        })}
      </View>
    </View>
  )
}

/**
 * Steps by rows of three. Six tags need 40 for the title, two rows of 32 and a gap of 12, which is
 * 116 of the 148 given; the rest is space below. The last step, 230, has room for four rows, so up
 * to twelve tags.
 */
function heightOf(tagCount: number): number {
  if (tagCount > 9) return 230
  if (tagCount > 6) return 184
  return tagCount > 3 ? 148 : 96
}

const TAG_WIDTH = dimensions.sw / 4.2
/**
 * What three tags and the side paddings leave over is split into two gaps. It is rounded down,
 * since a fraction too much would wrap the third tag onto the next row.
 */
const COLUMN_GAP = Math.floor((MODAL_CONTENT_WIDTH - 2 * dimensions.h - 3 * TAG_WIDTH) / 2)

const styles = StyleSheet.create({
  title: {
    height: 40,
    paddingHorizontal: dimensions.h,
    lineHeight: 32,
    fontSize: 14,
    fontWeight: fontWeights.Bold,
    color: colors.title,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, columnGap: COLUMN_GAP, paddingHorizontal: dimensions.h },
  tag: {
    width: TAG_WIDTH,
    height: 32,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 4,
    borderRadius: 16,
    backgroundColor: colors.background,
  },
  selectedTag: { backgroundColor: colors.primary },
  text: { fontSize: 12, color: colors.title },
  selectedText: { color: colors.white },
})
