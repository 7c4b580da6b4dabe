import { Pressable, StyleSheet, Text } from 'react-native'
import { colors } from '@/res/colors'

/** Covers a web page that couldn't be loaded. */
export function WebPageError({ onPress }: { onPress: () => void }) {
  return (
    <Pressable role="button" style={styles.error} onPress={onPress}>
      <Text style={styles.text}>网页打开失败，点击重新加载</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  error: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  text: { fontSize: 14, color: colors.content },
})
