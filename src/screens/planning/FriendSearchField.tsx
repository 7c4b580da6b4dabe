import { StyleSheet } from 'react-native'
import { SimpleInput } from '@/components/SimpleInput'
import { colors, dimensions } from '@/res'

type FriendSearchFieldProps = { value: string; onChangeText: (text: string) => void; placeholder?: string }

export const FriendSearchField = ({ placeholder = '输入手机号/用户名搜索好友', ...props }: FriendSearchFieldProps) => (
  <SimpleInput
    {...props}
    placeholder={placeholder}
    returnKeyType="search"
    style={styles.field}
    inputStyle={styles.text}
  />
)

const styles = StyleSheet.create({
  field: {
    height: 44,
    marginTop: 11,
    marginBottom: 4,
    marginHorizontal: dimensions.h,
    paddingLeft: 20,
    borderRadius: 22,
    backgroundColor: '#F4F7FB',
  },
  text: { fontSize: 16, color: colors.black },
})
