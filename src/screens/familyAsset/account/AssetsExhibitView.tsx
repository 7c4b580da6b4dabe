/*
 * Loads the themes and two income analyses, then draws one card for each theme. The summary on top
 * needs only custAsset, so it stands outside QueriesContainer and doesn't wait for the requests.
 * The analyses are parsed once for all cards, and each card picks the result that fits its
 * category.
 */
import { StyleSheet, View } from 'react-native'
import { QueriesContainer } from '@/components/lists/QueriesContainer'
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import { ProductType, useQueryProductIncomeAnalysis } from '@/core/requests/familyAssetAnalysis'
import { ProductShelfCode, useQueryFamilyAssetThemes } from '@/core/requests/familyAssetThemes'
import { heldCodes, inOrder } from '../accounts'
import { parseProductIncomeAnalysis } from '../diagnosis/diagnosisRules'
import { PagePanel } from '../header/PagePanel'
import { AccountStackView } from './AccountStackView'
import { AssetAccountCard } from './AssetAccountCard'

/** The whole family account, and each of its parts with the result of its diagnosis. */
export function AssetsExhibitView({ custAsset }: { custAsset: CustomerFamilyAsset }) {
  const { financeAccountList } = custAsset
  // The order matters, as isEmpty and renderContent take the results apart by position, and "as
  // const" keeps the type of each position. The jq query is the one that arrives as zqAnalysis.
  const queries = [
    useQueryFamilyAssetThemes(),
    useQueryProductIncomeAnalysis({ productType: ProductType.WJ, ...heldCodes(financeAccountList, 'wj') }),
    useQueryProductIncomeAnalysis({ productType: ProductType.JQ, ...heldCodes(financeAccountList, 'jq') }),
  ] as const
  return (
    <PagePanel>
      <AccountStackView custAsset={custAsset} />
      <QueriesContainer
        result={queries}
        emptyStyle={styles.face}
        errorStyle={styles.face}
        isEmpty={([themes]) => themes.length === 0}
        renderContent={([themes, wjAnalysis, zqAnalysis]) => {
          // Each shelf code has to match the product type of its query: WJ with JTJR_WJZZ, JQ with
          // JTJR_ZQSY.
          const results = {
            wjParsedResult: parseProductIncomeAnalysis(custAsset, ProductShelfCode.JTJR_WJZZ, wjAnalysis),
            zqParsedResult: parseProductIncomeAnalysis(custAsset, ProductShelfCode.JTJR_ZQSY, zqAnalysis),
          }
          // A category outside the known order has index -1, so its card comes before the others.
          return (
            <View style={styles.cards}>
              {inOrder(themes).map((theme) => (
                <AssetAccountCard key={theme.categoryCode} custAsset={custAsset} accountTheme={theme} {...results} />
              ))}
            </View>
          )
        }}
      />
    </PagePanel>
  )
}

const styles = StyleSheet.create({
  face: { height: 280 },
  cards: { marginHorizontal: 12, marginBottom: 50, rowGap: 15 },
})
