import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights } from '@/res'

type HomeToolButtonProps = { icon: ImageSourcePropType; text: string; count: number; onPress: () => void }

export function HomeToolButton({ icon, text, count, onPress }: HomeToolButtonProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} aria-label={text} style={styles.cell} onPress={onPress}>
      <View>
        <Image source={icon} resizeMode="contain" style={styles.icon} />
        {count > 0 && (
          <View style={styles.badge}>
            <Text style={styles.count}>{Math.floor(count)}</Text>
          </View>
        )}
      </View>
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  cell: {
    width: dimensions.cw / 4,
    height: 57,
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingTop: 4,
  },
  icon: { width: 40, height: 30 },
  badge: {
    position: 'absolute',
    top: -6,
    left: 28,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 9,
    backgroundColor: '#EB4D3D',
  },
  count: { fontSize: 12, lineHeight: 18, fontWeight: fontWeights.Semibold, color: colors.white },
  text: { fontSize: 13, color: colors.white },
})
