/*
 * Draws one card: a head that can be pressed, with a badge for the diagnosis, above the figures
 * and holdings of the same part. Its props are exactly the params of the diagnosis result screen,
 * so a press hands them on unchanged and that screen gets the same results the badge was made
 * from. Both parsed results must be ready before the card is drawn; diagnosisLabel chooses between
 * them.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { ProductShelfCode } from '@/core/requests/familyAssetThemes'
import { colors, dimensions, fontWeights, images } from '@/res'
import { AssetHeldDetailView } from '../AssetHeldDetailView'
import { accountOf, lookOf } from '../accounts'
import {
  type AssetDiagnosisResultParams,
  pushToAssetDiagnosisResultScreen,
} from '../diagnosis/assetDiagnosisResultRoute'
import { cashAccountDiagnosis, parsedDiagnosisResult } from '../diagnosis/diagnosisRules'

/** One part of the family account. Its head shows the result of the diagnosis and opens it. */
export function AssetAccountCard(props: AssetDiagnosisResultParams) {
  const navigation = useNavigation<Navigation>()
  const { custAsset, accountTheme } = props
  const { categoryCode, title, subtitle } = accountTheme
  // The label colour is used for the badge's text, border and arrow alike. A category that lookOf
  // doesn't know gets the look of steady growth.
  const { picture, badge, label, line } = lookOf(categoryCode).card
  // The picture is positioned absolutely and comes first in the head, so the texts are painted
  // over it. The details lie outside the touchable head, so opening the list of holdings doesn't
  // open the diagnosis.
  return (
    <View style={styles.card}>
      <KQTouchableOpacity
        activeOpacity={0.7}
        style={[styles.head, { borderBottomColor: line }]}
        onPress={() => pushToAssetDiagnosisResultScreen(navigation, props)}
      >
        <Image source={picture} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.titleRow}>
            <Text style={styles.title}>{title}</Text>
            <View style={[styles.badge, { backgroundColor: badge, borderColor: label }]}>
              <Text style={[styles.badgeText, { color: label }]}>{diagnosisLabel(props)}</Text>
              <Image source={images.icArrowRight} style={[styles.badgeArrow, { tintColor: label }]} />
            </View>
          </View>
          <Text numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        </View>
        <Image source={images.icArrowRight} style={styles.arrow} />
      </KQTouchableOpacity>
      <AssetHeldDetailView categoryCode={categoryCode} data={custAsset} />
    </View>
  )
}

/**
 * An unknown category falls through to wjParsedResult, just as accountOf falls back to the wj
 * figures, so the total and the result belong to the same part.
 */
function diagnosisLabel({ custAsset, accountTheme, wjParsedResult, zqParsedResult }: AssetDiagnosisResultParams) {
  const { categoryCode } = accountTheme
  const { total } = accountOf(custAsset, categoryCode)
  // Cash is judged by two amounts and has no parsed result. It has to return here, or the choice
  // below would give it the wj result.
  if (categoryCode === ProductShelfCode.JTJR_LHQY) return cashAccountDiagnosis(total, custAsset.platFormCashTotalAsset)
  return parsedDiagnosisResult(categoryCode === ProductShelfCode.JTJR_ZQSY ? zqParsedResult : wjParsedResult, total)
}

/**
 * The 24 matches the margins of 12 on both sides that AssetsExhibitView sets around the cards.
 */
const WIDTH = dimensions.sw - 24
/**
 * Keeps the head at a ratio of 349 to 82: on a screen 375 wide the card is 351 wide and its head
 * about 82.5 high.
 */
const HEAD_HEIGHT = (WIDTH * 82) / 349

/**
 * The hidden overflow clips the head's picture to the rounded corners of the card.
 */
const styles = StyleSheet.create({
  card: { width: WIDTH, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEAD_HEIGHT,
    paddingLeft: 16,
    paddingRight: 12,
    borderBottomWidth: dimensions.hair,
  },
  picture: { position: 'absolute', top: 0, left: 0, width: WIDTH, height: HEAD_HEIGHT },
  texts: { flex: 1, rowGap: 6 },
  titleRow: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  title: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 22,
    paddingLeft: 8,
    paddingRight: 5,
    columnGap: 1,
    borderWidth: dimensions.hair,
    borderRadius: 11,
  },
  badgeText: { fontSize: 12, fontWeight: fontWeights.Medium },
  badgeArrow: { width: 10, height: 10 },
  subtitle: { fontSize: 13, color: colors.contentLight },
  arrow: { width: 14, height: 14, tintColor: colors.grey },
})
