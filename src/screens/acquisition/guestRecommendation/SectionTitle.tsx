import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights } from '@/res'
import { MoreMark } from './MoreMark'

type SectionTitleProps = { text: string; onMorePress?: () => void }

export const SectionTitle = ({ text, onMorePress }: SectionTitleProps) => (
  <View style={styles.row}>
    <Text accessibilityRole="header" style={styles.text}>
      {text}
    </Text>
    {onMorePress && (
      <KQTouchableOpacity
        aria-label={`更多${text}`}
        activeOpacity={0.6}
        hitSlop={dimensions.hitSlop}
        onPress={onMorePress}
      >
        <MoreMark />
      </KQTouchableOpacity>
    )}
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: dimensions.h,
  },
  text: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
})
