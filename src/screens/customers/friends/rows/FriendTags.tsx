import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors } from '@/res'
import type { CustomerListItem } from './customerListItem'

/** The flags that are shown as tags, in this order. */
export type CustomerListFlags = Pick<
  CustomerListItem,
  'canAdjust' | 'idcardFlag' | 'followUpFlag' | 'retrieveFlag' | 'wqytgFlag'
>

const TAGS: [flag: keyof CustomerListFlags, text: string][] = [
  ['canAdjust', '需跟调'],
  ['idcardFlag', '需上传身份证'],
  ['followUpFlag', '待跟进'],
  ['retrieveFlag', '待挽回'],
  ['wqytgFlag', '未签约'],
]

export function FriendTags({ flags }: { flags: Partial<CustomerListFlags> }) {
  return TAGS.filter(([flag]) => flags[flag]).map(([flag, text]) => (
    <View key={flag} style={styles.tag}>
      <Text style={styles.text}>{text}</Text>
    </View>
  ))
}

const styles = StyleSheet.create({
  tag: { marginLeft: 6, paddingHorizontal: 6, paddingVertical: 2, borderRadius: 8, backgroundColor: '#FBF3DF' },
  text: { fontSize: 11, color: colors.primary },
})
