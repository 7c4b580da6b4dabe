import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { colors, images } from '@/res'

/** Marks a row that opens the whole list. */
export const MoreMark = () => (
  <View style={styles.mark}>
    <Text style={styles.text}>更多</Text>
    <Image source={images.icArrowRight} tintColor={colors.subtitle} style={styles.arrow} />
  </View>
)

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: 2, marginLeft: 'auto' },
  text: { fontSize: 13, color: colors.subtitle },
  arrow: { width: 12, height: 12 },
})
