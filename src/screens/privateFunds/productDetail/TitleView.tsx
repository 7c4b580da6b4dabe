/*
 * Draws the heading of a section on the product page, a title with a divider below it. The header
 * role lets screen readers announce the text as a heading.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { colors, dimensions, fontWeights } from '@/res'

export function TitleView({ title }: { title: string }) {
  return (
    <View style={styles.box}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Divider />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.white },
  title: {
    paddingHorizontal: dimensions.h,
    paddingVertical: 14,
    fontSize: 17,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
})
