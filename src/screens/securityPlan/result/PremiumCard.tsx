import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { MemberPremiumAssign } from '@/core/requests/securityPlan'
import type { Figure } from '@/platform/money'
import { colors, fontWeights } from '@/res'
import { premiumText, shareText } from '../report/figures'
import { WhenSeen } from '../report/ReportPage'
import { CARD_WIDTH, reportStyles } from '../report/reportStyles'
import { InsuranceResultPieChart } from './InsuranceResultPieChart'
import { memberColor } from './memberColors'

type PremiumCardProps = { familyYearPremium: Figure; insuranceAssignList: MemberPremiumAssign[] }

/** The family's premium and each member's share of it. */
export function PremiumCard({ familyYearPremium, insuranceAssignList }: PremiumCardProps) {
  const shares = insuranceAssignList.map(({ memberType, outInsuranceCostYearPercent }) => ({
    value: outInsuranceCostYearPercent ?? 0,
    color: memberColor(memberType),
  }))
  return (
    // With other shares the ring is drawn anew.
    <WhenSeen key={JSON.stringify(shares)} margin={100}>
      {(isSeen) => (
        <View style={[reportStyles.card, reportStyles.top, reportStyles.bottom, styles.card]}>
          <InsuranceAssignmentAmount familyYearPremium={familyYearPremium} />
          <InsuranceResultPieChart data={shares} startAnimated={isSeen} />
          <InsuranceAssignmentView insuranceAssignList={insuranceAssignList} />
        </View>
      )}
    </WhenSeen>
  )
}

const InsuranceAssignmentAmount = ({ familyYearPremium }: Pick<PremiumCardProps, 'familyYearPremium'>) => (
  <Text style={styles.title}>
    {'家庭总保费  '}
    <Text style={styles.total}>{premiumText(familyYearPremium)}</Text>
  </Text>
)

const InsuranceAssignmentView = ({ insuranceAssignList }: Pick<PremiumCardProps, 'insuranceAssignList'>) => (
  <View style={styles.legend}>
    {insuranceAssignList.map((assign, index) => (
      <View key={`${assign.memberType}_${index}`} style={styles.member}>
        <View style={styles.share}>
          <View style={[styles.dot, { backgroundColor: memberColor(assign.memberType) }]} />
          <Text numberOfLines={1} style={[styles.shareText, styles.name]}>
            {assign.memberTypeName}
          </Text>
          <Text style={styles.shareText}>{shareText(assign.outInsuranceCostYearPercent)}</Text>
        </View>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.premium}>
          {premiumText(assign.outInsuranceCostYear)}
        </Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingVertical: 22 },
  title: { marginBottom: 20, fontSize: 15, color: colors.content },
  total: { fontSize: 18, fontWeight: fontWeights.Semibold, color: colors.title, fontVariant: ['tabular-nums'] },
  legend: { flexDirection: 'row', flexWrap: 'wrap', width: CARD_WIDTH - 16, marginTop: 20, rowGap: 16 },
  member: { width: '33.33%', alignItems: 'center', gap: 4, paddingHorizontal: 2 },
  share: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  dot: { width: 10, height: 10, marginRight: 5, borderRadius: 5 },
  shareText: { fontSize: 13, color: colors.content, fontVariant: ['tabular-nums'] },
  name: { flexShrink: 1, marginRight: 4 },
  premium: { fontSize: 12, color: colors.contentLight, fontVariant: ['tabular-nums'] },
})
