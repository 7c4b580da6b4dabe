import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, fontWeights, gradients } from '@/res'

type PlanCategoryProps = {
  title: string
  content: string
  isSelected: boolean
  onItemPress: () => void
  style?: StyleProp<ViewStyle>
}

/** A kind of plan to choose from. A chosen one can't be changed any more. */
export function PlanCategory({ title, content, isSelected, onItemPress, style }: PlanCategoryProps) {
  return (
    <KQTouchableOpacity
      activeOpacity={0.8}
      aria-selected={isSelected}
      disabled={isSelected}
      style={[styles.card, style]}
      onPress={onItemPress}
    >
      <View style={styles.half}>
        {isSelected && (
          <LinearGradient
            colors={gradients.miravoNextColors}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={StyleSheet.absoluteFill}
          />
        )}
        <Text style={[styles.title, isSelected && styles.selectedTitle]}>{isSelected ? `·${title}·` : title}</Text>
      </View>
      <View style={[styles.half, styles.white]}>
        <Text style={styles.content}>{content}</Text>
      </View>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  card: { height: 148, borderRadius: 35, overflow: 'hidden', backgroundColor: '#E8EAF2' },
  half: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  white: { backgroundColor: colors.white },
  title: { fontSize: 18, fontWeight: fontWeights.Bold, color: colors.content },
  selectedTitle: { color: colors.white },
  content: { fontSize: 14, lineHeight: 24, textAlign: 'center', color: colors.title },
})
