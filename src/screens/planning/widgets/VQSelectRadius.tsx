import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, images } from '@/res'

type VQSelectRadiusProps = { text: string; isSelected: boolean; onSelected: () => void; style?: StyleProp<ViewStyle> }

/** One of several answers. `onSelected` is also called for the one that is chosen already. */
export function VQSelectRadius({ text, isSelected, onSelected, style }: VQSelectRadiusProps) {
  return (
    <KQTouchableOpacity
      aria-checked={isSelected}
      accessibilityState={{ checked: isSelected }}
      hitSlop={dimensions.hitSlop}
      style={[styles.row, style]}
      onPress={onSelected}
    >
      {isSelected ? <Image source={images.icVqModeSelected} style={styles.mark} /> : <View style={styles.mark} />}
      <Text style={styles.text}>{text}</Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  mark: { width: 18, height: 18, borderRadius: 9, backgroundColor: '#E8EAF2' },
  text: { marginLeft: 8, fontSize: 16, color: colors.title },
})
