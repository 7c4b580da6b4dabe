/*
 * Shows a scrolling screen with a title and one coloured box that grows in when it is mounted. The
 * caller's style goes to the scroll view itself, while centring and padding apply to its content.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import Animated, { Keyframe } from 'react-native-reanimated'
import { ScrollView, Text } from '@/components/basics'
import { chartColors, stylez } from '@/res'

/**
 * An entering animation runs on mount, so a mere re-render does not play it again.
 */
const growIn = new Keyframe({
  from: { opacity: 0, transform: [{ scale: 0.5 }] },
  to: { opacity: 1, transform: [{ scale: 1 }] },
})

export function DevTemplateRoute({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <ScrollView style={style} contentContainerStyle={styles.content}>
      <Text style={stylez.font16_colorTitle}>模板</Text>
      <Animated.View entering={growIn} style={styles.box} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: 16 },
  box: { width: 250, height: 250, marginTop: 16, borderRadius: 25, backgroundColor: chartColors[0] },
})
