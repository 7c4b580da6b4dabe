import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions } from '@/res'

type EmptyOrErrorViewProps = {
  style?: StyleProp<ViewStyle>
  icon?: ImageSourcePropType | null
  text: string
  onPress?: () => void
}

export function EmptyOrErrorView({ style, icon, text, onPress }: EmptyOrErrorViewProps) {
  return (
    <View style={[styles.view, style]}>
      <KQTouchableOpacity activeOpacity={0.6} style={styles.touch} onPress={onPress}>
        {icon && <Image source={icon} style={styles.icon} resizeMode="contain" />}
        <Text style={styles.text}>{text}</Text>
      </KQTouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  view: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    paddingTop: 24,
    paddingBottom: 96,
    paddingHorizontal: (dimensions.sw - 280) / 2,
  },
  touch: { alignItems: 'center' },
  icon: { width: 120, height: 100 },
  text: { paddingTop: 16, fontSize: 16, color: colors.empty, textAlign: 'center' },
})
