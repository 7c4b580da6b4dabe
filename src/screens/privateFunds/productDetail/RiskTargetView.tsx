/*
 * Shows three risk figures of a private fund side by side, with an optional explanation below
 * them. Whether the section appears at all and which colour the drawdown takes is decided in
 * privateProductRules; what is left here is layout.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { PrivateProductDetail } from '@/core/requests/privateProducts'
import { colors, dimensions, fontWeights } from '@/res'
import { drawdownColor, hasRiskFigures } from './privateProductRules'
import { TitleView } from './TitleView'

export function RiskTargetView({ productDetail }: { productDetail: PrivateProductDetail }) {
  const { maxRetracement, volatility, sharpeRatio, riskIndicatorDesc } = productDetail
  // Divider and title go as well, so a fund whose figures are "", "" and "0" takes up no space.
  // One figure that is neither empty nor zero is enough to show all three columns.
  if (!hasRiskFigures(productDetail)) return null
  return (
    <View style={styles.block}>
      <Divider size="large" />
      <TitleView title="风险指标" />
      <View style={styles.figures}>
        <Figure label="最大回撤" value={maxRetracement} color={drawdownColor(maxRetracement)} />
        <View style={styles.line} />
        <Figure label="波动率" value={volatility} />
        <View style={styles.line} />
        <Figure label="夏普比例" value={sharpeRatio} />
      </View>
      {riskIndicatorDesc !== '' && <Text style={styles.explanation}>{riskIndicatorDesc}</Text>}
    </View>
  )
}

/**
 * An empty value reads "--", while "0" is a non-empty string and is shown as it stands. Without a
 * colour of its own the value takes that of a title.
 */
function Figure({ label, value, color = colors.title }: { label: string; value: string; color?: string }) {
  return (
    <View style={styles.column}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, { color }]}>{value || '--'}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { backgroundColor: colors.white },
  figures: { flexDirection: 'row', alignItems: 'center', paddingVertical: 18 },
  line: { height: 28, borderLeftWidth: dimensions.hair, borderLeftColor: colors.line },
  column: { flex: 1, alignItems: 'center' },
  label: { fontSize: 12, color: colors.contentLight },
  value: { marginTop: 6, fontSize: 18, fontWeight: fontWeights.Semibold, fontVariant: ['tabular-nums'] },
  explanation: {
    paddingHorizontal: dimensions.h,
    paddingBottom: 16,
    fontSize: 13,
    lineHeight: 21,
    textAlign: 'justify',
    color: colors.content,
  },
})
