import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { QueryFlashList } from '@/components/lists/QueryFlashList'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type AcquisitionArticle, useQueryArticleList } from '@/core/requests/guestArticles'
import { countReading } from '@/core/requests/materialRecord'
import { getWeekBuyMediaTime2 } from '@/platform/dates'
import { colors, dimensions } from '@/res'
import { ArticleItem } from './ArticleItem'
import { dataTransformer, stickyHeaderIndicesGenerater } from './articleDays'
import { pushToGuestArticleDetailScreen } from './guestArticleDetailRoute'
import { GUEST_ARTICLE_LIST } from './guestArticleListRoute'
import { shareArticle } from './shareArticle'

/** Articles to share with friends, grouped by day. */
function GuestArticleListScreen({ navigation }: ScreenProps) {
  const list = useQueryArticleList()
  const sheet = useRef<ShareModalHandle>(null)

  const open = ({ articleId }: AcquisitionArticle) => {
    countReading(articleId, '4')
    pushToGuestArticleDetailScreen(navigation, { articleId })
  }
  return (
    <Scaffold titleBar={{ title: '获客文章' }} modals={<ShareModal ref={sheet} />}>
      {/* When the next page fails, the articles stay and the end of the list offers to try again. */}
      <QueryContainer result={[list]} ignoreResult={list.data !== undefined}>
        <QueryFlashList
          result={list}
          dataTransformer={dataTransformer}
          stickyHeaderIndicesGenerater={stickyHeaderIndicesGenerater}
          getItemType={(entry) => (typeof entry === 'string' ? 'sectionHeader' : 'row')}
          keyExtractor={(entry, index) => (typeof entry === 'string' ? entry : `${entry.articleId}-${index}`)}
          renderItem={({ item }) =>
            typeof item === 'string' ? (
              <ArticleSectionHeader dateStr={item} />
            ) : (
              <ArticleItem
                article={item}
                onPress={() => open(item)}
                onSharePress={() => void shareArticle(sheet.current, item, '一键获客')}
              />
            )
          }
        />
      </QueryContainer>
    </Scaffold>
  )
}

const ArticleSectionHeader = ({ dateStr }: { dateStr: string }) => (
  <Text style={styles.day}>
    {dateStr} {getWeekBuyMediaTime2(dateStr)}
  </Text>
)

const styles = StyleSheet.create({
  day: {
    width: dimensions.sw,
    height: 36,
    paddingHorizontal: dimensions.h,
    fontSize: 13,
    lineHeight: 36,
    color: colors.contentLight,
    backgroundColor: colors.background,
  },
})

export const STACK_CONFIG = { name: GUEST_ARTICLE_LIST, component: GuestArticleListScreen }
