import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors, dimensions, hairs } from '@/res'

/** A title between two short lines, all in one colour. */
export function SeparationTitleView({ title, color = colors.white }: { title: string; color?: string }) {
  const line = <View style={[styles.line, { borderTopColor: color }]} />
  return (
    <View style={styles.row}>
      {line}
      <Text style={[styles.title, { color }]}>{title}</Text>
      {line}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    columnGap: 18,
    marginHorizontal: dimensions.h,
  },
  title: { flexShrink: 0, fontSize: 14 },
  // On a narrow phone the title needs some of the lines' room.
  line: { flexShrink: 1, width: 38, borderTopWidth: hairs(2) },
})
