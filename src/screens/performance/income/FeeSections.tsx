/*
 * Turns sections of fees into titled blocks, with the amounts formatted here and the rows drawn by
 * FeeRows.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { formatMoney } from '@/platform/formatters'
import { colors, fontWeights } from '@/res'
import { FeeRows } from '../FeeRows'
import type { FeeSection } from './incomeSections'

/** Groups of fees, separated by grey bands or by lines. */
export function FeeSections({ sections, hasBands = false }: { sections: FeeSection[]; hasBands?: boolean }) {
  // Sections without rows go first, so they leave neither a title nor a divider. The index in the
  // key keeps sections of the same title apart, and it counts only those that remain. The last
  // section has a divider below it too.
  return sections
    .filter(({ rows }) => rows.length > 0)
    .map(({ title, rows }, index) => (
      <View key={`${title}${index}`}>
        <View style={styles.section}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <FeeRows rows={rows.map(({ label, amount }) => ({ label, value: formatMoney(amount) }))} />
        </View>
        <Divider size={hasBands ? 'small' : 'hair'} />
      </View>
    ))
}

const styles = StyleSheet.create({
  section: { paddingTop: 18, paddingBottom: 20, paddingHorizontal: 20 },
  title: { marginBottom: 14, fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
})
