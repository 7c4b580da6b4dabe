/*
 * Draws a horizontal carousel in which each product fills one page. `useCarousel` turns the pages
 * and supplies both the scroll view's props and `scrollX`, the animated offset that the dots
 * follow. `Page` takes its colour, facts and corner picture from the helpers in `productTexts`. A
 * press on the button goes back to the caller together with the product, so nothing here
 * navigates.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { PageIndicator } from '@/components/tabs/PageIndicator'
import type { PrivateShelfProduct } from '@/core/requests/privateProducts'
import { colors, dimensions, fontWeights } from '@/res'
import { useCarousel } from '../useCarousel'
import { headlineColor, pageFacts, saleStateOf } from './productTexts'

/**
 * The 28 is twice the `marginHorizontal` of `styles.pager`. The pager, the pages, the dots and the
 * hook have to share this width, because the hook divides the offset by it: on a screen of 390 a
 * page is 362 wide, and an offset of 724 means page 2.
 */
const WIDTH = dimensions.sw - 28

type PrivateShelfSwiperProps = {
  items: PrivateShelfProduct[]
  onItemPress: (item: PrivateShelfProduct) => void
  style?: StyleProp<ViewStyle>
}

/** The featured private funds, one on each page. */
export function PrivateShelfSwiper({ items, onItemPress, style }: PrivateShelfSwiperProps) {
  // Runs before the check for an empty list, since hooks must be called in every render. Without
  // `loops` the last page scrolls back to the first: of three pages, page 2 leads to (2 + 1) % 3 =
  // 0. With fewer than two items no timer starts.
  const { props, scrollX } = useCarousel({ count: items.length, width: WIDTH, interval: 2000 })
  if (items.length === 0) return null
  return (
    <View style={[styles.pager, style]}>
      <Animated.ScrollView {...props}>
        {items.map((item) => (
          <Page key={item.productId} item={item} onPress={() => onItemPress(item)} />
        ))}
      </Animated.ScrollView>
      {items.length > 1 && (
        <PageIndicator
          items={items}
          scrollX={scrollX}
          sliderWidth={WIDTH}
          color="rgba(165, 118, 32, 0.2)"
          style={styles.dots}
        />
      )}
    </View>
  )
}

function Page({ item, onPress }: { item: PrivateShelfProduct; onPress: () => void }) {
  // A state that `saleStates` doesn't list gives undefined here, and the page then has no corner
  // picture.
  const corner = saleStateOf(item.saleState)?.corner
  return (
    <LinearGradient colors={GROUND} style={styles.page}>
      <Text numberOfLines={1} style={styles.name}>
        {item.productName}
      </Text>
      {item.subTitle !== '' && (
        <Text numberOfLines={1} style={styles.tag}>
          {item.subTitle}
        </Text>
      )}
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.figure, { color: headlineColor(item.keyword1Describe) }]}
      >
        {item.keyword1Describe}
      </Text>
      <Text style={styles.caption}>{item.keyword1}</Text>
      <Text numberOfLines={1} style={styles.facts}>
        {pageFacts(item)}
      </Text>
      <KQButton gradient size="none" text="立即查看" wait={600} style={styles.button} onPress={onPress} />
      {corner !== undefined && <Image source={corner} style={styles.corner} />}
    </LinearGradient>
  )
}

const GROUND = ['#FFFFFF', '#FBF3DF'] as const

/**
 * The name is centred and 140 narrower than the page, which leaves at least 70 on either side,
 * clear of the top right where the corner picture lies.
 */
const styles = StyleSheet.create({
  pager: { width: WIDTH, marginHorizontal: 14, borderRadius: 12, overflow: 'hidden' },
  page: { alignItems: 'center', width: WIDTH, paddingTop: 22, paddingHorizontal: 20, paddingBottom: 26 },
  name: { maxWidth: WIDTH - 140, fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  tag: {
    marginTop: 8,
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 20,
    color: '#8A6420',
    backgroundColor: '#F7EBCB',
  },
  figure: {
    marginTop: 12,
    fontSize: 34,
    lineHeight: 42,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
  },
  caption: { marginTop: 2, fontSize: 12, color: colors.contentLight },
  facts: { marginTop: 12, fontSize: 12, color: colors.content },
  button: { width: 180, height: 40, marginTop: 16, borderRadius: 20 },
  corner: { position: 'absolute', top: 0, right: 0 },
  dots: { bottom: 10 },
})
