/*
 * Slides in a panel where a tag and a sort are chosen for the friends list. Taps change only the
 * panel's own choice, kept separately for public and private groups; the parent learns of it
 * through `onConfirmPress` after the confirm button. The categories, the current tag and the
 * marked sort are worked out from that choice on each render. The parent opens and closes the
 * panel through the ref.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { Layer } from '@/components/Layer'
import { trackCustomerFilter, trackCustomerRank } from '@/platform/trackers'
import { colors, DANGEROUS_AREA_HEIGHT, dimensions, fontWeights } from '@/res'
import type { CustomerCategory, CustomerSort, CustomerTag } from '../customerCategories'
import { FilterSortCategoryView } from './FilterSortCategoryView'
import { FilterSortSortList } from './FilterSortSortList'
import { type FilterSortValue, offeredCategories, selectedSort, selectedTag, toValue } from './filterSort'
import { MODAL_CONTENT_WIDTH } from './modalSize'

/**
 * `updateSelectTagType` changes the choice for the current kind of group without opening the panel
 * or calling `onConfirmPress`.
 */
export type FilterSortModalHandle = {
  show(): void
  dismiss(): void
  updateSelectTagType(tag: CustomerTag): void
}

type FilterSortModalProps = {
  ref?: Ref<FilterSortModalHandle>
  isComplianceOpen: boolean
  isSelectPrivateGroup?: boolean
  /** The first choice. Later the panel remembers what was tapped in it, confirmed or not. */
  publicValue: FilterSortValue
  privateValue: FilterSortValue
  /**
   * Called after each confirmation, even if the choice is the same as before.
   */
  onConfirmPress: (value: FilterSortValue) => void
}

/**
 * Serves both the layer's animation and the wait in `confirm`, so the two stay in step.
 */
const SLIDE_TIME = 250
/** The list changes a moment after the panel has closed, so that the animation doesn't stutter. */
const SETTLE_TIME = 400

export function FilterSortModal({
  ref,
  isComplianceOpen,
  isSelectPrivateGroup = false,
  publicValue,
  privateValue,
  onConfirmPress,
}: FilterSortModalProps) {
  const [isShown, setIsShown] = useState(false)
  // The props count only on the first render; later changes to them don't reach the panel.
  const [choices, setChoices] = useState({ publicValue, privateValue })
  // Picks which of the two choices is read and written, so switching the kind of group brings back
  // what was chosen for it.
  const side = isSelectPrivateGroup ? 'privateValue' : 'publicValue'
  const choice = choices[side]
  const choose = (value: FilterSortValue) => setChoices({ ...choices, [side]: value })

  const categories = offeredCategories({ isComplianceOpen, isSelectPrivateGroup })
  // If the choice's type isn't among the offered tags, this is the first offered one. Its sorts
  // are then listed, and tapping one moves the choice to that tag.
  const tag = selectedTag(categories, choice)

  const dismiss = () => setIsShown(false)
  // A new tag comes with its default sort, because the sort codes of the old tag may not exist for
  // it.
  const updateSelectTagType = (newTag: CustomerTag) => choose(toValue(newTag))
  // Without a dependency list the handle is renewed on each render. `updateSelectTagType` needs
  // that, since it spreads the current `choices` and writes to the current `side`.
  useImperativeHandle(ref, () => ({ show: () => setIsShown(true), dismiss, updateSelectTagType }))

  const pressTag = (category: CustomerCategory, newTag: CustomerTag) => {
    updateSelectTagType(newTag)
    trackCustomerFilter({ customer_filter_type: category.title, customer_filter_name: newTag.title })
  }
  const pressSort = (sort: CustomerSort) => {
    choose(toValue(tag, sort))
    // Sorts are reported for public groups only, while `pressTag` reports tags for both kinds.
    if (!isSelectPrivateGroup) trackCustomerRank({ customer_rank_name: sort.title })
  }
  // The panel starts to close at once, and the parent hears of the choice 250 + 400 = 650 ms
  // later. The value passed is the one at the time of the tap.
  const confirm = () => {
    dismiss()
    setTimeout(() => onConfirmPress(choice), SLIDE_TIME + SETTLE_TIME)
  }

  return (
    <Layer
      isShown={isShown}
      animation="slideLeft"
      duration={SLIDE_TIME}
      backdropOpacity={0.6}
      onBackdropPress={dismiss}
    >
      <View style={styles.panel}>
        <ScrollView>
          <Text style={styles.header}>筛选</Text>
          {categories.map((category) => (
            <FilterSortCategoryView
              key={category.title}
              category={category}
              selectedTagType={choice.type}
              onPress={(newTag) => pressTag(category, newTag)}
            />
          ))}
          <Text style={styles.header}>排序</Text>
          <FilterSortSortList sorts={tag.sorts} selected={selectedSort(tag, choice)} onPress={pressSort} />
        </ScrollView>
        <KQButton text="确定" size="none" style={styles.button} onPress={confirm} />
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  panel: {
    width: MODAL_CONTENT_WIDTH,
    height: '100%',
    paddingTop: dimensions.statusBarHeight,
    paddingBottom: DANGEROUS_AREA_HEIGHT,
    backgroundColor: colors.white,
  },
  header: {
    height: 48,
    paddingHorizontal: dimensions.h,
    lineHeight: 48,
    fontSize: 17,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  button: { borderRadius: 0 },
})
