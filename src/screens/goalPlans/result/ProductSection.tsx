/*
 * Presents the recommended products of a plan as single funds or as combinations of a fund and an
 * annuity. Which of the two lists appears depends on what the plan contains, and on the selected
 * tab when it contains both. Each list opens with a paragraph on how to read it. Presses on
 * products go to `openFund` or `openProductPage`, while a press on a combination's head is left to
 * the caller.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { CombinationItem, FundProgrammeItem } from '@/core/requests/planRecords'
import { shareFigure } from '@/platform/formatters'
import { colors, dimensions } from '@/res'
import { VQPensionProductTabBar } from '@/screens/planning/widgets/VQPensionProductTabBar'
import { InsurancePlaneTitleView } from '@/screens/securityPlan/report/InsurancePlaneTitleView'
import { openFund, openProductPage } from './openProduct'
import { ProductProgramme, ProductRow, ProductTag, ProductValue } from './ProductProgramme'

type ProductSectionProps = {
  navigation: Navigation
  fundProgramme: FundProgrammeItem[]
  combination: CombinationItem[]
  /** The labels for the yearly return and the risk of a combination. */
  labels: [rate: string, risk: string]
  /** Given where combinations have a page of their own. */
  onCombinationPress?: (combination: CombinationItem) => void
}

/** The recommended products: single funds, or funds together with an annuity. */
export function ProductSection({ fundProgramme, combination, ...section }: ProductSectionProps) {
  // The state is declared before the early return below, since hooks must run in the same order on
  // each render.
  const [tab, setTab] = useState(0)
  const hasBoth = fundProgramme.length > 0 && combination.length > 0
  // With nothing to recommend, even the section's title is left out.
  if (fundProgramme.length + combination.length === 0) return null
  // The tab counts only when both lists have entries. With no funds and two combinations the
  // result is true although `tab` is still 0; with three funds and no combinations it is false.
  const isCombined = hasBoth ? tab === 1 : fundProgramme.length === 0
  // The card's first two corners are square when the tab bar sits directly above, so that the two
  // join. Places in the lists serve as keys and also number the tags from "方案一".
  return (
    <View>
      <InsurancePlaneTitleView text="产品方案" style={styles.title} />
      {hasBoth && (
        <View style={styles.tabs}>
          <VQPensionProductTabBar selected={tab} onChange={setTab} />
        </View>
      )}
      <KQCard radius={[!hasBoth, !hasBoth, true, true]} style={styles.card}>
        {isCombined ? (
          <>
            <Interpretation>{COMBINATION_READING}</Interpretation>
            {combination.map((item, place) => (
              <Combination key={place} item={item} place={place} {...section} />
            ))}
          </>
        ) : (
          <>
            <Interpretation>{FUND_READING}</Interpretation>
            {fundProgramme.map((fund, place) => (
              <ProductProgramme
                key={place}
                place={place}
                name={fund.productName}
                investStart={fund.investStart}
                proportion={fund.combinedProportion}
                onPress={() => openFund(section.navigation, fund)}
              />
            ))}
          </>
        )}
      </KQCard>
    </View>
  )
}

/** The paragraph that explains the recommendations. */
export const Interpretation = ({ children }: { children: ReactNode }) => <Text style={styles.reading}>{children}</Text>

/**
 * The section passes these on by spreading its remaining properties, so a new one needed here must
 * be added to this list too.
 */
type CombinationProps = Pick<ProductSectionProps, 'navigation' | 'labels' | 'onCombinationPress'> & {
  item: CombinationItem
  place: number
}

/**
 * A combination under one tag: its joint return and risk at the head, then a row each for the fund
 * and the annuity.
 */
function Combination({ item, place, navigation, labels, onCombinationPress }: CombinationProps) {
  const { fundProgramme: fund, annuityPlan: annuity } = item
  // Without `onCombinationPress` the head gets no press handler at all. In the rows, comparing
  // `product` with `fund` by identity settles both the key and which page opens, so the two must
  // be distinct objects.
  return (
    <View style={styles.combination}>
      <ProductTag place={place} />
      <KQTouchableOpacity
        activeOpacity={0.6}
        style={styles.head}
        onPress={onCombinationPress && (() => onCombinationPress(item))}
      >
        <ProductValue label={labels[0]} value={shareFigure(item.combinedRate)} unit="%" isAmount />
        <ProductValue label={labels[1]} value={item.combinedRisk} />
      </KQTouchableOpacity>
      {[fund, annuity].map((product) => (
        <View key={product === fund ? 'fund' : 'annuity'}>
          <View style={styles.line} />
          <ProductRow
            name={product.productName}
            investStart={product.investStart}
            proportion={product.combinedProportion}
            onPress={() => (product === fund ? openFund : openProductPage)(navigation, product)}
          />
        </View>
      ))}
    </View>
  )
}

export const FUND_READING =
  '配置解读：根据您的目标所需的收益水平，我们为您匹配出比较合适的方案。\n请您根据自身的风险承受能力选择其中一个方案进行投资，若全部方案都超过您可承受的风险水平，则需要您降低目标或者增加投资金额，以降低收益要求，重新生成方案。'
const COMBINATION_READING =
  '配置解读：根据您的目标所需的收益水平，我们为您匹配出基金+年金的组合方案如下。\n年金作为压舱石，为您带来确定的现金流，降低组合风险。基金可以提高组合的整体收益水平，两者搭配让您进退自如，从容不迫。\n请您根据自身的风险承受能力选择其中一个方案进行投资，若推荐的基金产品均超过您可承受的风险水平，则需要您降低目标或者增加投资金额，以降低收益要求，重新生成方案。'

/**
 * `overflow` clips the content to the card's rounded corners.
 */
const styles = StyleSheet.create({
  title: { paddingTop: 32, paddingBottom: 20 },
  tabs: { marginHorizontal: dimensions.h },
  card: { overflow: 'hidden' },
  reading: { padding: 16, fontSize: 13, lineHeight: 22, color: colors.content },
  combination: { borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  head: { flexDirection: 'row', paddingTop: 14, paddingBottom: 20, paddingHorizontal: 16 },
  line: { marginHorizontal: 16, borderTopWidth: dimensions.hair, borderTopColor: colors.line },
})
