import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import type { MemberInsuranceConfig } from '@/core/requests/securityPlan'
import { reportStyles } from '../report/reportStyles'
import { KindHeader, KindRow } from './KindRows'

type FamilyConfigViewProps = {
  insuranceConfigList: MemberInsuranceConfig[]
  onLayout: (event: LayoutChangeEvent) => void
}

/** The cover that each member of the family still lacks. */
export function FamilyConfigView({ insuranceConfigList, onLayout }: FamilyConfigViewProps) {
  return (
    <View onLayout={onLayout} style={[reportStyles.card, reportStyles.top, reportStyles.bottom, styles.card]}>
      <KindHeader />
      {insuranceConfigList.map((config, index) => (
        <View key={`${config.memberId}_${index}`}>
          {index > 0 && <View style={[reportStyles.line, styles.line]} />}
          <KindRow name={config.memberTypeName} amountOf={(kind) => config[`${kind}OutInsuranceGap`]} />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { marginTop: 30, paddingTop: 15, paddingBottom: 8 },
  line: { marginHorizontal: 15 },
})
