import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { colors } from '@/res'
import { assitants } from '../assistant/assitants'

/** A message of the assistant's. */
export function SystemTextView({ data, style }: { data: { text?: string }; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.bubble, style]}>
      <Text style={styles.text}>{data.text}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: assitants.bgWidth,
    marginLeft: assitants.h,
    paddingHorizontal: assitants.h,
    paddingVertical: 11,
    borderRadius: assitants.bgRadius,
    backgroundColor: colors.white,
  },
  text: { fontSize: 16, lineHeight: 24, color: colors.title },
})
