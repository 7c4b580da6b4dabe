/*
 * Draws one tile of the features section: a gradient ground, a picture in the lower right corner,
 * and a title with a short description. The sizes follow from the content width, so that two tiles
 * fit side by side. The tile keeps no state and reports a touch through onPress.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, images } from '@/res'

/**
 * The room left between two tiles in a row. With a content width of 351 a tile is (351 - 8) / 2 =
 * 171.5 wide and 171.5 * 160 / 343 = 80 high, just the height of the picture.
 */
export const ITEM_SPACE = 8
const WIDTH = (dimensions.cw - ITEM_SPACE) / 2
const HEIGHT = (WIDTH * 160) / 343
const PICTURE = { width: 70.5, height: 80 }

/**
 * Gradient colours from left to right. The keys are also the allowed values of the type prop, so a
 * new kind of tile starts with an entry here.
 */
const grounds = {
  insurance: ['#EBF1FD', '#F4F2FC'],
  production: ['#D8F0E7', '#E9F8F4'],
  task: ['#FCEED4', '#FAF6E6'],
} as const

type FeaturesItemViewProps = {
  type: keyof typeof grounds
  title: string
  desc: string
  icon: ImageSourcePropType
  showNewIcon?: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

export function FeaturesItemView({
  type,
  title,
  desc,
  icon,
  showNewIcon = false,
  onPress,
  style,
}: FeaturesItemViewProps) {
  // The ground and the picture are positioned absolutely and come before the texts, so the texts
  // are drawn over them.
  return (
    <KQTouchableOpacity aria-label={`${title}，${desc}`} style={[styles.tile, style]} onPress={onPress}>
      <LinearGradient colors={grounds[type]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.ground} />
      <Image source={icon} style={styles.picture} />
      <View style={styles.titleRow}>
        <Text style={styles.title}>{title}</Text>
        {showNewIcon && <Image source={images.icProductRexTaskNewIcon} style={styles.newIcon} />}
      </View>
      <Text numberOfLines={2} style={styles.desc}>
        {desc}
      </Text>
    </KQTouchableOpacity>
  )
}

/**
 * The description's right margin is 70.5 - 10 = 60.5. With the tile's padding of 8 it ends 68.5
 * from the edge, so it may reach 2 into the picture's box.
 */
const styles = StyleSheet.create({
  tile: {
    width: WIDTH,
    height: HEIGHT,
    marginBottom: 10,
    paddingLeft: 16,
    paddingRight: 8,
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  picture: { position: 'absolute', right: 0, bottom: 0, ...PICTURE },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  newIcon: { width: 30, height: 13, marginLeft: 2, transform: [{ translateY: -6.5 }] },
  // On a phone 360 wide six characters fit into a line, so the week's keyword goes into the second one.
  desc: { marginTop: 7, marginRight: PICTURE.width - 10, fontSize: 13, color: colors.content },
})
