import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { DefaultIcon } from '@/components/DefaultIcon'
import { colors, dimensions, texts } from '@/res'

/** What a list or chart without rows shows. */
export function Empty({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.root, style]}>
      <DefaultIcon type="no-data" />
      <Text style={styles.text}>{texts.defaultNoData}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  root: { height: dimensions.sh * 0.7, justifyContent: 'center', alignItems: 'center' },
  text: { marginTop: 14, fontSize: 14, color: colors.empty, textAlign: 'center' },
})
