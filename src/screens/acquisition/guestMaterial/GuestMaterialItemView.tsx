import { type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights } from '@/res'

export const ITEM_SPACE = 8
const WIDTH = (dimensions.cw - ITEM_SPACE) / 2
const HEIGHT = (WIDTH * 160) / 343
/** The picture ends above the card's text, which takes the whole width. */
const PICTURE = HEIGHT / 2 + 3

type GuestMaterialItemViewProps = {
  title: string
  desc: string
  icon: ImageSourcePropType
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

export function GuestMaterialItemView({ title, desc, icon, onPress, style }: GuestMaterialItemViewProps) {
  return (
    <KQTouchableOpacity aria-label={`${title}，${desc}`} style={[styles.card, style]} onPress={onPress}>
      <Image source={icon} style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={1} style={styles.desc}>
        {desc}
      </Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    height: HEIGHT,
    marginBottom: 10,
    paddingLeft: 16,
    paddingRight: 8,
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', top: 2, right: 8, width: (PICTURE * 95) / 81, height: PICTURE },
  title: { fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  desc: { marginTop: 7, fontSize: 13, color: colors.content },
})
