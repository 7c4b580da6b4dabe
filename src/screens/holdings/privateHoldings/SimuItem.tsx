/*
 * Shows a held fund as a card with its name, market value and four smaller figures. The raw fields
 * of the row are turned into text here, with "--" where a figure is missing. The number of
 * purchases decides both whether a count is shown and which of two screens a touch opens.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { CustomerHoldingRow } from '@/core/requests/holdings'
import { formatMoney, switchNumberTextColor } from '@/platform/formatters'
import { type Figure, readFigure } from '@/platform/money'
import { colors, dimensions, fontWeights, images } from '@/res'
import { isNeedToHideByProductName } from '../holdDetail/holdingRules'
import { pushToInvestmentDetailsScreen } from './investmentDetailsRoute'
import { lockText, ratePercent } from './privateHoldingRules'
import { pushToSubscriptionScreen } from './subscriptionDetailsRoute'

/**
 * The ids aren't shown; they are only passed on to the next screen.
 */
type SimuItemProps = { fund: CustomerHoldingRow<'8'>; userId: string; idCardNo: string }

/** A private fund that a friend holds. It leads to the list of the purchases, or straight to the only one. */
export function SimuItem({ fund, userId, idCardNo }: SimuItemProps) {
  const navigation = useNavigation<Navigation>()
  const fundName = String(fund.fundName ?? '')
  // A missing or unreadable count becomes 0, which hides the count's text and leads to the
  // purchase screen.
  const count = readFigure(fund.investCount) ?? 0
  // With a count of 3 the list opens, and the purchase is chosen there. With 1 or 0 the list is
  // skipped, so the fund's own investmentId has to be added.
  const open = () => {
    // Holds what both routes need; the ids become text because the params are strings.
    const holding = { fundName, productId: String(fund.productId ?? ''), userId, idCardNo }
    if (count > 1) pushToInvestmentDetailsScreen(navigation, holding)
    else pushToSubscriptionScreen(navigation, { ...holding, investmentId: String(fund.investmentId ?? '') })
  }
  // A figure that is missing or 0 gives "--", since both are falsy. The market value below doesn't
  // go through this and is formatted directly.
  const money = (amount: Figure) => (readFigure(amount) ? formatMoney(amount) : '--')
  // Only the income has a colour of its own, chosen from its value; the others leave it undefined
  // and keep the colour of the style. Labels also serve as keys, so they must differ.
  const figures = [
    { label: '累计收益(元)', value: money(fund.allIncome), color: switchNumberTextColor(fund.allIncome) },
    { label: '累计收益率', value: ratePercent(fund.allIncomeRate) },
    { label: '认购金额(元)', value: money(fund.originalAmount) },
    { label: '锁定期', value: lockText(fund) },
  ]
  // The fund's name decides whether the market value is hidden; the four figures below are shown
  // regardless.
  return (
    <KQTouchableOpacity activeOpacity={0.8} style={styles.card} onPress={open}>
      <View style={styles.nameLine}>
        <Text style={styles.name}>{fundName}</Text>
        {count > 0 && <Text style={styles.count}>{`共${count}笔`}</Text>}
        <Image source={images.icArrowRight} style={styles.arrow} />
      </View>
      <Text style={styles.label}>当前市值(元)</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.worth}>
        {isNeedToHideByProductName(fundName) ? '--' : formatMoney(fund.holdShare)}
      </Text>
      <View style={styles.figures}>
        {figures.map(({ label, value, color }) => (
          <View key={label} style={styles.figure}>
            <Text style={styles.label}>{label}</Text>
            <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, color !== undefined && { color }]}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </KQTouchableOpacity>
  )
}

/**
 * Each figure is half as wide as the card's content, so the four wrap into two rows of two. The
 * padding on the right is inside that half and doesn't disturb the wrapping.
 */
const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: dimensions.h, padding: 16, borderRadius: 12, backgroundColor: colors.white },
  nameLine: { flexDirection: 'row', alignItems: 'center', marginBottom: 14 },
  name: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: fontWeights.Semibold, color: colors.title },
  count: { marginLeft: 12, fontSize: 13, color: colors.contentLight },
  arrow: { width: 14, height: 14, marginLeft: 4, tintColor: colors.subtitle },
  label: { fontSize: 12, color: colors.contentLight },
  worth: {
    marginTop: 4,
    fontSize: 24,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  figures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 14,
    marginTop: 14,
    paddingTop: 14,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  figure: { width: '50%', paddingRight: 8 },
  value: {
    marginTop: 4,
    fontSize: 15,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
})
