import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, images } from '@/res'

type ApplicationButtonProps = {
  icon: ImageSourcePropType
  text: string
  /** The advisor's progress with it, such as a passed exam. */
  tip: string
  isEditing: boolean
  isAdded: boolean
  onAddPress: () => void
  onButtonPress: () => void
}

/** A tool in the list of its category. */
export function ApplicationButton(props: ApplicationButtonProps) {
  const { icon, text, tip, isEditing, isAdded, onAddPress, onButtonPress } = props
  return (
    <KQTouchableOpacity
      disabled={isEditing && isAdded}
      activeOpacity={0.6}
      aria-label={isEditing ? `${isAdded ? '已添加' : '添加'}${text}` : text}
      style={styles.cell}
      onPress={isEditing ? onAddPress : onButtonPress}
    >
      <View style={styles.iconBox}>
        <Image source={icon} resizeMode="contain" style={styles.icon} />
        {isEditing && <Image source={isAdded ? images.icToolSelected : images.icToolAdd} style={styles.mark} />}
        {!isEditing && tip !== '' && (
          <View style={styles.tipPlace}>
            <Text style={styles.tip}>{tip}</Text>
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
  cell: { width: (dimensions.sw - dimensions.h) / 4, marginBottom: 20, alignItems: 'center' },
  iconBox: { width: 68, height: 57, justifyContent: 'center', alignItems: 'center' },
  icon: { width: 40, height: 30 },
  mark: { position: 'absolute', top: 6, right: 4, width: 12, height: 12 },
  // With the longest text, the last tool of a row just reaches the screen's edge.
  tipPlace: { position: 'absolute', top: 2, right: -14 },
  tip: {
    paddingHorizontal: 6,
    borderRadius: 8,
    borderBottomLeftRadius: 2,
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.gold,
    overflow: 'hidden',
  },
  text: { fontSize: 13, color: '#666666' },
})
