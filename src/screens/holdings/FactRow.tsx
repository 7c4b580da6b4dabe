import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, images } from '@/res'

type FactRowProps = { label: string; value: string; note?: string; onPress?: () => void }

/** A labelled value. With `onPress` it has an arrow. */
export function FactRow({ label, value, note, onPress }: FactRowProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>
        {value}
        {note !== undefined && <Text style={styles.note}>{note}</Text>}
      </Text>
      {onPress && <Image source={images.icArrowRight} style={styles.arrow} />}
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingHorizontal: 16, paddingVertical: 12 },
  label: { flexShrink: 0, fontSize: 14, color: colors.content },
  value: {
    flex: 1,
    marginLeft: 24,
    fontSize: 14,
    lineHeight: 20,
    fontVariant: ['tabular-nums'],
    color: colors.title,
    textAlign: 'right',
  },
  note: { color: colors.content },
  arrow: { width: 14, height: 14, marginLeft: 4, tintColor: colors.subtitle },
})
