/*
 * Lays out the top of the account page: three columns of figures, a fading line and two texts
 * under picture titles. Everything comes from the custAsset it is given, so it loads nothing and
 * keeps no state. The one action is a press on the third column, which opens the introduction
 * screen. The title at the bottom leads over to the cards that AssetsExhibitView draws next.
 */
import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import { formatMoney } from '@/platform/formatters'
import { colors, fontWeights, hairs, images } from '@/res'
import { pushToFamilyAssetIntroductionScreen } from '../introduction/familyAssetIntroductionRoute'
import { SeparationTitleView } from '../SeparationTitleView'
import { TitleImageView } from '../TitleImageView'

/** The total of the account, the friend's risk type and their stage of life. */
export function AccountStackView({ custAsset }: { custAsset: CustomerFamilyAsset }) {
  const navigation = useNavigation<Navigation>()
  const { totalAsset, cLifeModuleDescDTO, analyseRuleSummaryDTO } = custAsset
  // The age isn't shown here. It only travels to the introduction screen, together with isScroll,
  // which the large title of the account screen leaves out when it opens the same screen.
  const { age, riskDesc, wealthDesc, desc } = cLifeModuleDescDTO
  const total = formatMoney(totalAsset)
  // Text would show markup literally, so the pattern strips opening and closing b tags from
  // remark2: "<b>60%</b> cash" becomes "60% cash". Other tags would stay in the text.
  return (
    <View style={styles.summary}>
      <View style={styles.columns}>
        <View style={[styles.column, styles.wide]}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, styles.total]}>
            {total}
          </Text>
          <Text style={styles.caption}>总资产(元)</Text>
        </View>
        <View style={styles.column}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
            {riskDesc}
          </Text>
          <Text style={styles.caption}>风险类型</Text>
        </View>
        <KQTouchableOpacity
          activeOpacity={0.6}
          style={styles.column}
          onPress={() => pushToFamilyAssetIntroductionScreen(navigation, { age, isScroll: true })}
        >
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
            {wealthDesc}
          </Text>
          <Text style={styles.caption}>人生阶段</Text>
        </KQTouchableOpacity>
      </View>
      <LinearGradient
        colors={[`${LINE}00`, LINE, `${LINE}00`]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.line}
      />
      <View style={styles.section}>
        <TitleImageView source={images.icAssetMainDqtz} />
        <Text style={styles.text}>{desc}</Text>
      </View>
      <View style={styles.section}>
        <TitleImageView source={images.icAssetMainXzxj} />
        <Text style={styles.text}>{analyseRuleSummaryDTO.remark2.replaceAll(/<\/?b>/g, '')}</Text>
      </View>
      <SeparationTitleView title="账户详细说明" color={colors.grey} />
    </View>
  )
}

/**
 * This has to stay a six-digit hex colour, because the gradient appends an alpha of 00 to it.
 * "#8FA8D800" at both ends makes the line fade out without a change of hue.
 */
const LINE = '#8FA8D8'

/**
 * The total gets 1.3 of 3.3 shares of the row, about 39% against 30% for each of the others, as it
 * is likely to be the longest text.
 */
const styles = StyleSheet.create({
  summary: { paddingTop: 22, paddingHorizontal: 16, paddingBottom: 18, rowGap: 16 },
  columns: { flexDirection: 'row', columnGap: 6 },
  column: { flex: 1, alignItems: 'center', rowGap: 5 },
  wide: { flex: 1.3 },
  value: { fontSize: 17, lineHeight: 24, fontWeight: fontWeights.Semibold, color: colors.title },
  total: { color: colors.positive, fontVariant: ['tabular-nums'] },
  caption: { fontSize: 12, color: colors.contentLight },
  line: { height: hairs(2) },
  section: { rowGap: 8 },
  text: { fontSize: 13, lineHeight: 20, color: colors.content },
})
