/*
 * Shows one ranking as cards in its own scroll view and keeps its offset in line with the other
 * lists. The current list publishes its offset in the shared value, and the others follow it up to
 * COLLAPSE. A list whose content appears later catches up when its size changes.
 */
import { StyleSheet } from 'react-native'
import Animated, {
  type SharedValue,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Text } from '@/components/basics'
import { QueryResultView } from '@/components/lists/QueryResultView'
import { useQueryListRank } from '@/core/requests/honorRoll'
import { useLogin } from '@/core/store/hooks'
import { colors, dimensions } from '@/res'
import { CardView } from './CardView'
import { COLLAPSE, TABS_HEIGHT } from './honorHead'
import { getTabTipByTagName, groupingDataByListTagName } from './honorLists'

type HonorSceneProps = {
  categoryName: string
  isCurrent: boolean
  /** The scroll offset of the current list. */
  scrollY: SharedValue<number>
}

/** One award list. Scrolling it first moves the head away. */
export function HonorScene({ categoryName, isCurrent, scrollY }: HonorSceneProps) {
  const { userId } = useLogin()
  const { bottom } = useSafeAreaInsets()
  // Emptiness is judged after grouping, so a ranking whose rows all lack a known grade counts as
  // empty too.
  const ranking = useQueryListRank({ categoryName, userId })
  const list = useAnimatedRef<Animated.ScrollView>()
  const ownY = useSharedValue(0)
  // Each list records its own offset, but only the current one publishes it. Otherwise the
  // scrolling that the reaction below causes would feed back into the shared value.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    ownY.set(contentOffset.y)
    if (isCurrent) scrollY.set(contentOffset.y)
  })
  // The other lists scroll along while the head moves, so that it doesn't jump when the tab changes.
  useAnimatedReaction(
    () => Math.min(scrollY.get(), COLLAPSE),
    (headY) => {
      // With COLLAPSE at 104 and the current list at 500, a list at 40 moves to 104, while one at
      // 300 keeps its place. When the current list returns to 60, both go to 60, since the head is
      // showing again.
      if (!isCurrent && (headY < COLLAPSE || ownY.get() < COLLAPSE)) scrollTo(list, 0, headY, false)
    },
  )
  // A scene mounted after the head has moved starts at 0 and would lie too low. An offset other
  // than 0 is left alone, so new data doesn't throw the reader back.
  const joinOthers = () => {
    if (ownY.get() === 0) list.current?.scrollTo({ y: Math.min(scrollY.get(), COLLAPSE), animated: false })
  }
  const tip = getTabTipByTagName(categoryName)
  return (
    <Animated.ScrollView
      ref={list}
      onContentSizeChange={joinOthers}
      onScroll={onScroll}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      contentInsetAdjustmentBehavior="never"
      contentContainerStyle={[styles.content, { paddingBottom: 20 + bottom }]}
    >
      {tip !== '' && <Text style={styles.tip}>{tip}</Text>}
      <QueryResultView
        result={ranking}
        emptyStyle={styles.face}
        errorStyle={styles.face}
        isEmpty={(rows) => groupingDataByListTagName(categoryName, rows).length === 0}
        renderContent={(rows) =>
          groupingDataByListTagName(categoryName, rows).map((grade) => (
            <CardView key={grade.title} category={categoryName} grade={grade} />
          ))
        }
      />
    </Animated.ScrollView>
  )
}

/**
 * On a screen of 800 with top bars of 88 and COLLAPSE at 104, the content is at least 816 high in
 * a view of 712, which leaves exactly 104 to scroll. The top padding keeps the first line clear of
 * the tabs at rest.
 */
const styles = StyleSheet.create({
  content: {
    // Even a short list can scroll the head away.
    minHeight: dimensions.sh - dimensions.topBarsHeight + COLLAPSE,
    paddingTop: COLLAPSE + TABS_HEIGHT,
  },
  tip: {
    width: dimensions.cw,
    marginTop: 7,
    marginBottom: 20,
    marginLeft: dimensions.h,
    fontSize: 12,
    lineHeight: 18,
    color: '#808080',
    textAlign: 'center',
  },
  face: { height: 300, backgroundColor: colors.transparent },
})
