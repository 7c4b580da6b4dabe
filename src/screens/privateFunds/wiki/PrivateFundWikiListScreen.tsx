/*
 * Lists a category's articles page by page and opens the one that is pressed. LoadMoreList drives
 * the loading: it calls `load` with the page it wants, and this screen adds the category from its
 * route params. Each row hands its title and id to the detail screen, and the title of this screen
 * comes from its opener too.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestWikiArticleList } from '@/core/requests/wiki'
import { colors, gradients } from '@/res'
import { PRIVATE_FUND_WIKI_LIST, type PrivateFundWikiListParams, pushToWikiDetailScreen } from './privateWikiRoute'

/** The articles of one category. */
function PrivateFundWikiListScreen({ navigation, route }: ScreenProps<PrivateFundWikiListParams>) {
  const { title, categoryId } = route.params
  // The list counts in numbers but the request takes strings, hence the conversion. The page size
  // is the 20 set on the list below.
  const load = ({ pageToLoad, pageSize }: PageLoad) =>
    requestWikiArticleList(categoryId, String(pageToLoad), String(pageSize))
  // The badge needs `commend` to be the number 1; a string "1" would not show it. Author and date
  // are joined by a space, and trim removes that space when one of them is an empty string.
  return (
    <Scaffold titleBar={{ title, bottomLine: true }}>
      <LoadMoreList
        addBottomLine
        onLoad={load}
        pageSize={20}
        keyExtractor={({ articleId }) => articleId}
        ItemSeparatorComponent={Divider}
        renderFlatItem={({ item: { articleId, articleTitle, author, pubdate, commend } }) => (
          <KQTouchableOpacity
            activeOpacity={0.6}
            style={styles.row}
            onPress={() => pushToWikiDetailScreen(navigation, { title: articleTitle, articleId })}
          >
            <View style={styles.heading}>
              {commend === 1 && <Text style={styles.pinned}>置顶</Text>}
              <Text numberOfLines={1} style={styles.title}>
                {articleTitle}
              </Text>
            </View>
            <Text numberOfLines={1} style={styles.source}>
              {`${author} ${pubdate}`.trim()}
            </Text>
          </KQTouchableOpacity>
        )}
      />
    </Scaffold>
  )
}

/**
 * The badge needs `overflow: 'hidden'` for its rounded corners, as iOS doesn't clip a text's
 * background otherwise. The title's `flex: 1` gives it the width the badge leaves, so a long title
 * is cut off instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingVertical: 14 },
  heading: { flexDirection: 'row', alignItems: 'center' },
  pinned: {
    marginRight: 8,
    paddingHorizontal: 5,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: colors.title,
    backgroundColor: gradients.primary[1],
  },
  title: { flex: 1, fontSize: 16, lineHeight: 24, color: colors.title },
  source: { marginTop: 4, fontSize: 12, lineHeight: 18, fontVariant: ['tabular-nums'], color: colors.contentLight },
})

export const STACK_CONFIG = { name: PRIVATE_FUND_WIKI_LIST, component: PrivateFundWikiListScreen }
