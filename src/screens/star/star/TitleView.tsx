/*
 * Draws a centred section title as gradient text with the same line image on both sides, the right
 * one flipped by a negative horizontal scale. The width of 80 is fixed and doesn't follow the
 * length of the text.
 */
import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { LinearGradientText } from '@/components/LinearGradientText'
import { images } from '@/res'

/** A section's title between two fading lines. */
export const TitleView = ({ text }: { text: string }) => (
  <View accessibilityRole="header" aria-label={text} style={styles.row}>
    <Image source={images.icCfgwTitleLine} style={styles.line} />
    <LinearGradientText
      colors={INK}
      text={text}
      textFontSize={18}
      width={80}
      height={30}
      positionX={3}
      positionY={20}
      style={styles.text}
    />
    <Image source={images.icCfgwTitleLine} style={[styles.line, styles.mirrored]} />
  </View>
)

/**
 * Being a module constant, it is ready by the time the component first renders, although it is
 * declared below it.
 */
const INK = [
  { offset: 0, color: '#313345', opacity: 1 },
  { offset: 100, color: '#51546E', opacity: 1 },
]

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  // The letters stand a little high in their box.
  line: { width: 50, height: 1, marginBottom: 3 },
  text: { marginHorizontal: 6 },
  mirrored: { transform: [{ scaleX: -1 }] },
})
