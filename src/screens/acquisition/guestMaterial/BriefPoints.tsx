import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors } from '@/res'
import { briefPieces } from './briefPieces'

/** The first points of a morning paper. */
export function BriefPoints({ brief, onPress }: { brief: string; onPress: () => void }) {
  const pieces = briefPieces(brief)
  if (pieces.length === 0) return null
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.points} onPress={onPress}>
      {pieces.map((piece, index) => (
        <Text key={index} numberOfLines={2} style={styles.point}>
          {piece}
          {index < pieces.length - 1 && '；'}
        </Text>
      ))}
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  points: { gap: 10, paddingBottom: 16 },
  point: { fontSize: 14, lineHeight: 21, color: colors.content },
})
