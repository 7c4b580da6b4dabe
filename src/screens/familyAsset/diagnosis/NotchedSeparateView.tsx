import { StyleSheet, View } from 'react-native'
import { DashLine } from '@/components/DashLine'
import { colors } from '@/res'

/** A dashed line with a notch at each edge of the card, like that of a ticket. */
export function NotchedSeparateView() {
  return (
    <View style={styles.row}>
      <View style={[styles.notch, styles.left]} />
      <DashLine style={styles.line} dashViewStyle={styles.dash} />
      <View style={[styles.notch, styles.right]} />
    </View>
  )
}

const SIZE = 16

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: SIZE, marginBottom: 14, overflow: 'hidden' },
  notch: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: colors.grey100 },
  left: { marginLeft: -SIZE / 2 },
  right: { marginRight: -SIZE / 2 },
  line: { flex: 1, marginHorizontal: 5 },
  dash: { backgroundColor: '#D2D2D2' },
})
