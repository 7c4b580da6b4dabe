import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { colors, dimensions, fontWeights } from '@/res'

export function SceneTitle({ text }: { text: string }) {
  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {text}
      </Text>
      <Divider />
    </>
  )
}

const styles = StyleSheet.create({
  title: {
    height: 48,
    paddingTop: 16,
    paddingHorizontal: dimensions.h,
    fontSize: 17,
    fontWeight: fontWeights.Bold,
    color: colors.title,
  },
})
