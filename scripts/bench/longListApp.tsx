/*
 * Shows the app's LoadMoreList with made-up friends and nothing else around it, so that a
 * measurement concerns the list itself. The rows are made once at the start, and onLoad cuts pages
 * out of them without a network.
 */
import { registerRootComponent } from 'expo'
import { StyleSheet, Text, View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { colors, stylez } from '@/res'
import { LoadMoreList } from '../../src/components/lists/LoadMoreList'

type Friend = { id: string; name: string; amount: number }

/**
 * Fifty pages of 100 cover these exactly: page 50 is the slice from 4900 to 5000 and ends with
 * 好友4999, the name that longList.ts scrolls to.
 */
const rows: Friend[] = Array.from({ length: 5000 }, (_, index) => ({
  id: String(index),
  name: `好友${index}`,
  amount: index * 97,
}))

/** The list that most screens use, with as many rows as a busy advisor has friends. */
registerRootComponent(() => (
  <SafeAreaProvider>
    <View style={stylez.flex1}>
      <LoadMoreList<Friend>
        pageSize={100}
        maxPageNum={50}
        onLoad={async ({ pageToLoad, pageSize }) => ({
          total: rows.length,
          rows: rows.slice((pageToLoad - 1) * pageSize, pageToLoad * pageSize),
        })}
        keyExtractor={({ id }) => id}
        renderFlatItem={({ item }) => (
          <View style={styles.row}>
            <Text style={styles.name}>{item.name}</Text>
            <Text>公募存量：{item.amount.toLocaleString()}</Text>
            <Text>累计收益：{item.amount / 10}</Text>
          </View>
        )}
      />
    </View>
  </SafeAreaProvider>
))

/**
 * May stand below the registration, because rows are drawn only after the promise of onLoad
 * resolves, when this is already set.
 */
const styles = StyleSheet.create({
  row: { padding: 12, gap: 4, borderBottomWidth: 1, borderBottomColor: colors.line },
  name: { fontSize: 17, color: colors.title },
})
