import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { useRootSelector } from '@/core/store/hooks'
import { colors, dimensions, stylez } from '@/res'
import { pushToSystemUpgradeDetailScreen } from './maintenanceRoute'

type Props = { style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> }

/** Announces maintenance while the app keeps working; takes no room when there is nothing to say. */
export function ServerMaintainingTipView({ style, textStyle }: Props) {
  const navigation = useNavigation<Navigation>()
  const tip = useRootSelector((state) => state.serverMaintainingMessages?.tipMessage)
  if (!tip) return null
  return (
    <View style={[styles.strip, style]}>
      <KQTouchableOpacity
        style={styles.card}
        hitSlop={dimensions.hitSlop}
        onPress={() => pushToSystemUpgradeDetailScreen(navigation)}
      >
        <Text numberOfLines={5} style={[styles.tip, textStyle]}>
          {tip}
        </Text>
        <Text style={[styles.tip, textStyle, stylez.colorPrimary]}>[查看详情]</Text>
      </KQTouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { width: dimensions.sw, alignItems: 'center' },
  card: {
    marginTop: 8,
    marginHorizontal: dimensions.h,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  tip: {
    paddingHorizontal: 12,
    color: '#5F687D',
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'justify',
    textAlignVertical: 'center',
  },
})
