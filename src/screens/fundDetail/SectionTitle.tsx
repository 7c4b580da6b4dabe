/*
 * Draws a section's heading in a band 50 high; the line height equals the height, which centres
 * the text vertically without a wrapper.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { colors, dimensions, fontWeights } from '@/res'

export function SectionTitle({ text }: { text: string }) {
  return <Text style={styles.title}>{text}</Text>
}

const styles = StyleSheet.create({
  title: {
    height: 50,
    lineHeight: 50,
    paddingHorizontal: dimensions.h,
    fontSize: 18,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
})
