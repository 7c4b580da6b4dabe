import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { colors, dimensions, fontWeights, images } from '@/res'

type SmartInvestAdviseProps = { advise?: string; style?: StyleProp<ViewStyle> }

/** Miravo's advice in a box; nothing if there is none. */
export function SmartInvestAdvise({ advise, style }: SmartInvestAdviseProps) {
  if (!advise) return null
  return (
    <View style={[styles.box, style]}>
      <View style={styles.heading}>
        <Image source={images.icVqRobot} style={styles.robot} />
        <Text style={styles.title}>Miravo建议</Text>
      </View>
      <Text style={styles.advise}>{advise}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    marginVertical: 20,
    marginHorizontal: dimensions.h,
    paddingHorizontal: 15,
    paddingTop: 16,
    paddingBottom: 10,
    borderRadius: 4,
    backgroundColor: colors.background,
  },
  heading: { flexDirection: 'row', alignItems: 'center' },
  robot: { width: 28, height: 28, marginRight: 8 },
  title: { fontSize: 15, lineHeight: 24, fontWeight: fontWeights.Bold, color: colors.title },
  advise: { marginTop: 10, fontSize: 15, lineHeight: 21, textAlign: 'justify', color: colors.title },
})
