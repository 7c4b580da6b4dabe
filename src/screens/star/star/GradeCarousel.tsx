/*
 * Shows the grades as a horizontal strip that snaps card by card and opens at the advisor's own
 * grade. The scroll handler writes the offset into a shared value, and the cards derive their
 * shift and scale from it on the UI thread, without rendering again. Snapping, the starting offset
 * and the cards' distances all count in CARD_WIDTH, so these have to change together.
 */
import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { Image, Text } from '@/components/basics'
import { snapCard, snapsToCards } from '@/platform/scrollSnap'
import { colors, dimensions } from '@/res'
import { BANNER_CONFIG, getStarWealthName } from './starGrade'

const banners = Object.values(BANNER_CONFIG)
/**
 * On a screen 375 wide a card is 310 and the side padding 32.5, so an offset of index * 310 puts
 * that card in the middle.
 */
const CARD_WIDTH = dimensions.sw - 65
/** The pictures' own shape. */
const CARD_HEIGHT = (CARD_WIDTH * 175) / 310

/** The six grades side by side, the advisor's own first. */
export function GradeCarousel({ currentStar }: { currentStar: string }) {
  // An unknown grade gives -1: the strip then starts at the first card, and no card carries the
  // badge.
  const own = banners.findIndex(({ grade }) => grade === currentStar)
  const start = Math.max(own, 0) * CARD_WIDTH
  // Used to jump to the start once the content has been measured, since there is nothing to scroll
  // before that. A later change of the content's size jumps there again.
  const strip = useRef<Animated.ScrollView>(null)
  // Begins at the starting offset, so the own card has its full size before the first scroll
  // event.
  const scrollX = useSharedValue(start)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x))
  return (
    <Animated.ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={CARD_WIDTH}
      decelerationRate="fast"
      disableIntervalMomentum
      scrollEventThrottle={16}
      onScroll={onScroll}
      onContentSizeChange={() => strip.current?.scrollTo({ x: start, animated: false })}
      style={[styles.strip, snapsToCards]}
      contentContainerStyle={styles.content}
    >
      {banners.map(({ grade, imagePath }, index) => (
        <Card key={grade} index={index} scrollX={scrollX}>
          <Image accessibilityLabel={getStarWealthName(grade)} source={imagePath} style={styles.picture} />
          {index === own && <Text style={styles.own}>当前</Text>}
        </Card>
      ))}
    </Animated.ScrollView>
  )
}

type CardProps = { index: number; scrollX: SharedValue<number>; children: ReactNode }

/** Shrinks a little while another card is in the middle. */
function Card({ index, scrollX, children }: CardProps) {
  // Distance in cards from the middle: with cards of 310, card 1 is at 1 when the offset is 0 and
  // at 0 when it is 310. A neighbour shrinks to 0.95, which opens 7.75 on its inner side, and the
  // shift of 5 closes part of that gap. Cards further away are clamped to the same values.
  const depthStyle = useAnimatedStyle(() => {
    const distance = index - scrollX.get() / CARD_WIDTH
    return {
      transform: [
        { translateX: interpolate(distance, [-1, 1], [5, -5], Extrapolation.CLAMP) },
        { scale: interpolate(distance, [-1, 0, 1], [0.95, 1, 0.95], Extrapolation.CLAMP) },
      ],
    }
  })
  // The snap style sits on the outer view, which is not transformed, so shift and scale stay out
  // of the snap position.
  return (
    <View style={snapCard}>
      <Animated.View style={depthStyle}>{children}</Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { width: dimensions.sw, height: CARD_HEIGHT + 50, flexGrow: 0 },
  content: { alignItems: 'center', paddingHorizontal: (dimensions.sw - CARD_WIDTH) / 2 },
  picture: { width: CARD_WIDTH, height: CARD_HEIGHT },
  own: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 40,
    paddingVertical: 3,
    borderTopLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
    fontSize: 12,
    color: colors.white,
    textAlign: 'center',
    overflow: 'hidden',
  },
})
