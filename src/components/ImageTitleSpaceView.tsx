/*
 * Draws a pressable picture with a text beside it, above it or below it. The chosen side is looked
 * up in a table that gives the flex direction and the margin of the text that faces the picture.
 * The picture comes first in the tree in each case; only the direction moves it.
 */
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { colors } from '@/res'
import { Image, Text } from './basics'
import { KQTouchableOpacity } from './KQTouchableOpacity'

/** The side of the text on which the picture stands. */
export const EdgeInsetsStyle = {
  EdgeInsetsStyleTop: 'TOP',
  EdgeInsetsStyleLeft: 'LEFT',
  EdgeInsetsStyleBottom: 'BOTTOM',
  EdgeInsetsStyleRight: 'RIGHT',
} as const
export type EdgeInsetsStyle = (typeof EdgeInsetsStyle)[keyof typeof EdgeInsetsStyle]

/**
 * The margin must lie on the side where the picture stands. RIGHT with a space of 6 gives
 * row-reverse and a marginRight of 6 on the text.
 */
const LAYOUTS = {
  TOP: { direction: 'column', gap: 'marginTop' },
  LEFT: { direction: 'row', gap: 'marginLeft' },
  BOTTOM: { direction: 'column-reverse', gap: 'marginBottom' },
  RIGHT: { direction: 'row-reverse', gap: 'marginRight' },
} as const

type ImageTitleSpaceViewProps = {
  insetsStyle?: EdgeInsetsStyle
  imageSource?: ImageSourcePropType
  text?: string
  space?: number
  imageStyle?: StyleProp<ImageStyle>
  textStyle?: StyleProp<TextStyle>
  activeOpacity?: number
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

export function ImageTitleSpaceView({
  insetsStyle = 'LEFT',
  imageSource,
  text,
  space = 2,
  imageStyle,
  textStyle,
  activeOpacity,
  onPress,
  style,
}: ImageTitleSpaceViewProps) {
  // Direction and gap are placed after the caller's styles, so style and textStyle cannot override
  // them.
  const { direction, gap } = LAYOUTS[insetsStyle]
  return (
    <KQTouchableOpacity
      activeOpacity={activeOpacity}
      onPress={onPress}
      style={[styles.root, style, { flexDirection: direction }]}
    >
      <Image source={imageSource} resizeMode="contain" style={[styles.image, imageStyle]} />
      <Text style={[styles.text, textStyle, { [gap]: space }]}>{text}</Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  root: { justifyContent: 'center', alignItems: 'center' },
  image: { width: 12, height: 12 },
  text: { fontSize: 10, color: colors.white },
})
