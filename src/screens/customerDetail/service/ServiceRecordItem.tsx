import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import type { ServiceRecord } from '@/core/requests/customerDetail'
import { colors, dimensions } from '@/res'

export function ServiceRecordItem({ record }: { record: ServiceRecord }) {
  const { time, title, moneyOption, money, remarkOption, remark } = record
  return (
    <View style={styles.item}>
      <Text style={styles.time}>{time}</Text>
      <Line name="提醒事宜" text={title} style={styles.matter} />
      {moneyOption !== '' && money !== '' && <Line name={moneyOption} text={money} />}
      {remarkOption !== '' && remark !== '' && <Line name={remarkOption} text={remark} style={styles.remark} />}
    </View>
  )
}

function Line({ name, text, style }: { name: string; text: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.line, style]}>
      <Text style={styles.name}>{`${name}：`}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  item: {
    marginLeft: dimensions.h,
    paddingVertical: 16,
    paddingRight: dimensions.h,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  time: { fontSize: 14, fontVariant: ['tabular-nums'], color: colors.title },
  line: { flexDirection: 'row', marginTop: 7 },
  matter: { marginTop: 13 },
  // "备注" is two characters shorter than the names above it: so their texts stand in one column.
  remark: { marginLeft: 28 },
  name: { fontSize: 14, lineHeight: 20, color: colors.contentLight },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.title },
})
