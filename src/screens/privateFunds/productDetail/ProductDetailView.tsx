/*
 * Renders the head of the product page from two records: the fund's name comes from the detail,
 * and the sale state, both figures and the labels come from the shelf product. The view is pure
 * layout apart from splitting the label string; the wording and colour of the sale state and the
 * colour of the first figure are chosen by the shelf's own helpers.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { PrivateProductDetail, PrivateShelfProduct } from '@/core/requests/privateProducts'
import { colors, dimensions, fontWeights } from '@/res'
import { headlineColor, saleStateOf } from '../shelf/productTexts'

type ProductDetailViewProps = { product: PrivateShelfProduct; productDetail: PrivateProductDetail }

/** A private fund's name, sale state, main figures and labels. */
export function ProductDetailView({ product, productDetail }: ProductDetailViewProps) {
  // May be empty for a sale state without a badge, in which case the name has the whole row.
  const state = saleStateOf(product.saleState)
  // Labels arrive as one string separated by semicolons. ' a; b;;' becomes 'a' and 'b': trimming
  // comes before the filter, so parts made of blanks drop out as well. An empty string gives no
  // labels, and then the row with its top margin is left out.
  const labels = product.productLabel
    .split(';')
    .map((label) => label.trim())
    .filter(Boolean)
  // Only the first figure takes its colour from its value; the second is always in the title
  // colour.
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Text style={styles.name}>{productDetail.productName}</Text>
        {state && <Text style={[styles.state, { backgroundColor: state.color }]}>{state.text}</Text>}
      </View>
      <View style={styles.figures}>
        <Figure
          value={product.keyword1Describe}
          caption={product.keyword1}
          color={headlineColor(product.keyword1Describe)}
        />
        <Figure value={product.keyword2Describe} caption={product.keyword2} color={colors.title} />
      </View>
      {labels.length > 0 && (
        <View style={styles.labels}>
          {labels.map((label) => (
            <Text key={label} style={styles.label}>
              {label}
            </Text>
          ))}
        </View>
      )}
    </View>
  )
}

/**
 * Two of these share the row equally. The value keeps to one line and shrinks if it is too long,
 * so both captions stay level.
 */
function Figure({ value, caption, color }: { value: string; caption: string; color: string }) {
  return (
    <View style={styles.column}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.figure, { color }]}>
        {value}
      </Text>
      <Text style={styles.caption}>{caption}</Text>
    </View>
  )
}

/**
 * The heading has padding on the left only, so the sale state touches the right edge of the
 * screen. That is why just its left corners are rounded, with a radius of 12, half its line height
 * of 24, which makes that end a semicircle.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 18, paddingBottom: 18, backgroundColor: colors.white },
  heading: { flexDirection: 'row', alignItems: 'flex-start', paddingLeft: dimensions.h },
  name: {
    flex: 1,
    marginRight: 12,
    fontSize: 20,
    lineHeight: 28,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  state: {
    marginTop: 2,
    paddingLeft: 12,
    paddingRight: 10,
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    color: colors.white,
  },
  figures: { flexDirection: 'row', marginTop: 18, paddingHorizontal: dimensions.h },
  column: { flex: 1 },
  figure: { fontSize: 28, lineHeight: 36, fontWeight: fontWeights.Semibold, fontVariant: ['tabular-nums'] },
  caption: { marginTop: 2, fontSize: 12, color: colors.contentLight },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 16, paddingHorizontal: dimensions.h },
  label: {
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 22,
    color: colors.positive,
    backgroundColor: 'rgba(208, 57, 46, 0.08)',
  },
})
