/*
 * Draws a spinner on a dark, blurred box, with a text below it if the message isn't empty. The
 * caller's style comes last and can override that of the box.
 */
import { BlurView } from 'expo-blur'
import { StyleSheet, View } from 'react-native'
import { KQIndicator } from '@/components/KQIndicator'
import type { OverlayLoadingOptions } from '@/platform/overlay'
import { colors } from '@/res'
import { Text } from '../basics'

export function LoadingForOverlay({ message, style }: OverlayLoadingOptions) {
  return (
    <View style={[styles.box, style]}>
      {/* Without the blur, the text behind the box would make the message hard to read. */}
      <BlurView tint="dark" intensity={30} style={StyleSheet.absoluteFill} />
      <KQIndicator size="large" color={colors.white} />
      {message ? <Text style={styles.message}>{message}</Text> : null}
    </View>
  )
}

/**
 * The blur fills the box as a child, so without the hidden overflow its square corners would show
 * beyond the rounded ones.
 */
const styles = StyleSheet.create({
  box: {
    minWidth: 96,
    padding: 20,
    alignItems: 'center',
    backgroundColor: '#00000088',
    borderRadius: 4,
    overflow: 'hidden',
  },
  message: { marginTop: 12, fontSize: 12, color: colors.white, textAlign: 'center' },
})
