/*
 * Offers a link to a list of test accounts and hands the chosen one to the form. `ACCOUNTS` is
 * read once, when the module loads; outside development it is empty, and then no link is rendered.
 * `open` shows the list over the screen, and a press on a row goes through `choose`, which closes
 * the list before it calls `onChoose`.
 */
import { Keyboard, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { formatMobilePhone } from '@/platform/formatters'
import { dismissAppElement, showAppElement } from '@/platform/overlay'
import { colors, dimensions } from '@/res'

/**
 * The shape that each entry of the JSON list needs. `desc` is only shown in the list and isn't
 * passed on.
 */
type Account = { username: string; password: string; desc: string }
type Props = { onChoose: (account: { phone: string; password: string }) => void }

/** Accounts to try the app with, from EXPO_PUBLIC_DEV_ACCOUNTS, a list as JSON. */
const ACCOUNTS: Account[] = __DEV__ ? JSON.parse(process.env.EXPO_PUBLIC_DEV_ACCOUNTS || '[]') : []

/** Fills the form in while the app is being developed. */
export function DevAccounts({ onChoose }: Props) {
  if (ACCOUNTS.length === 0) return null
  const choose = ({ username, password }: Account) => {
    dismissAppElement()
    // The form holds the phone number as shown, with blanks between the groups, so the bare
    // username is formatted first.
    onChoose({ phone: formatMobilePhone(username), password })
  }
  const open = () => {
    Keyboard.dismiss()
    showAppElement({ element: <AccountList onChoose={choose} />, opacity: 0.4, dissmissOnBackdropPress: true })
  }
  return (
    <KQTouchableOpacity onPress={open} style={styles.link}>
      <Text style={styles.linkText}>测试账号</Text>
    </KQTouchableOpacity>
  )
}

/**
 * `username` is the key of a row, so no two accounts may share one.
 */
function AccountList({ onChoose }: { onChoose: (account: Account) => void }) {
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{'开发者测试账号\n(仅开发模式显示，点击可快速输入)'}</Text>
      {ACCOUNTS.map((account) => (
        <KQTouchableOpacity key={account.username} onPress={() => onChoose(account)} style={styles.row}>
          <Text style={styles.account}>{`${account.username} (${account.desc})`}</Text>
        </KQTouchableOpacity>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  link: { marginTop: 16, alignSelf: 'center' },
  linkText: { color: colors.contentLight, fontSize: 12 },
  card: { width: dimensions.sw - 72, padding: 16, borderRadius: 8, backgroundColor: colors.white },
  title: { marginBottom: 8, color: colors.content, fontSize: 14, textAlign: 'center' },
  row: { paddingVertical: 10 },
  account: { color: colors.title, fontSize: 16, fontFamily: 'monospace' },
})
