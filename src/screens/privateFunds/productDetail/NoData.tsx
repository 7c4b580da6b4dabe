import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { colors, texts } from '@/res'

export const NoData = () => <Text style={styles.text}>{texts.defaultNoData}</Text>

const styles = StyleSheet.create({
  text: { paddingVertical: 48, fontSize: 14, textAlign: 'center', color: colors.empty, backgroundColor: colors.white },
})
