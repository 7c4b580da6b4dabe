/*
 * Draws the top of the supervision screen: a picture behind the supervisor's name and place, and a
 * card with four figures in two rows of two. The info object may be empty, as the screen passes {}
 * when it has none, so the fields are handled as optional.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import type { SupervisionInfo } from '@/core/requests/supervision'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights, images } from '@/res'
import { FigureColumns } from '../FigureColumns'
import { CARD_MARGIN, CARD_RADIUS } from './SupervisionItemView'

/** The supervisor, with the totals of the region. */
export function ListHeader({ info }: { info: SupervisionInfo }) {
  const { shopmngUnitname, shopmngAreaname, shopmngTeamname, teamTotal, managerTotal } = info
  // Missing and empty parts are dropped before joining, so no stray hyphens appear: a unit 'A' and
  // a team 'C' without an area give 'A-C'.
  const place = [shopmngUnitname, shopmngAreaname, shopmngTeamname].filter(Boolean).join('-')
  return (
    <View>
      <Image source={images.icSupervisionBg} style={styles.picture} />
      <Text numberOfLines={1} style={styles.name}>
        {info.consultantUserName}
      </Text>
      <Text numberOfLines={1} style={styles.place}>
        所属架构：{place}
      </Text>
      <View style={styles.card}>
        <FigureColumns
          {...columns}
          figures={[
            { label: '本月交易规模(万)', value: formatMoney(info.allInvestAmountMonthTotal) },
            { label: '年度交易规模(万)', value: formatMoney(info.allInvestAmountYearTotal) },
          ]}
        />
        <FigureColumns
          {...columns}
          figures={[
            { label: '管辖团队数量', value: String(teamTotal ?? '') },
            { label: '管辖理财师数量', value: String(managerTotal ?? '') },
          ]}
        />
        <View style={styles.upright} />
      </View>
    </View>
  )
}

/**
 * The upright line stands at half of this width, between the two columns. A screen 375 wide gives
 * a card of 347 and a line at 173.5.
 */
const CARD_WIDTH = dimensions.sw - 2 * CARD_MARGIN
const columns = { hasLabelsFirst: true, isCentred: true, labelSize: 12 }

/**
 * The picture is taken out of the flow and comes first, so the texts lie over it; its height keeps
 * the ratio 161 to 375.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', width: dimensions.sw, height: (dimensions.sw * 161) / 375 },
  name: {
    marginTop: 22,
    paddingHorizontal: 20,
    fontSize: 25,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  place: { marginTop: 6, marginBottom: 20, paddingHorizontal: 20, fontSize: 13, color: colors.content },
  card: {
    gap: 20,
    marginHorizontal: CARD_MARGIN,
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderRadius: CARD_RADIUS,
    backgroundColor: colors.white,
  },
  upright: {
    position: 'absolute',
    top: 20,
    bottom: 20,
    left: CARD_WIDTH / 2,
    borderLeftWidth: dimensions.hair,
    borderColor: colors.line,
  },
})
