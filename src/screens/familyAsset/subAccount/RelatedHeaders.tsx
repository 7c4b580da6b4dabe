/*
 * Provides the two headers for the product list of a sub-account: one fetches the cash product
 * itself, the other receives a portfolio from its caller. Both map their product to the same card
 * and put a row of column titles below it. Without a product the card is left out and the titles
 * stay, so the rows beneath keep their headings.
 */
import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import type { Navigation } from '@/core/navigation'
import { useQueryFundTillNetValueList } from '@/core/requests/cofferly'
import type { RecommendedProduct } from '@/core/requests/recommendedProducts'
import { formatDecimalAMount, toFixedDecimals } from '@/platform/formatters'
import { colors, fontWeights } from '@/res'
import { pushToSingleFundDetailScreen } from '@/screens/fundDetail/fundDetailRoute'
import { PercentFigure } from '../PercentFigure'
import { openProduct } from '../recommended/products'
import { columns } from './columns'

/** The company's cash product, above the column titles of the others. */
export function RelatedTillHeader() {
  const navigation = useNavigation<Navigation>()
  // Undefined as long as there is no data, so the card appears only once the product has arrived.
  const cofferly = useQueryFundTillNetValueList().data?.firstData
  return (
    <>
      {cofferly && (
        <FeaturedCard
          name="Cofferly"
          profit={<PercentFigure value={cofferly.moneyFundSevenDayAnnualProfit} decimals={4} {...sizes} />}
          profitCaption="七日年化收益率"
          figure={toFixedDecimals(cofferly.fundNewestNetValue, 4)}
          unit="元"
          caption="每万份收益"
          onPress={() => pushToSingleFundDetailScreen(navigation, { fundCode: cofferly.fundCode })}
        />
      )}
      <ColumnTitles titles={['名称/代码', '每万份收益', '七日年化收益率']} />
    </>
  )
}

/** The first recommended portfolio, if there is one. */
export function RelatedGroupHeader({ groupItem }: { groupItem?: RecommendedProduct }) {
  const navigation = useNavigation<Navigation>()
  // The amount is a minimum, hence the unit "元起". The button goes through `openProduct`, which
  // picks a fund screen or a web page by the product's type.
  return (
    <>
      {groupItem && (
        <FeaturedCard
          name={groupItem.productName}
          profit={<PercentFigure value={groupItem.increaseAll} {...sizes} />}
          profitCaption="成立以来收益率"
          figure={formatDecimalAMount(groupItem.minInvestAmount)}
          unit="元起"
          caption="投资金额"
          onPress={() => openProduct(navigation, groupItem)}
        />
      )}
      <ColumnTitles titles={['名称/代码', '最新净值', '近一年收益率']} />
    </>
  )
}

/**
 * Shared by the percentages of both headers. The 24 and 14 equal the font sizes of `figure` and
 * `unit` below, so the card's two columns match.
 */
const sizes = { size: 24, unitSize: 14 }

type FeaturedCardProps = {
  name: string
  /**
   * A ready element and not a number, because the callers need different decimals: four for the
   * cash yield, PercentFigure's own default for a portfolio.
   */
  profit: ReactNode
  profitCaption: string
  /**
   * Already formatted; the card only appends the unit.
   */
  figure: string
  unit: string
  caption: string
  onPress: () => void
}

function FeaturedCard({ name, profit, profitCaption, figure, unit, caption, onPress }: FeaturedCardProps) {
  // The unit is nested in the figure's text, so both share one line and shrink together when the
  // amount is long. Only the button reacts to touch, as the card itself is a plain view.
  return (
    <View style={styles.card}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <View style={styles.figures}>
        <View style={styles.column}>
          {profit}
          <Text style={styles.caption}>{profitCaption}</Text>
        </View>
        <View style={styles.column}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.figure}>
            {figure}
            <Text style={styles.unit}>{unit}</Text>
          </Text>
          <Text style={styles.caption}>{caption}</Text>
        </View>
      </View>
      <KQButton size="none" style={styles.button} text="立即推荐" onPress={onPress} />
    </View>
  )
}

/**
 * The index pairs each title with a shared column style, so the order must be name, value, profit,
 * as in the rows. Titles are also the keys and must differ from each other.
 */
function ColumnTitles({ titles }: { titles: [string, string, string] }) {
  return (
    <View style={styles.titles}>
      {titles.map((title, index) => (
        <Text key={title} style={[styles.title, columns[index]]}>
          {title}
        </Text>
      ))}
    </View>
  )
}

/**
 * The titles' horizontal padding of 14 equals that of the rows in RelatedProductView. The columns
 * are percentages of the remaining width, so changing one padding alone would put titles and
 * values out of line.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 18, paddingHorizontal: 14 },
  name: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  figures: { flexDirection: 'row', columnGap: 12, marginTop: 14, marginBottom: 18 },
  column: { flex: 1, rowGap: 4 },
  figure: { fontSize: 24, fontWeight: fontWeights.Medium, fontVariant: ['tabular-nums'], color: colors.title },
  unit: { fontSize: 14 },
  caption: { fontSize: 12, color: colors.contentLight },
  button: { borderRadius: 24 },
  titles: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: 14,
    backgroundColor: colors.background,
  },
  title: { fontSize: 12, color: colors.contentLight },
})
