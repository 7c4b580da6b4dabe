import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, images } from '@/res'

type MoreLinkProps = { label: string; onPress: () => void }

export const MoreLink = ({ label, onPress }: MoreLinkProps) => (
  <KQTouchableOpacity
    aria-label={label}
    activeOpacity={0.6}
    hitSlop={dimensions.hitSlop}
    style={styles.link}
    onPress={onPress}
  >
    <Text style={styles.text}>更多</Text>
    <Image source={images.icArrowRight} tintColor={colors.subtitle} style={styles.arrow} />
  </KQTouchableOpacity>
)

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  text: { fontSize: 13, color: colors.subtitle },
  arrow: { width: 12, height: 12 },
})
