/*
 * Draws one advisor's card in the star lists: name, grade badge and team, then rows that set
 * actual figures against targets. The key of the tab steers two things: lists of the last rating
 * get an extra row with the previous grade, and the list of expected falls gets colour marks on
 * figures below target. The card has no state and no press action.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import type { StarAdvisor } from '@/core/requests/dashboard'
import { conversionUnit } from '@/platform/formatters'
import { wanToYuan } from '@/platform/money'
import { colors, dimensions, fontWeights } from '@/res'
import { generateCurrentStarVipIcon } from '@/screens/star/star/starGrade'
import { StarRouteKey } from './StarRouteKey'

type StarWealthItemProps = { routeKey: StarRouteKey; wealthDetail: StarAdvisor }

/**
 * A wealth advisor's figures beside those that the grade requires. Too low ones are marked for those who may lose it.
 */
export function StarWealthItem({ routeKey, wealthDetail }: StarWealthItemProps) {
  // Stock and its target come in different units: the target is in 万 and is printed as it is,
  // while the stock is compared only after the target has gone through wanToYuan.
  const {
    fhjSimuStockAmount: stock,
    targetStockScale,
    fhjSimuStockUsers: friends,
    targetStockCustomerNum,
  } = wealthDetail
  // Found by exclusion, so a key added to StarRouteKey counts as rated unless it is also excluded
  // here.
  const isRated = routeKey !== StarRouteKey.UP && routeKey !== StarRouteKey.FALL
  // The width comes with the image and varies by grade, while the height in the head is fixed.
  const badge = generateCurrentStarVipIcon(wealthDetail.starIdCur)
  // Returns a style to mark a figure, or undefined to keep the inherited colour. A target of 50 万
  // becomes 500000, so a stock of 480000 is marked, but 500000 exactly is not. If either number is
  // null there is nothing to compare and no mark. In the other four lists a low figure stays
  // unmarked.
  const falls = (figure: number | null, target: number | null) =>
    routeKey === StarRouteKey.FALL && figure !== null && target !== null && figure < target ? styles.short : undefined
  // Missing targets and a missing client count show as '--'. The certificate row reads 已获得 for the
  // value 1 alone; null or another number reads 未获得.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.name}>
          {wealthDetail.managerUserName}
        </Text>
        <Image source={badge.source} style={{ width: badge.width, height: 19 }} />
        <Text numberOfLines={1} style={styles.team}>
          {wealthDetail.shopmngAreaname}
          {wealthDetail.shopmngTeamname}
        </Text>
      </View>
      {isRated && (
        <View style={styles.row}>
          <Text style={styles.label}>上期星级</Text>
          <Text style={styles.value}>{wealthDetail.priorPeriodStarName}</Text>
        </View>
      )}
      <View style={styles.row}>
        <Text style={styles.label}>存量规模（万）</Text>
        <Text style={styles.value}>
          <Text style={falls(stock, wanToYuan(targetStockScale))}>{conversionUnit(stock)}</Text> /{' '}
          {targetStockScale ?? '--'}
        </Text>
      </View>
      <View style={styles.row}>
        <Text style={styles.label}>存量客户</Text>
        <Text style={styles.value}>
          <Text style={falls(friends, targetStockCustomerNum)}>{friends ?? '--'}</Text> /{' '}
          {targetStockCustomerNum ?? '--'}
        </Text>
      </View>
      <View style={styles.row}>
        <Text style={styles.label}>基金从业资格证</Text>
        <Text style={styles.value}>{wealthDetail.isFundQualify === 1 ? '已获得' : '未获得'}</Text>
      </View>
    </View>
  )
}

/**
 * In the head, a long name shrinks and the team fills the rest but keeps at least 90, so neither
 * pushes the other out. Tabular digits have equal widths, which keeps figures aligned from row to
 * row.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: dimensions.h,
    marginBottom: 10,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', height: 46 },
  name: { flexShrink: 1, marginRight: 8, fontSize: 14, fontWeight: fontWeights.Medium, color: colors.title },
  team: { flex: 1, minWidth: 90, marginLeft: 8, fontSize: 12, color: colors.contentLight, textAlign: 'right' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 42,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  label: { fontSize: 13, color: colors.content },
  value: { fontSize: 13, color: colors.content, fontVariant: ['tabular-nums'] },
  short: { color: '#FE5649' },
})
