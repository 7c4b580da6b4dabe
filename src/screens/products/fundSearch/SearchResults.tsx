import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { type FundListItem, requestSearch } from '@/core/requests/productLists'
import { getColorByValue, getPercentWithSymbol } from '@/platform/fundValues'
import { colors, dimensions, texts } from '@/res'
import { splitAt } from './splitAt'

const MONEY_FUND = '4'

type SearchResultsProps = {
  keyword: string
  /** Highlighted in the rows. */
  typed: string
  onPress: (fund: FundListItem) => void
}

/** The funds found by a search. Another search needs another `key`. */
export function SearchResults({ keyword, typed, onPress }: SearchResultsProps) {
  const [hasOthers, setHasOthers] = useState(false)
  const load = async ({ pageToLoad, pageSize }: PageLoad) => {
    const page = await requestSearch({ page: String(pageToLoad), rows: String(pageSize), keyword })
    if (pageToLoad === 1) setHasOthers(page.hasOthers)
    return page
  }
  return (
    <LoadMoreList
      pageSize={15}
      onLoad={load}
      stateful={{
        // Without "no results" when portfolios or private funds match, which are not listed here.
        ...(!hasOthers && { emptyText: '暂无对应搜索结果', emptyIcon: 'no-search' }),
        errorText: texts.networkErrorToReload,
      }}
      ListHeaderComponent={Caption}
      ItemSeparatorComponent={Separator}
      keyExtractor={({ fundCode }) => fundCode}
      renderFlatItem={({ item }) => <ResultRow fund={item} typed={typed} onPress={onPress} />}
    />
  )
}

const Separator = () => <Divider wingHorizontal={dimensions.h} />
const Caption = () => (
  <>
    <Text style={styles.caption}>基金</Text>
    <Divider />
  </>
)

type ResultRowProps = { fund: FundListItem } & Pick<SearchResultsProps, 'typed' | 'onPress'>

function ResultRow({ fund, typed, onPress }: ResultRowProps) {
  const [rate, label, decimals] =
    fund.fundType === MONEY_FUND
      ? ([fund.sevenDaysAnnualizeReturn, '七日年化收益率', 4] as const)
      : ([fund.oneYearGrowthRate, '近一年收益率', 2] as const)
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={() => onPress(fund)}>
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          <Highlighted text={fund.fundName} part={typed} />
        </Text>
        <Text style={styles.small}>
          <Highlighted text={fund.fundCode} part={typed} />
        </Text>
      </View>
      <View style={styles.figures}>
        <Text style={[styles.rate, { color: getColorByValue(rate) }]}>
          {rate ? getPercentWithSymbol(rate, decimals) : '0.00%'}
        </Text>
        <Text style={styles.small}>{label}</Text>
      </View>
    </KQTouchableOpacity>
  )
}

function Highlighted({ text, part }: { text: string; part: string }) {
  const [before, found, after] = splitAt(text, part)
  return (
    <>
      {before}
      {found !== '' && <Text style={styles.found}>{found}</Text>}
      {after}
    </>
  )
}

const styles = StyleSheet.create({
  caption: { paddingHorizontal: dimensions.h, paddingVertical: 10, fontSize: 14, color: colors.content },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: dimensions.h, paddingVertical: 12 },
  names: { flex: 1, gap: 4 },
  name: { fontSize: 16, lineHeight: 22, color: colors.title },
  small: { fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: colors.content },
  found: { color: colors.primary },
  figures: { alignItems: 'flex-end', gap: 4 },
  rate: { fontSize: 18, lineHeight: 22, fontVariant: ['tabular-nums'] },
})
