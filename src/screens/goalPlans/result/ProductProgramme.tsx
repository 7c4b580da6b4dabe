/*
 * Draws recommended products with their numbered tag, name, smallest investment and share.
 * `ProductProgramme` joins a tag and a row for a product that stands alone; the parts are exported
 * too, so that several rows can be put under one tag. Nothing here decides where a press leads:
 * the row passes it to the caller's `onPress`.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { convertNumberToChinese, formatBigMoney, shareFigure } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { colors, dimensions, fontWeights, images } from '@/res'

type ProductRowProps = {
  name: string
  /** The smallest investment, in yuan. */
  investStart: Figure
  /** The product's share of the investment, as a fraction. */
  proportion: Figure
  onPress: () => void
}

/** A recommended product that is a programme by itself. */
export function ProductProgramme({ place, ...product }: ProductRowProps & { place: number }) {
  // `place` counts from 0, as an array index does, and goes to the tag alone; the remaining
  // properties are the row's.
  return (
    <View style={styles.programme}>
      <ProductTag place={place} />
      <ProductRow {...product} />
    </View>
  )
}

/** "方案一" for the first. */
export const ProductTag = ({ place }: { place: number }) => (
  <View style={styles.tag}>
    <Image source={images.icVqProductTag} style={styles.tagGround} />
    <Text style={styles.tagText}>{`方案${convertNumberToChinese(place + 1)}`}</Text>
  </View>
)

export function ProductRow({ name, investStart, proportion, onPress }: ProductRowProps) {
  // The figure and its unit come apart because the unit is set in smaller type beside it.
  const { value, unit } = formatBigMoney(investStart)
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.product} onPress={onPress}>
      <Text style={styles.name}>{name}</Text>
      <View style={styles.values}>
        <ProductValue label="起投金额" value={value} unit={unit} isAmount />
        <ProductValue label="配置比例" value={shareFigure(proportion)} unit="%" />
      </View>
    </KQTouchableOpacity>
  )
}

type ProductValueProps = { label: string; value: string; unit?: string; isAmount?: boolean }

/**
 * The unit is nested in the figure's text so that both share a baseline and wrap as one. Without a
 * unit the nested text is empty, which suits values that are words. `isAmount` changes the colour
 * and nothing else.
 */
export const ProductValue = ({ label, value, unit, isAmount = false }: ProductValueProps) => (
  <View style={styles.value}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.figure, isAmount && styles.amount]}>
      {value}
      <Text style={styles.unit}>{unit}</Text>
    </Text>
  </View>
)

/**
 * `tagGround` is positioned absolutely at the same 85 by 33 as `tag`, so the label lies over the
 * picture instead of beside it. The size has to be changed in both.
 */
const styles = StyleSheet.create({
  programme: { borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  tag: { width: 85, height: 33, justifyContent: 'center', alignItems: 'center' },
  tagGround: { position: 'absolute', width: 85, height: 33 },
  tagText: { marginRight: 6, fontSize: 15, color: colors.white },
  product: { paddingTop: 14, paddingBottom: 20, paddingHorizontal: 16 },
  name: { fontSize: 20, lineHeight: 27, fontWeight: fontWeights.Semibold, color: colors.title },
  values: { flexDirection: 'row', marginTop: 14 },
  value: { flex: 1 },
  label: { fontSize: 14, color: colors.content },
  figure: {
    marginTop: 4,
    fontSize: 25,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
    fontVariant: ['tabular-nums'],
  },
  amount: { color: colors.primary },
  unit: { fontSize: 15, fontWeight: fontWeights.Regular },
})
