import { type LayoutChangeEvent, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { fontWeights } from '@/res'

type InsurancePlaneTitleViewProps = {
  text: string
  dotBackgroundColor?: string
  onLayout?: (event: LayoutChangeEvent) => void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** The title of a section between two small diamonds, for the dark ground of a result. */
export function InsurancePlaneTitleView({
  text,
  dotBackgroundColor = '#FFE7AF',
  onLayout,
  style,
  textStyle,
}: InsurancePlaneTitleViewProps) {
  const diamond = <View style={[styles.diamond, { backgroundColor: dotBackgroundColor }]} />
  return (
    <View onLayout={onLayout} style={[styles.row, style]}>
      {diamond}
      <Text accessibilityRole="header" style={[styles.title, textStyle]}>
        {text}
      </Text>
      {diamond}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', paddingTop: 48.5, paddingBottom: 24.5 },
  diamond: { width: 5, height: 5, transform: [{ rotate: '45deg' }] },
  title: { marginHorizontal: 10, fontSize: 27, fontWeight: fontWeights.Bold, color: '#FFE7AF' },
})
