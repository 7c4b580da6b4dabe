import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type AcquisitionArticle, useQueryArticleDetail } from '@/core/requests/guestArticles'
import { trackContentShareEvent } from '@/platform/trackers'
import { colors, fontWeights } from '@/res'
import { pushToWebScreen } from '@/web/webRoute'
import { ImageViewerModal, type PictureViewerHandle } from '../pictureViewer/ImageViewerModal'
import { ButtonPair } from '../sharing/ButtonPair'
import { AutoHeightHtmlWebview } from './AutoHeightHtmlWebview'
import {
  GUEST_ARTICLE_DETAIL,
  type GuestArticleDetailParams,
  pushToGuestArticleShareScreen,
} from './guestArticleDetailRoute'
import { shareArticle } from './shareArticle'

/** An article, which can be shared as a page or as a picture. */
function GuestArticleDetailScreen({ navigation, route: { params } }: ScreenProps<GuestArticleDetailParams>) {
  const detail = useQueryArticleDetail({ articleId: params.articleId })
  const sheet = useRef<ShareModalHandle>(null)
  const viewer = useRef<PictureViewerHandle>(null)

  const sharePicture = (detailData: AcquisitionArticle) => {
    pushToGuestArticleShareScreen(navigation, { detailData })
    trackContentShareEvent({ click_title: '海报分享', module: '文章' })
  }
  return (
    <Scaffold
      titleBar={{ title: '文章详情', bottomLine: true }}
      modals={
        <>
          <ShareModal ref={sheet} />
          <ImageViewerModal ref={viewer} />
        </>
      }
    >
      <QueryContainer result={[detail]}>
        {detail.data && (
          <>
            <ScrollView style={styles.scroll}>
              <Text accessibilityRole="header" style={styles.title}>
                {detail.data.articleTitle}
              </Text>
              <Text style={styles.day}>{detail.data.articleTimeDay}</Text>
              <AutoHeightHtmlWebview
                content={detail.data.content}
                onImagePress={(path) => viewer.current?.show({ path })}
                onLinkPress={(uri) => pushToWebScreen(navigation, { uri })}
              />
            </ScrollView>
            <ButtonPair
              left={{ text: '海报分享', onPress: () => detail.data && sharePicture(detail.data) }}
              right={{
                text: '转发获客',
                onPress: () => detail.data && shareArticle(sheet.current, detail.data, '转发获客'),
              }}
            />
          </>
        )}
      </QueryContainer>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  title: {
    marginTop: 20,
    marginHorizontal: 12,
    fontSize: 22,
    lineHeight: 31,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  day: { marginTop: 8, marginHorizontal: 12, marginBottom: 4, fontSize: 13, color: colors.subtitle },
})

export const STACK_CONFIG = { name: GUEST_ARTICLE_DETAIL, component: GuestArticleDetailScreen }
