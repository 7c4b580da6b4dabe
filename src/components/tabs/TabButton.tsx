import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors } from '@/res'

type TabButtonProps = {
  icon: ImageSourcePropType
  text: string
  /** The text of the badge at the upper right; without a text there is none. */
  tip?: string
  style?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ImageStyle>
  textStyle?: StyleProp<TextStyle>
  onPress?: () => void
}

export function TabButton({ icon, text, tip, style, iconStyle, textStyle, onPress }: TabButtonProps) {
  return (
    <KQTouchableOpacity style={[styles.root, style]} onPress={onPress}>
      <Image source={icon} resizeMode="contain" style={[styles.icon, iconStyle]} />
      <Text style={[styles.text, textStyle]}>{text}</Text>
      {tip ? (
        <View style={styles.badge}>
          <Text style={styles.tip}>{tip}</Text>
        </View>
      ) : null}
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  root: { justifyContent: 'center', alignItems: 'center' },
  icon: { width: 32, height: 32 },
  text: { marginTop: 8, fontSize: 12, color: colors.white },
  badge: {
    position: 'absolute',
    top: 16,
    right: 0,
    paddingHorizontal: 4,
    paddingVertical: 1,
    backgroundColor: '#C0932E',
    borderRadius: 20,
  },
  tip: { fontSize: 10, color: colors.white },
})
