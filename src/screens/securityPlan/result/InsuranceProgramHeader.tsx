import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { MemberInsuranceConfig, MemberPremiumAssign } from '@/core/requests/securityPlan'
import { formatMoney } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { colors, dimensions, fontWeights } from '@/res'
import { shareText } from '../report/figures'
import { DARK_GOLD, reportStyles } from '../report/reportStyles'
import { KindHeader, KindRow } from './KindRows'

type InsuranceProgramHeaderProps = {
  familyPremium: Figure
  insuranceAssign?: MemberPremiumAssign
  insuranceConfig?: MemberInsuranceConfig
}

/** A member's premium, and the needed and the proposed cover of each kind. */
export function InsuranceProgramHeader({
  familyPremium,
  insuranceAssign,
  insuranceConfig,
}: InsuranceProgramHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.premiums}>
        <View style={styles.sums}>
          <Premium name="家庭总保费：" yuan={familyPremium} />
          <Premium name="本人年缴保费：" yuan={insuranceAssign?.outInsuranceCostYear} />
        </View>
        <View style={styles.upright} />
        <View style={styles.share}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.shareFigure}>
            {shareText(insuranceAssign?.outInsuranceCostYearPercent)}
          </Text>
          <Text style={styles.shareName}>保费占比</Text>
        </View>
      </View>
      <KindHeader />
      <KindRow name="保额需求" amountOf={(kind) => insuranceConfig?.[`${kind}OutInsuranceGap`]} />
      <View style={[reportStyles.line, styles.line]} />
      <KindRow name="实际购买" amountOf={(kind) => insuranceConfig?.[`${kind}AssurePur`]} />
    </View>
  )
}

const Premium = ({ name, yuan }: { name: string; yuan: Figure }) => (
  <Text numberOfLines={1} adjustsFontSizeToFit style={styles.premium}>
    {name}
    <Text style={reportStyles.figure}>{`${formatMoney(yuan)}元/年`}</Text>
  </Text>
)

const styles = StyleSheet.create({
  header: { paddingBottom: 8 },
  premiums: { flexDirection: 'row', alignItems: 'center', paddingVertical: 18, paddingHorizontal: 15 },
  sums: { flex: 1, gap: 8 },
  premium: { fontSize: 13, lineHeight: 18, color: colors.content },
  upright: { width: dimensions.hair, height: 40, marginHorizontal: 12, backgroundColor: colors.disable },
  share: { alignItems: 'center', minWidth: 72 },
  shareFigure: { fontSize: 20, fontWeight: fontWeights.Semibold, color: DARK_GOLD, fontVariant: ['tabular-nums'] },
  shareName: { marginTop: 2, fontSize: 12, color: DARK_GOLD },
  line: { marginHorizontal: 15 },
})
