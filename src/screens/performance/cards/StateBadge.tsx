/*
 * Draws a text in white on a pill whose colour the caller chooses.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors } from '@/res'

export function StateBadge({ text, color }: { text: string; color: string }) {
  return (
    <View style={[styles.badge, { backgroundColor: color }]}>
      <Text style={styles.text}>{text}</Text>
    </View>
  )
}

/**
 * The radius is half the height, 14 of 28, which makes the ends round.
 */
const styles = StyleSheet.create({
  badge: { height: 28, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 14 },
  text: { fontSize: 13, color: colors.white },
})
