import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, images } from '@/res'

export const ShareLink = ({ onPress }: { onPress: () => void }) => (
  <KQTouchableOpacity activeOpacity={0.6} hitSlop={dimensions.hitSlop} style={styles.link} onPress={onPress}>
    <Text style={styles.text}>一键获客</Text>
    <Image source={images.icArticleArrowRight} style={styles.arrow} />
  </KQTouchableOpacity>
)

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: 13, fontWeight: fontWeights.Semibold, color: colors.primary },
  arrow: { width: 11, height: 12 },
})
