import { useRef } from 'react'
import { ScrollView } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { QueryContainer } from '@/components/QueryContainer'
import { Scaffold } from '@/components/Scaffold'
import { ShareModal, type ShareModalHandle } from '@/components/ShareModal'
import type { Navigation, ScreenProps } from '@/core/navigation'
import { type DailyRecommendation, useQueryDailyRecommendation } from '@/core/requests/dailyRecommendation'
import { type MaterialType, readMaterialRecord } from '@/core/requests/materialRecord'
import { pushToMorningNewsDetailWeb } from '@/web/fixedPages'
import { ArticleItem } from '../guestArticles/ArticleItem'
import { pushToGuestArticleDetailScreen } from '../guestArticles/guestArticleDetailRoute'
import { pushToGuestVideoDetailScreen } from '../guestVideos/guestVideoDetailRoute'
import { pushToGuestVideoListScreen } from '../guestVideos/guestVideoListRoute'
import { pushToPapersScreen } from '../papers/papersRoute'
import { pushToPosterScreen } from '../poster/posterRoute'
import { type ClipboardShareParams, handleClipboardShareOnPress } from '../sharing/handleClipboardShareOnPress'
import { GUEST_RECOMMENDATION, pushToDailyPosterDetail } from './guestRecommendationRoute'
import { MorningPaper } from './MorningPaper'
import { PosterStrip } from './PosterStrip'
import { SectionTitle } from './SectionTitle'
import { VideoCards } from './VideoCards'

/** What the company picked today to win friends with. */
function GuestRecommendationScreen({ navigation }: ScreenProps) {
  const picks = useQueryDailyRecommendation()
  const sheet = useRef<ShareModalHandle>(null)
  const share = (content: ClipboardShareParams) =>
    void handleClipboardShareOnPress(sheet.current, content, { click_title: '一键获客', place_name: '每日推荐' })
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
  picks: DailyRecommendation
  navigation: Navigation
  onShare: (content: ClipboardShareParams) => void
}

function Picks({ picks, navigation, onShare }: PicksProps) {
  const { hotspotVideoDetail: videos, hotspotArticleDetail: articles } = picks
  const { hotspotPosterDetail: posters, total } = picks.hotspotPosterDetailPageMap
  return (
    <>
      <Divider size="middle" />
      <MorningPaper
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
          <PosterStrip
            // The newest comes last.
            posters={posters.toReversed()}
            onPress={({ posterId, tagId }, currentIndex) => {
              countReading(posterId, '3')
              pushToDailyPosterDetail(navigation, { total, TAG_ID: tagId, currentIndex })
            }}
          />
        </>
      )}
      <Divider size="middle" />
      {videos.length > 0 && (
        <>
          <SectionTitle text="热点视频" onMorePress={() => pushToGuestVideoListScreen(navigation)} />
          <VideoCards
            videos={videos}
            onPress={({ videoId }) => {
              countReading(videoId, '2')
              pushToGuestVideoDetailScreen(navigation, { videoId })
            }}
            onSharePress={({ videoId: id, videoTitle: title, videoVerbalTrick: words }) =>
              onShare({ kind: 'video', id, title, words })
            }
          />
        </>
      )}
      <Divider size="middle" />
      {articles.length > 0 && <SectionTitle text="推荐文章" />}
      {articles.map((article) => {
        const { articleId: id, articleTitle: title, articleVerbalTrick: words } = article
        return (
          <ArticleItem
            key={id}
            hasShareCount
            article={article}
            onPress={() => {
              countReading(id, '4')
              pushToGuestArticleDetailScreen(navigation, { articleId: id })
            }}
            onSharePress={() => onShare({ kind: 'article', id, title, words })}
          />
        )
      })}
    </>
  )
}

function countReading(tuijianId: string, materialType: MaterialType) {
  readMaterialRecord({ tuijianId, materialType }).catch(() => {}) // only counted
}

export const STACK_CONFIG = { name: GUEST_RECOMMENDATION, component: GuestRecommendationScreen }
