import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { GuaranteeOverview } from '@/core/requests/securityPlan'
import { colors, fontWeights } from '@/res'
import { DialPlateView } from './DialPlateView'
import { coverRate } from './figures'
import { WhenSeen } from './ReportPage'
import { reportStyles } from './reportStyles'

/**
 * The lower part of the card about the family's cover. The dial lights up once this much of it has been scrolled into
 * view.
 */
export function DialCard({ overview, margin }: { overview: GuaranteeOverview | null; margin: number }) {
  return (
    <WhenSeen margin={margin}>
      {(isSeen) => (
        <View style={[reportStyles.card, reportStyles.bottom, !overview && reportStyles.top, styles.card]}>
          <DialPlateView rate={coverRate(overview?.outInsuranceRate)} startAnimated={isSeen} />
          <Text style={styles.hint}>
            在不影响家庭生活水平的情况下，家庭净收入的<Text style={styles.share}>10%</Text>为比较符合财务科学的配比
          </Text>
        </View>
      )}
    </WhenSeen>
  )
}

const styles = StyleSheet.create({
  card: { paddingTop: 32, paddingBottom: 20, paddingHorizontal: 16 },
  hint: {
    alignSelf: 'center',
    maxWidth: 290,
    marginTop: 28,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.contentLight,
  },
  share: { fontWeight: fontWeights.Bold, color: colors.positive },
})
