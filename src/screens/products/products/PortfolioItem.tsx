/*
 * Draws the cards of single portfolios inside a series panel. Both exported items hand their
 * figures as children to one PortfolioCard, which adds the name, the selling points and the press
 * handling. They differ in what stands in the bottom row: a plain portfolio shows its return and
 * two facts, a target portfolio its target and a free text. Nothing is fetched or kept here, so a
 * card follows from its RelatedProduct alone.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { RelatedProduct } from '@/core/requests/productLists'
import { getSymbolAndColorByCurPrice } from '@/platform/formatters'
import { getFundRiskLevelTyp } from '@/platform/fundCodes'
import { colors, fontWeights } from '@/res'
import { getProductRecommendList } from './seriesPanels'

type PortfolioItemProps = { relatedProduct: RelatedProduct; onPress: (product: RelatedProduct) => void }

/** A recommended portfolio with its return. */
export function PortfolioItem({ relatedProduct, onPress }: PortfolioItemProps) {
  // The label under the figure comes with the product, as the period or kind of return can differ
  // from one portfolio to the next.
  const { productProfitValue, productProfitType, productCharacteristicExt, riskType } = relatedProduct
  return (
    <PortfolioCard relatedProduct={relatedProduct} onPress={onPress}>
      <ProfitFigure value={productProfitValue} label={productProfitType} />
      <Fact text={productCharacteristicExt} label="建议持有" />
      <Fact text={getFundRiskLevelTyp(riskType)} label="适合人群" />
    </PortfolioCard>
  )
}

/** The firm whose targets are a yearly return. */
const YEARLY_TARGET = 'A006'

/** A portfolio that is sold when it reaches its target return. */
export function TargetPortfolioItem({ relatedProduct, onPress }: PortfolioItemProps) {
  // The main figure is the target, not a past return. The characteristic is free text of up to two
  // lines here, while PortfolioItem shows the same field as a one-line fact with a caption.
  const { targetProfit, advisorFrom, productCharacteristicExt } = relatedProduct
  // An exact match decides the caption: 'A006' gives the yearly wording, while another or an
  // absent advisorFrom gives the wording for a target before fees.
  const label = advisorFrom === YEARLY_TARGET ? '止盈年化收益率' : '目标止盈收益率(费前)'
  return (
    <PortfolioCard relatedProduct={relatedProduct} onPress={onPress}>
      <ProfitFigure value={targetProfit} label={label} />
      {productCharacteristicExt !== '' && (
        <Text numberOfLines={2} style={styles.characteristic}>
          {productCharacteristicExt}
        </Text>
      )}
    </PortfolioCard>
  )
}

/**
 * The frame both items share. A press anywhere on it passes the whole product back, so the caller
 * can pick the fields it needs. The children share one row and are aligned at its bottom, which
 * keeps captions level although the figures above them differ in size. Tags are keyed by index
 * because the same text may occur twice.
 */
function PortfolioCard({ relatedProduct, onPress, children }: PortfolioItemProps & { children: ReactNode }) {
  return (
    <KQTouchableOpacity activeOpacity={0.7} style={styles.card} onPress={() => onPress(relatedProduct)}>
      <Text numberOfLines={1} style={styles.name}>
        {relatedProduct.productName}
      </Text>
      <View style={styles.tags}>
        {getProductRecommendList(relatedProduct.recommendExtension).map((tag, index) => (
          <Text key={index} numberOfLines={1} style={styles.tag}>
            {tag}
          </Text>
        ))}
      </View>
      <View style={styles.columns}>{children}</View>
    </KQTouchableOpacity>
  )
}

/**
 * The number and its percent sign sit in one outer Text, so that adjustsFontSizeToFit shrinks them
 * together when a long figure doesn't fit the line.
 */
function ProfitFigure({ value, label }: { value: string; label: string }) {
  const { symbolValue, curColor } = getSymbolAndColorByCurPrice(value)
  return (
    <View style={styles.profit}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.profitValue, { color: curColor }]}>
        {symbolValue}
        <Text style={styles.percent}>%</Text>
      </Text>
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </View>
  )
}

/**
 * A short text above its caption, aligned to the right edge of its column.
 */
function Fact({ text, label }: { text: string; label: string }) {
  return (
    <View style={styles.fact}>
      <Text numberOfLines={1} style={styles.factText}>
        {text}
      </Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  )
}

/**
 * The profit column takes the spare width and keeps at least 108, while a fact starts from 84 and
 * may shrink, so a narrow screen squeezes the facts first.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, padding: 14, borderRadius: 10, backgroundColor: colors.white },
  name: { fontSize: 18, fontWeight: fontWeights.Semibold, color: colors.title },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 6 },
  tag: {
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.primaryLight,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 15,
    color: colors.primary,
  },
  columns: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 4, marginTop: 12 },
  profit: { flex: 1, minWidth: 108 },
  profitValue: { fontSize: 24, lineHeight: 30, fontWeight: fontWeights.Semibold, fontVariant: ['tabular-nums'] },
  percent: { fontSize: 16 },
  label: { marginTop: 4, fontSize: 12, lineHeight: 16, color: colors.subtitle },
  fact: { flexShrink: 1, width: 84, alignItems: 'flex-end' },
  factText: { fontSize: 14, lineHeight: 20, color: colors.title },
  characteristic: { flexShrink: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: colors.content },
})
