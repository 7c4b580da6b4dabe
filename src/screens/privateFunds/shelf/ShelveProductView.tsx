/*
 * Draws one product as a card that can be pressed as a whole. The raw fields come straight from
 * the product, while `productTexts` derives the channel, the facts, the colour of the figure and
 * the corner picture, in the same way as for the carousel. A press opens the detail screen with
 * nothing but the product's id.
 */
import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { PrivateShelfProduct } from '@/core/requests/privateProducts'
import { colors, dimensions, fontWeights } from '@/res'
import { pushToPrivateAppointProductDetailScreen } from '../productDetail/privateAppointProductDetailRoute'
import { cardFacts, headlineColor, saleStateOf, salesChannelOf } from './productTexts'

type ShelveProductViewProps = { product: PrivateShelfProduct; style?: StyleProp<ViewStyle> }

/** A private fund in a list. */
export function ShelveProductView({ product, style }: ShelveProductViewProps) {
  const navigation = useNavigation<Navigation>()
  // `keyword1Describe` is the large figure and `keyword1` its caption. The figure's colour depends
  // on its text: "--" gets the title colour, "-1.2%" the negative one and anything else the
  // positive one.
  const { productId, productName, keyword1, keyword1Describe, subTitle, productLabel } = product
  // Undefined for an unknown state, which leaves the corner empty. The channel has no such gap:
  // whatever isn't the number 1, an empty text included, reads as offline.
  const corner = saleStateOf(product.saleState)?.corner
  return (
    <KQTouchableOpacity
      style={[styles.card, style]}
      onPress={() => pushToPrivateAppointProductDetailScreen(navigation, { productId })}
    >
      <View style={styles.body}>
        <Text style={styles.name}>{productName}</Text>
        <Text style={styles.channel}>{salesChannelOf(product.saleChannel)}</Text>
        <View style={styles.headline}>
          <Text style={[styles.figure, { color: headlineColor(keyword1Describe) }]}>{keyword1Describe}</Text>
          <Text numberOfLines={2} style={styles.subTitle}>
            {subTitle}
          </Text>
        </View>
        <View style={styles.facts}>
          <Text style={styles.caption}>{keyword1}</Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.fact}>
            {cardFacts(product)}
          </Text>
        </View>
      </View>
      {productLabel !== '' && (
        <Text numberOfLines={1} style={styles.band}>
          {productLabel}
        </Text>
      )}
      {corner !== undefined && <Image source={corner} style={styles.corner} />}
    </KQTouchableOpacity>
  )
}

/**
 * The figure and its caption share a `minWidth` of 116, so the texts to their right line up in
 * both rows as long as neither grows wider. `overflow: 'hidden'` clips the band and the corner
 * picture to the card's rounded edge. The name's right margin of 52 keeps long names away from
 * that picture.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: dimensions.h,
    marginBottom: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  body: { padding: 16, paddingBottom: 14 },
  name: { marginRight: 52, fontSize: 17, lineHeight: 24, fontWeight: fontWeights.Semibold, color: colors.title },
  channel: {
    alignSelf: 'flex-start',
    marginTop: 6,
    paddingHorizontal: 6,
    borderWidth: dimensions.hair,
    borderColor: colors.primary,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 17,
    color: colors.primary,
  },
  headline: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  figure: {
    minWidth: 116,
    fontSize: 24,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
  },
  subTitle: { flex: 1, marginLeft: 12, fontSize: 14, lineHeight: 20, color: colors.title },
  facts: { flexDirection: 'row', marginTop: 4 },
  caption: { minWidth: 116, fontSize: 12, lineHeight: 18, color: colors.contentLight },
  fact: { flex: 1, marginLeft: 12, fontSize: 12, lineHeight: 18, color: colors.contentLight },
  band: {
    paddingHorizontal: 16,
    fontSize: 12,
    lineHeight: 32,
    color: '#8A6420',
    backgroundColor: '#FBF4E2',
  },
  corner: { position: 'absolute', top: 0, right: 0 },
})
