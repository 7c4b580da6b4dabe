import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { LostWarningOverview } from '@/core/requests/lifecycle'
import { colors, dimensions, fontWeights, images } from '@/res'
import { WarningFigures } from './WarningFigures'

type EarlyWarningPanelProps = {
  warning: LostWarningOverview | null
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

export function EarlyWarningPanel({ warning, onPress, style }: EarlyWarningPanelProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={style} onPress={onPress}>
      <View style={styles.titleRow}>
        <Text style={styles.title}>好友流失预警</Text>
        <Image source={images.icArrowRight} style={styles.arrow} />
      </View>
      <WarningFigures warning={warning} />
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 19,
    marginBottom: 22,
    marginHorizontal: dimensions.h,
  },
  title: { flex: 1, fontSize: 20, lineHeight: 28, fontWeight: fontWeights.Bold, color: colors.title },
  arrow: { width: 20, height: 20, tintColor: '#C3C3C3' },
})
