import { StyleSheet, Text, View } from 'react-native'
import { colors } from '@/res/colors'
import { fontWeights } from '@/res/fontWeights'

/** The text over an animation. It isn't part of the animation's file, since it differs from one use to the next. */
export function LottieText({ text }: { text?: string }) {
  if (!text) return null
  return (
    <View style={styles.box} pointerEvents="none">
      <Text style={styles.text} numberOfLines={1} adjustsFontSizeToFit>
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  text: { fontSize: 20, color: colors.white, fontWeight: fontWeights.Semibold },
})
