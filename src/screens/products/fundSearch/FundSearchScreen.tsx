import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { SearchBar } from '@/components/SearchBar'
import { useDebounced } from '@/components/useDebounced'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { type FundListItem, requestHotSearch } from '@/core/requests/productLists'
import { useLogin } from '@/core/store/hooks'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions } from '@/res'
import { pushToSingleFundDetailScreen } from '@/screens/fundDetail/fundDetailRoute'
import { FUND_SEARCH, type FundSearchRouteParams } from './fundSearchRoute'
import { SearchResults } from './SearchResults'
import { SearchSuggestions } from './SearchSuggestions'
import { forgetSearches, forgetSpelling, isWordChosen, readSearchHistory, rememberSearch } from './searchHistory'

/** The search begins when nothing was typed for this time, in milliseconds. */
const PAUSE = 800

function FundSearchScreen({ navigation, route }: ScreenProps<FundSearchRouteParams | undefined>) {
  const { userId } = useLogin()
  const [text, setText] = useState('')
  const [search, setSearch] = useState({ number: 0, keyword: '' })
  const [history, setHistory] = useState<string[]>([])
  const hotWords = useLoad(requestHotSearch)

  const searchLater = useDebounced((keyword: string) => {
    setSearch({ number: search.number + 1, keyword })
    void rememberSearch(userId, keyword).then(setHistory)
  }, PAUSE)
  const change = (typed: string) => {
    const newText = typed.replaceAll('*', '').trimStart()
    setText(newText)
    if (isWordChosen(text, newText)) void forgetSpelling(userId, text, newText).then(setHistory)
    if (newText) return searchLater(newText.trimEnd())
    searchLater.cancel()
    setSearch({ ...search, keyword: '' })
  }

  const begin = useEffectEvent(() => change(route.params?.vqKeyWord ?? ''))
  useEffect(() => begin(), [])
  useEffect(() => void readSearchHistory(userId).then(setHistory), [userId])

  const openFund = ({ fundName, fundCode }: FundListItem) =>
    pushToSingleFundDetailScreen(navigation, { fundName, fundCode })
  return (
    <Scaffold
      titleBarElement={
        <View style={styles.bar}>
          <SearchBar placeholder="搜索基金名称/代码" value={text} onChangeText={change} style={styles.field} />
          <KQTouchableOpacity activeOpacity={0.6} style={styles.cancel} onPress={() => closeScreen(navigation)}>
            <Text style={styles.cancelText}>取消</Text>
          </KQTouchableOpacity>
        </View>
      }
    >
      <Divider />
      {text === '' && (
        <SearchSuggestions
          hotWords={hotWords}
          history={history}
          onChoose={change}
          onForget={() => void forgetSearches(userId).then(setHistory)}
        />
      )}
      {text !== '' && search.keyword === '' && <StatefulContainer type="loading" />}
      {search.keyword !== '' && (
        <SearchResults key={search.number} keyword={search.keyword} typed={text.trimEnd()} onPress={openFund} />
      )}
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingTop: dimensions.statusBarHeight },
  field: { flex: 1, paddingRight: 0 },
  cancel: { height: 44, justifyContent: 'center', paddingHorizontal: dimensions.h },
  cancelText: { fontSize: 15, color: colors.title },
})

export const STACK_CONFIG = { name: FUND_SEARCH, component: FundSearchScreen }
