import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { DefaultIcon } from '@/components/DefaultIcon'
import { Scaffold } from '@/components/Scaffold'
import { colors } from '@/res'

/** For accounts that may not use the app. */
function AuthorityScreen() {
  return (
    <Scaffold style={styles.content}>
      <DefaultIcon type="no-data" />
      <Text style={[styles.text, styles.greeting]}>您好，您暂无访问权限！</Text>
      <Text style={styles.text}>此页面仅对内部人员开放</Text>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 120 },
  text: { color: colors.content, fontSize: 14 },
  // The full-width mark at the end has empty room on its right.
  greeting: { marginTop: 32, marginBottom: 4, marginLeft: 6 },
})

export const STACK_CONFIG = { name: 'Authority', component: AuthorityScreen }
