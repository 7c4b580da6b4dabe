/*
 * Shows the posters of a tag in two columns, below a row of chips for the parts of that tag. A
 * touch on a chip changes `secondTagId`, which is part of the list's key, so the list mounts anew
 * and fetches its pages for that part. Loading page 1 also empties the shared `madePosters`, whose
 * entries belong to places in the list before. Opening a poster passes on the tag, the part, the
 * total of the last loaded page and the touched place, so that the detail screen can page through
 * the same posters.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import type { Navigation } from '@/core/navigation'
import { countReading } from '@/core/requests/materialRecord'
import { type PosterTag, type PosterTemplate, requestPosterList } from '@/core/requests/posters'
import { useToday } from '@/platform/useNow'
import { colors, dimensions } from '@/res'
import { PosterView } from './PosterView'
import { madePosters } from './posterDetail'
import { pushToPosterDetailScreen } from './posterRoute'

type PosterListProps = {
  navigation: Navigation
  tag: PosterTag
  /** Called when the list loads its first page. */
  onReload: () => void
}

/** The posters of a tag or of one of its parts. */
export function PosterListRoute({ navigation, tag, onReload }: PosterListProps) {
  const { TAG_ID, hbSecondTagList: parts } = tag
  const [secondTagId, setSecondTagId] = useState('')
  // A ref is enough, as the total is read only when a poster is opened; state would render the
  // list again after each page.
  const total = useRef(0)
  // Posters are made by their place, so yesterday's list would open others than it shows.
  const today = useToday()

  // Page 1 means a fresh start, so the parent is told and the made posters are dropped before the
  // request goes out. Later pages keep both as they are, since they only add places at the end.
  const load = async ({ pageToLoad, pageSize }: PageLoad) => {
    if (pageToLoad === 1) {
      onReload()
      madePosters.set({})
    }
    const page = await requestPosterList({ page: String(pageToLoad), rows: String(pageSize), TAG_ID, secondTagId })
    total.current = page.total
    return page
  }
  // `currentIndex` counts from 0 through both columns: the right poster of the third row is 2 * 2
  // + 1 = 5.
  const open = ({ id }: PosterTemplate, currentIndex: number) => {
    countReading(id, '3')
    pushToPosterDetailScreen(navigation, { TAG_ID, secondTagId, total: total.current, currentIndex })
  }
  return (
    <LoadMoreList
      key={`${secondTagId} ${today}`}
      numColumns={2}
      onLoad={load}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={
        <View style={styles.parts}>
          {parts.map(({ secondTagId: id, secondTagName }) => (
            <Part
              key={id}
              text={secondTagName}
              isSelected={id === secondTagId}
              onPress={() => setSecondTagId(id === secondTagId ? '' : id)}
            />
          ))}
        </View>
      }
      renderFlatItem={({ item, index }) => (
        <PosterView key={item.id} poster={item} isLeft={index % 2 === 0} onPress={() => open(item, index)} />
      )}
    />
  )
}

type PartProps = { text: string; isSelected: boolean; onPress: () => void }

const Part = ({ text, isSelected, onPress }: PartProps) => (
  <KQTouchableOpacity
    activeOpacity={0.6}
    aria-selected={isSelected}
    style={[styles.part, isSelected && styles.selectedPart]}
    onPress={onPress}
  >
    <Text style={[styles.partText, isSelected && { color: colors.primary }]}>{text}</Text>
  </KQTouchableOpacity>
)

/**
 * A chip that isn't selected has a border too, in the colour of its own ground, so that selecting
 * it doesn't change its size.
 */
const styles = StyleSheet.create({
  parts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    minHeight: 13,
    paddingTop: 12,
    paddingHorizontal: dimensions.h,
  },
  part: {
    height: 28,
    marginBottom: 4,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderWidth: dimensions.hair,
    borderColor: colors.background,
    borderRadius: 14,
    backgroundColor: colors.background,
  },
  selectedPart: { borderColor: colors.primary, backgroundColor: '#F9F3E6' },
  partText: { fontSize: 13, color: colors.contentLight },
})
