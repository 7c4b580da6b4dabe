import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions } from '@/res'

/** A link across the whole width, below the part of the page that it continues. */
export function PageLink({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onPress}>
      <Text style={styles.text}>{text}</Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: {
    height: 48,
    justifyContent: 'center',
    alignItems: 'center',
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  text: { fontSize: 15, color: colors.primary },
})
