import { StyleSheet } from 'react-native'
import { Divider } from '@/components/Divider'
import { SubtitleView } from '@/components/SubtitleView'
import type { LabelPercent } from '@/core/requests/portrait'
import { AnimatedProgressBar } from './AnimatedProgressBar'

/** The intervals and the products of the friends' automatic investments. */
export function InvestPanel({ shares: { planPeriod, planFeature } }: { shares: LabelPercent }) {
  return (
    <>
      {planPeriod.length > 0 && (
        <>
          <SubtitleView title="定投周期情况" />
          {planPeriod.map(({ option_desc, percent }) => (
            <AnimatedProgressBar key={option_desc} title={option_desc} percent={percent} />
          ))}
          <Divider style={styles.line} />
        </>
      )}
      {planFeature.length > 0 && (
        <>
          <SubtitleView title="定投偏好分布" style={styles.section} />
          {planFeature.map(({ option_desc, num, percent }) => (
            <AnimatedProgressBar key={option_desc} title={option_desc} personNum={num} percent={percent} />
          ))}
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({ line: { marginTop: 10 }, section: { marginTop: 15 } })
