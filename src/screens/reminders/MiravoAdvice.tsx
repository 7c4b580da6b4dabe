import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, fontWeights, images } from '@/res'

type MiravoAdviceProps = {
  text: string
  /** The banner under the advice. */
  banner: { source: ImageSourcePropType; label: string; width: number; height: number; onPress: () => void }
}

export function MiravoAdvice({ text, banner }: MiravoAdviceProps) {
  const { source, label, width, height, onPress } = banner
  return (
    <>
      <View style={styles.head}>
        <Image source={images.icPlanRobotNew} style={styles.robot} />
        <Text style={styles.title}>Miravo建议</Text>
      </View>
      <Text style={styles.text}>{text}</Text>
      <KQTouchableOpacity accessibilityLabel={label} activeOpacity={0.8} style={styles.banner} onPress={onPress}>
        <Image source={source} resizeMode="contain" style={{ width, height }} />
      </KQTouchableOpacity>
    </>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  robot: { width: 24, height: 24 },
  title: { marginLeft: 8, fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  text: { marginTop: 10, fontSize: 14, lineHeight: 22, color: colors.content },
  banner: { alignSelf: 'center', marginTop: 12 },
})
