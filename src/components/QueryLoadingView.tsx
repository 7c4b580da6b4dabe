/*
 * Centres a loading indicator across the full width, with an optional text.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors } from '@/res'
import { KQIndicatorWrapper } from './KQIndicatorWrapper'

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
 * The transparent background lets whatever lies behind show through, unless indicatorWrapperStyle,
 * which is applied later, sets another one.
 */
const styles = StyleSheet.create({
  view: { width: '100%', alignItems: 'center', paddingBottom: 12 },
  indicator: { backgroundColor: colors.transparent },
})
