import { useRef } from 'react'
import { ScrollView } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { Scaffold } from '@/components/Scaffold'
import type { Navigation, ScreenProps } from '@/core/navigation'
import { type DailyRecommendationReply, useQueryDailyRecommendation } from '@/core/requests/dailyRecommendation'
import { countReading } from '@/core/requests/materialRecord'
import { pushToMorningNewsDetailWeb } from '@/web/fixedPages'
import { ArticleItem } from '../guestArticles/ArticleItem'
import { pushToGuestArticleDetailScreen } from '../guestArticles/guestArticleDetailRoute'
import { pushToGuestVideoDetailScreen } from '../guestVideos/guestVideoDetailRoute'
import { pushToGuestVideoListScreen } from '../guestVideos/guestVideoListRoute'
import { pushToPapersScreen } from '../papers/papersRoute'
import { pushToPosterScreen } from '../poster/posterRoute'
import { handleClipboardShareOnPress } from '../sharing/handleClipboardShareOnPress'
import { GUEST_RECOMMENDATION, pushToDailyPosterDetail } from './guestRecommendationRoute'
import { HeaderView, type PickedContent } from './HeaderView'
import { PosterView } from './PosterView'
import { SectionTitle } from './SectionTitle'
import { VideoView } from './VideoView'

/** The material that the company recommends today for winning friends. */
function GuestRecommendationScreen({ navigation }: ScreenProps) {
  const picks = useQueryDailyRecommendation()
  const sheet = useRef<ShareModalHandle>(null)
  const share = (content: PickedContent) =>
    handleClipboardShareOnPress(sheet.current, {
      ...content,
      trackTitle: '一键获客',
      trackPlaceName: '每日推荐',
    })
  return (
    <Scaffold titleBar={{ title: '每日推荐' }} modals={<ShareModal ref={sheet} />}>
      <QueryContainer result={[picks]}>
        {picks.data && (
          <ScrollView>
            <Picks picks={picks.data} navigation={navigation} onShare={share} />
          </ScrollView>
        )}
      </QueryContainer>
    </Scaffold>
  )
}

type PicksProps = {
  picks: DailyRecommendationReply
  navigation: Navigation
  onShare: (content: PickedContent) => void
}

function Picks({ picks, navigation, onShare }: PicksProps) {
  const { hotspotVideoDetail: videos, hotspotArticleDetail: articles } = picks
  const { hotspotPosterDetail: posters, total } = picks.hotspotPosterDetailPageMap
  return (
    <>
      <Divider size="middle" />
      <HeaderView
        paper={picks.morningPaperDetail}
        onMorePress={() => pushToPapersScreen(navigation, { type: 'morning' })}
        onPress={(id) => {
          countReading(id, '1')
          pushToMorningNewsDetailWeb(navigation, { id })
        }}
        onShare={onShare}
      />
      <Divider size="middle" />
      {posters.length > 0 && (
        <>
          <SectionTitle text="获客海报" onMorePress={() => pushToPosterScreen(navigation)} />
          <PosterView
            // The reply is sorted from old to new.
            posters={posters.toReversed()}
            onPress={({ posterId, tagId }, currentIndex) => {
              countReading(posterId, '3')
              pushToDailyPosterDetail(navigation, { total: total || posters.length, TAG_ID: tagId, currentIndex })
            }}
          />
        </>
      )}
      <Divider size="middle" />
      {videos.length > 0 && (
        <>
          <SectionTitle text="热点视频" onMorePress={() => pushToGuestVideoListScreen(navigation)} />
          <VideoView
            videos={videos}
            onPress={({ videoId }) => {
              countReading(videoId, '2')
              pushToGuestVideoDetailScreen(navigation, { videoId })
            }}
            onSharePress={({ videoId: id, videoTitle: title, videoVerbalTrick: clipboardText }) =>
              onShare({ kind: 'video', id, title, clipboardText })
            }
          />
        </>
      )}
      <Divider size="middle" />
      {articles.length > 0 && <SectionTitle text="推荐文章" />}
      {articles.map((article) => {
        const { articleId: id, articleTitle: title, articleVerbalTrick: clipboardText } = article
        return (
          <ArticleItem
            key={id}
            hasShareCount
            article={article}
            onPress={() => {
              countReading(id, '4')
              pushToGuestArticleDetailScreen(navigation, { articleId: id })
            }}
            onSharePress={() => onShare({ kind: 'article', id, title, clipboardText })}
          />
        )
      })}
    </>
  )
}

export const STACK_CONFIG = { name: GUEST_RECOMMENDATION, component: GuestRecommendationScreen }
