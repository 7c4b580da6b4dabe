import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { dimensions, images } from '@/res'

const GAP = dimensions.h
/** Four cells and five gaps make up the screen's width. */
export const AB_ITEM_SIZE = (dimensions.sw - 5 * GAP) / 4

type HomeApplicationButtonProps = {
  icon: ImageSourcePropType
  text: string
  isEditing: boolean
  onPress: () => void
  onRemovePress: () => void
}

/** A tool of the home tab in its editor. */
export function HomeApplicationButton({ icon, text, isEditing, onPress, onRemovePress }: HomeApplicationButtonProps) {
  return (
    <KQTouchableOpacity
      activeOpacity={isEditing ? 1 : 0.6}
      aria-label={text}
      style={[styles.cell, isEditing && styles.tile]}
      onPress={isEditing ? undefined : onPress}
    >
      <View style={styles.iconBox}>
        <Image source={icon} resizeMode="contain" style={styles.icon} />
      </View>
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      {isEditing && (
        <KQTouchableOpacity aria-label={`移除${text}`} hitSlop={30} style={styles.remove} onPress={onRemovePress}>
          <Image source={images.icToolRemove} style={styles.mark} />
        </KQTouchableOpacity>
      )}
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  cell: { width: AB_ITEM_SIZE, height: AB_ITEM_SIZE, alignItems: 'center' },
  tile: { borderRadius: 4, backgroundColor: '#F8F8F8' },
  iconBox: { height: AB_ITEM_SIZE - 32, justifyContent: 'center' },
  icon: { width: 40, height: 30 },
  text: { fontSize: 13, color: '#666666' },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 20,
    height: 20,
    justifyContent: 'center',
    alignItems: 'center',
  },
  mark: { width: 12, height: 12 },
})
