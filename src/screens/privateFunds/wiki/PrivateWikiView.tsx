/*
 * Draws an article as a row with its title and date on the left and a picture on the right, and
 * opens the detail screen when pressed. The caller decides on the line below and on outer spacing,
 * so the row needs no knowledge of its place in the list.
 */
import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQImage } from '@/components/media/KQImage'
import type { Navigation } from '@/core/navigation'
import type { WikiArticle } from '@/core/requests/wiki'
import { dateToUnixTimestamp, timestampToDate } from '@/platform/dates'
import { dimensions, fontWeights, images } from '@/res'
import { night } from '../night'
import { pushToWikiDetailScreen } from './privateWikiRoute'

type PrivateWikiViewProps = { article: WikiArticle; showLine: boolean; style?: StyleProp<ViewStyle> }

/** An article in a list on a dark page. */
export function PrivateWikiView({ article, showLine, style }: PrivateWikiViewProps) {
  // This is no screen and gets no navigation prop, so it takes the navigation from the context and
  // must be rendered inside a navigator.
  const navigation = useNavigation<Navigation>()
  // The content goes along to the detail screen as `htmlContent`, besides the title and id that
  // the wiki's own lists pass.
  const { articleId, articleTitle, content, pubdate, picture_small } = article
  // Only an empty date string leaves the date out. Otherwise the date is turned into a timestamp
  // and formatted again, so that rows look alike whatever form the server's date had. The
  // picture's placeholder also serves when there is no path.
  return (
    <View style={style}>
      <KQTouchableOpacity
        activeOpacity={0.95}
        style={styles.row}
        onPress={() => pushToWikiDetailScreen(navigation, { title: articleTitle, articleId, htmlContent: content })}
      >
        <View style={styles.texts}>
          <Text style={styles.title}>{articleTitle}</Text>
          {pubdate !== '' && (
            <Text style={styles.date}>{timestampToDate(dateToUnixTimestamp(pubdate), 'yyyy-MM-dd hh:mm')}</Text>
          )}
        </View>
        <KQImage
          path={picture_small}
          emptySource={images.icPlaceholderBanner}
          placeholder={images.icPlaceholderBanner}
          resizeMode="cover"
          style={styles.picture}
        />
      </KQTouchableOpacity>
      {showLine && <View style={styles.line} />}
    </View>
  )
}

/**
 * The picture keeps its 120 by 80, and the texts take the remaining width. In a row 390 wide that
 * is 390 - 28 - 120 - 12 = 230. With a short title, `space-between` puts the date at the bottom,
 * level with the picture's lower edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 14 },
  texts: { flex: 1, justifyContent: 'space-between', marginRight: 12 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: fontWeights.Semibold, color: '#F3E3B6' },
  date: { marginTop: 8, fontSize: 12, fontVariant: ['tabular-nums'], color: 'rgba(255, 255, 255, 0.5)' },
  picture: { width: 120, height: 80, borderRadius: 6 },
  line: { marginHorizontal: 14, borderTopWidth: dimensions.hair, borderTopColor: night.line },
})
