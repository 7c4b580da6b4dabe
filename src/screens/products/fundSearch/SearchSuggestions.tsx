import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQIndicator } from '@/components/KQIndicator'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { QueryLabelView } from '@/components/lists/QueryLabelView'
import type { useLoad } from '@/core/useLoad'
import { colors, dimensions, fontWeights, texts } from '@/res'

type SearchSuggestionsProps = {
  hotWords: Pick<ReturnType<typeof useLoad<string[]>>, 'type' | 'data' | 'load'>
  history: string[]
  onChoose: (text: string) => void
  onForget: () => void
}

/** Popular searches and the advisor's own. */
export function SearchSuggestions({ hotWords, history, onChoose, onForget }: SearchSuggestionsProps) {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {hotWords.data?.length !== 0 && (
        <>
          <Text style={styles.title}>热门搜索</Text>
          <View style={styles.words}>
            {hotWords.type === 'loading' && <KQIndicator />}
            {hotWords.type === 'error' && (
              <QueryLabelView text={texts.networkErrorToReload} style={styles.failure} onPress={hotWords.load} />
            )}
            {hotWords.data?.map((word) => (
              <KQTouchableOpacity key={word} activeOpacity={0.6} style={styles.word} onPress={() => onChoose(word)}>
                <Text numberOfLines={1} style={styles.wordText}>
                  {word}
                </Text>
              </KQTouchableOpacity>
            ))}
          </View>
        </>
      )}
      {history.length > 0 && (
        <>
          <View style={styles.historyTitle}>
            <Text style={styles.title}>搜索历史</Text>
            <KQTouchableOpacity activeOpacity={0.6} hitSlop={dimensions.hitSlop} onPress={onForget}>
              <Text style={styles.forget}>清空</Text>
            </KQTouchableOpacity>
          </View>
          {history.map((keyword) => (
            <KQTouchableOpacity key={keyword} activeOpacity={0.6} onPress={() => onChoose(keyword)}>
              <Text numberOfLines={1} style={styles.entry}>
                {keyword}
              </Text>
              <Divider wingRight={dimensions.ht} />
            </KQTouchableOpacity>
          ))}
        </>
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: dimensions.h, paddingBottom: 24 },
  title: { marginVertical: 16, fontSize: 15, fontWeight: fontWeights.Semibold, color: colors.title },
  // Two lines are usual. Their room is kept while they load, so that the history below doesn't move.
  words: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, minHeight: 70, marginBottom: 8 },
  failure: { paddingVertical: 0 },
  word: {
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 15,
  },
  wordText: { fontSize: 13, lineHeight: 16, color: colors.content },
  historyTitle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  forget: { fontSize: 13, color: colors.subtitle },
  entry: { paddingVertical: 13, fontSize: 14, lineHeight: 20, color: colors.content },
})
