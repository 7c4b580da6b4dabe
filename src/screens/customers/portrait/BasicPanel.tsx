import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { LinearGradientRateBar } from '@/components/charts/LinearGradientRateBar'
import { Divider } from '@/components/Divider'
import { SubtitleView } from '@/components/SubtitleView'
import type { LabelPercent, LabelPercentItem } from '@/core/requests/portrait'
import { colors, dimensions, fontWeights } from '@/res'
import { AgeSvgPieChart } from './AgeSvgPieChart'
import { RiskFeatureBarChart } from './RiskFeatureBarChart'

type BasicPanelProps = { shares: LabelPercent; isEndReached: boolean }

/** Age, sex and the risk that friends are ready to take. */
export function BasicPanel({ shares: { age, sex, risk }, isEndReached }: BasicPanelProps) {
  // With both other charts above them, the bars lie below the screen's edge at first.
  const isHidden = age.length > 0 && sex.length > 0
  return (
    <>
      {age.length > 0 && (
        <>
          <SubtitleView title="年龄层分布情况" />
          <AgeSvgPieChart ages={age} />
          <Divider />
        </>
      )}
      {sex.length > 0 && (
        <>
          <SubtitleView title="性别分布" style={styles.section} />
          <SexShares sex={sex} />
          <Divider />
        </>
      )}
      {risk.length > 0 && (
        <>
          <SubtitleView title="风险偏好分布" style={styles.section} />
          <RiskFeatureBarChart risks={risk} isRevealed={isEndReached || !isHidden} />
        </>
      )}
    </>
  )
}

function SexShares({ sex }: { sex: LabelPercentItem[] }) {
  return (
    <View style={styles.sexes}>
      <View style={styles.labels}>
        {sex.map(({ option_desc, percent }, index) => (
          <Text key={index} style={[styles.label, index > 0 && styles.right]}>
            {`${option_desc}  ${percent}%`}
          </Text>
        ))}
      </View>
      <LinearGradientRateBar
        style={styles.bar}
        leftProgress={sex[0]?.percent ?? 0}
        rightProgress={sex[1]?.percent ?? 0}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { marginTop: 20 },
  sexes: { marginHorizontal: dimensions.h, marginBottom: 20 },
  labels: { flexDirection: 'row' },
  label: { width: '50%', fontSize: 14, fontWeight: fontWeights.Bold, color: colors.title },
  right: { textAlign: 'right' },
  bar: { height: 16, marginTop: 8, borderRadius: 8 },
})
