/*
 * Draws a tinted icon in the middle of a plain box, with a default icon and size that the caller
 * can replace.
 */
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { Image } from '@/components/basics'
import { colors, images } from '@/res'

type IconPlaceholderProps = {
  style?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ImageStyle>
  icon?: ImageSourcePropType
}

/** Takes the place of a picture that is still loading. */
export function IconPlaceholder({ style, iconStyle, icon = images.icPlanner }: IconPlaceholderProps) {
  // The caller's styles come last and override single values: an iconStyle with only a width of 24
  // keeps the height of 48.
  return (
    <View style={[styles.box, style]}>
      <Image source={icon} tintColor={colors.line} resizeMode="contain" style={[styles.icon, iconStyle]} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center', alignItems: 'center', backgroundColor: colors.background },
  icon: { width: 48, height: 48 },
})
