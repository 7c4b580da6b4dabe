import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { handleHtmlContent } from '@/components/handleHtmlContent'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQImage } from '@/components/media/KQImage'
import type { AcquisitionArticle } from '@/core/requests/guestArticles'
import { colors, dimensions, fontWeights, images } from '@/res'
import { ShareLink } from '../sharing/ShareLink'

type ArticleItemProps = {
  article: Pick<AcquisitionArticle, 'articleTitle' | 'articleBrief' | 'img'> & Partial<AcquisitionArticle>
  /** Shows the number of shares instead of the article's topics. */
  hasShareCount?: boolean
  onPress: () => void
  onSharePress: () => void
}

export function ArticleItem({ article, hasShareCount, onPress, onSharePress }: ArticleItemProps) {
  const { articleTitle, articleBrief, img, categoryName = '', topicName = '', articleShareNum = 0 } = article
  return (
    <KQTouchableOpacity style={styles.row} onPress={onPress}>
      {categoryName !== '' && (
        <View style={styles.categories}>
          {namesIn(categoryName).map((name) => (
            <Text key={name} style={styles.category}>
              {name}
            </Text>
          ))}
        </View>
      )}
      <Text numberOfLines={2} style={styles.title}>
        {articleTitle}
      </Text>
      <View style={styles.middle}>
        <Text numberOfLines={3} style={styles.brief}>
          {handleHtmlContent({ htmlContent: articleBrief })}
        </Text>
        <KQImage path={img} emptySource={images.icPlaceholderBanner} style={styles.picture} />
      </View>
      <View style={styles.foot}>
        <View style={styles.topics}>
          {hasShareCount && <Text style={styles.count}>{articleShareNum}次分享</Text>}
          {namesIn(topicName).map((name) => (
            <Text key={name} numberOfLines={1} style={styles.topic}>
              #{name}
            </Text>
          ))}
        </View>
        <ShareLink onPress={onSharePress} />
      </View>
    </KQTouchableOpacity>
  )
}

const namesIn = (names: string) => [...new Set(names.split(',').filter(Boolean))]

const styles = StyleSheet.create({
  row: {
    padding: dimensions.h,
    paddingTop: 14,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  categories: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginBottom: 8 },
  category: {
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 11,
    color: colors.white,
    backgroundColor: colors.primary,
  },
  title: { fontSize: 17, lineHeight: 24, fontWeight: fontWeights.Semibold, color: colors.title },
  middle: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 8 },
  brief: { flex: 1, fontSize: 14, lineHeight: 22, color: colors.contentLight },
  picture: { width: 108, height: 72, borderRadius: 4 },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: 10 },
  topics: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginRight: 12 },
  count: { fontSize: 12, color: colors.subtitle },
  topic: {
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    color: colors.primary,
    backgroundColor: `${colors.gold}1A`,
  },
})
