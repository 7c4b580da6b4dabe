/*
 * Centres a loading indicator with an optional text across the full width, and lets the caller
 * adjust the outer view and the indicator separately.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { KQIndicatorWrapper } from '@/components/KQIndicatorWrapper'
import { colors } from '@/res'

type QueryLoadingViewProps = {
  style?: StyleProp<ViewStyle>
  indicatorWrapperStyle?: StyleProp<ViewStyle>
  text?: string
}

export function QueryLoadingView({ style, indicatorWrapperStyle, text }: QueryLoadingViewProps) {
  return (
    <View style={[styles.view, style]}>
      <KQIndicatorWrapper style={[styles.indicator, indicatorWrapperStyle]} text={text} />
    </View>
  )
}

/**
 * No height or flex is set, so the view is as high as its content.
 */
const styles = StyleSheet.create({
  view: { width: '100%', alignItems: 'center', paddingBottom: 12 },
  indicator: { backgroundColor: colors.transparent },
})
