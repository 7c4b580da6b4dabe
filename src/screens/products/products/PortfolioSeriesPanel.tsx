/*
 * Draws one series of the public tab, choosing the layout by the item's kind. Hot funds get a
 * plain list; the other kinds get a coloured card with a heading and a picture, filled by
 * CardContent with portfolios or with the cash product. Presses aren't handled here: they travel
 * up through the PanelActions callbacks, and the page that renders the panel does the navigation.
 * A new kind of series needs a branch here and in CardContent, besides its entry in seriesPanels.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { NumberText } from '@/components/NumberText'
import type { FundListItem, RelatedProduct } from '@/core/requests/productLists'
import { colors, dimensions, fontWeights } from '@/res'
import { PortfolioItem, TargetPortfolioItem } from './PortfolioItem'
import type { SeriesPanelItem } from './seriesPanels'

/**
 * The callbacks are passed down as one bundle, and each component takes out just those it uses.
 */
type PanelActions = {
  onItemPress: (product: RelatedProduct) => void
  onTillPress: () => void
  onFundPress: (fund: FundListItem) => void
  /**
   * 'po' asks for more portfolios and 'fund' for more funds. The caller maps them to pages.
   */
  onMorePress: (kind: 'po' | 'fund') => void
}

export function PortfolioSeriesPanel({ item, ...actions }: { item: SeriesPanelItem } & PanelActions) {
  // Has to come first: a hot item has no colors, picture or nameColor, and this return narrows the
  // union so that the card below may read them.
  if (item.kind === 'hot') return <HotFunds title={item.seriesName} funds={item.funds} {...actions} />
  // The gradient runs from left to right, as y is 0 at both ends. The picture is placed absolutely
  // in the top right corner and comes before the texts, so they are painted over it. The button
  // for more portfolios follows the card of the target series only.
  return (
    <>
      <LinearGradient colors={item.colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.card}>
        <Image source={item.picture.source} style={[styles.picture, item.picture.style]} />
        <Text style={[styles.seriesName, { color: item.nameColor }]}>{item.seriesName}</Text>
        <CardContent item={item} {...actions} />
      </LinearGradient>
      {item.kind === 'target' && <MoreButton text="更多投顾组合" onPress={() => actions.onMorePress('po')} />}
    </>
  )
}

/**
 * Leaves out the hot kind, which has no card, so that CardContent can tell the remaining kinds
 * apart with two checks.
 */
type CardContentProps = { item: Exclude<SeriesPanelItem, { kind: 'hot' }> } & PanelActions

function CardContent({ item, onItemPress, onTillPress }: CardContentProps) {
  // The cash series carries a yield instead of products, so it must be handled before products is
  // read.
  if (item.kind === 'cash') return <CashItem income={item.yield} onPress={onTillPress} />
  // Both components take the same props, which lets one loop serve both series. The index in the
  // key keeps keys distinct when a product code occurs twice in the list.
  const Item = item.kind === 'recommended' ? PortfolioItem : TargetPortfolioItem
  return item.products.map((product, index) => (
    <Item key={`${product.productCode}${index}`} relatedProduct={product} onPress={onItemPress} />
  ))
}

/**
 * The one cash product. Its name and the texts on the right are fixed; only the yield comes from
 * the data, shown with four decimals.
 */
function CashItem({ income, onPress }: { income: string; onPress: () => void }) {
  return (
    <KQTouchableOpacity activeOpacity={0.7} style={styles.cash} onPress={onPress}>
      <Text style={styles.cashName}>Cofferly</Text>
      <View style={styles.cashColumns}>
        <View style={styles.cashYield}>
          <SignedPercent text={income} toFixed={4} size={24} />
          <Text style={styles.label}>七日年化收益率</Text>
        </View>
        <View>
          <Text style={styles.cashLeast}>100元起投</Text>
          <Text style={styles.label}>日日计息 灵活理财</Text>
        </View>
      </View>
    </KQTouchableOpacity>
  )
}

type HotFundsProps = { title: string; funds: FundListItem[] } & Pick<PanelActions, 'onFundPress' | 'onMorePress'>

/**
 * Each row is keyed by its fund code alone, so a code may occur only once in funds. A fund without
 * a growth rate passes undefined on to the figure rather than the text "undefined".
 */
function HotFunds({ title, funds, onFundPress, onMorePress }: HotFundsProps) {
  return (
    <View>
      <Text style={styles.hotTitle}>{title}</Text>
      <Divider />
      {funds.map((fund) => (
        <KQTouchableOpacity
          key={fund.fundCode}
          activeOpacity={0.6}
          style={styles.fund}
          onPress={() => onFundPress(fund)}
        >
          <Text numberOfLines={1} style={styles.fundName}>
            {fund.fundName}
          </Text>
          <View style={styles.fundFacts}>
            <View>
              <SignedPercent text={fund.sinceStartGrowthRate?.toString()} size={26} />
              <Text style={styles.label}>成立以来</Text>
            </View>
            <Text numberOfLines={2} style={styles.fundTag}>
              {fund.fundTag}
            </Text>
          </View>
        </KQTouchableOpacity>
      ))}
      <MoreButton text="查看更多" onPress={() => onMorePress('fund')} />
    </View>
  )
}

/**
 * Gives the cash yield and the fund growth the same look. The cash item asks for four decimals at
 * size 24, while the funds leave toFixed unset and use size 26. The caller's size comes last in
 * the style list, and the line height stays 32 for both.
 */
function SignedPercent({ text, toFixed, size }: { text: string | undefined; toFixed?: number; size: number }) {
  return (
    <NumberText
      text={text}
      toFixed={toFixed}
      format="thousand"
      autoPrefix
      colorByMoney
      showPercentSymbol
      signSymbolSize={20}
      percentSymbolSize={16}
      customStyle={[styles.figure, { fontSize: size }]}
    />
  )
}

/**
 * Used under the target card and at the end of the hot funds, with the text and the action given
 * by the caller.
 */
function MoreButton({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.more} onPress={onPress}>
      <Text style={styles.moreText}>{text}</Text>
    </KQTouchableOpacity>
  )
}

/**
 * The card clips its overflow, so the absolutely placed picture follows the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: dimensions.sw - 20,
    alignSelf: 'center',
    padding: 12,
    borderRadius: 12,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', top: 0, right: 0 },
  seriesName: { marginTop: 4, marginBottom: 8, fontSize: 22, fontWeight: fontWeights.Bold },
  label: { marginTop: 4, fontSize: 12, lineHeight: 16, color: colors.subtitle },
  figure: { fontWeight: fontWeights.Semibold, lineHeight: 32 },

  cash: { marginTop: 10, padding: 14, borderRadius: 10, backgroundColor: colors.white },
  cashName: { fontSize: 18, fontWeight: fontWeights.Semibold, color: colors.title },
  cashColumns: { flexDirection: 'row', alignItems: 'flex-end', marginTop: 8 },
  cashYield: { width: '45%' },
  cashLeast: { fontSize: 15, lineHeight: 24, fontWeight: fontWeights.Bold, color: colors.title },

  hotTitle: {
    marginBottom: 12,
    paddingHorizontal: dimensions.h,
    fontSize: 22,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  fund: {
    marginHorizontal: dimensions.h,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  fundName: { fontSize: 17, color: colors.title },
  fundFacts: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, marginTop: 6 },
  fundTag: { flexShrink: 1, fontSize: 16, textAlign: 'right', color: colors.content },

  more: { height: 48, alignItems: 'center', justifyContent: 'center' },
  moreText: { fontSize: 14, color: colors.contentLight },
})
