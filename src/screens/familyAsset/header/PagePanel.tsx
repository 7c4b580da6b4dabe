/*
 * Lays a page's content over a gradient and a picture at the top of a rounded panel. Both are
 * placed absolutely and come before the children, so they take no space and are drawn behind them.
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Image } from '@/components/basics'
import { colors, dimensions, images } from '@/res'

/** The page's content, on a panel that overlaps the picture above it and reaches down to the end of the screen. */
export function PagePanel({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  // Without a bottom inset, 30 is used instead. The caller's style comes last and can override
  // this.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.panel, { paddingBottom: bottom || 30 }, style]}>
      <LinearGradient colors={['#98B7FF', '#C9D6F5', colors.grey100]} style={styles.light} />
      <Image source={images.icAccountThemeCardBg} style={styles.light} />
      {children}
    </View>
  )
}

/**
 * Hiding the overflow cuts the light to the round corners. Growing only has an effect in a parent
 * with height to spare.
 */
const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: colors.grey100,
  },
  light: { position: 'absolute', top: 0, left: 0, width: dimensions.sw, height: (dimensions.sw * 100) / 375 },
})
