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

/** What stands where a picture is still on its way. */
export function IconPlaceholder({ style, iconStyle, icon = images.icPlanner }: IconPlaceholderProps) {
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
