import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import QRCode from 'react-native-qrcode-svg'
import { Image, ScrollView, Text } from '@/components/basics'
import { HtmlText } from '@/components/HtmlText'
import { KQIndicator } from '@/components/KQIndicator'
import { saveImageFileToAlbum, shareImageFile } from '@/components/media/album'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { useQueryShareId } from '@/core/requests/shareId'
import { useUser } from '@/core/store/hooks'
import { captureView } from '@/platform/capture'
import { nativeToast } from '@/platform/host'
import { trackShareModalAction } from '@/platform/trackers'
import { WXScene } from '@/platform/wechat'
import { colors, dimensions, fontWeights, images } from '@/res'
import { shareTarget } from '@/web/shareWebpage'
import { contentLink, shareTypeOf } from '../sharing/handleClipboardShareOnPress'
import { BottomView } from './BottomView'
import { GUEST_ARTICLE_SHARE, type GuestArticleShareParams } from './guestArticleDetailRoute'

/** A picture with the beginning of an article, and a QR code that opens all of it. */
function GuestArticleShareScreen({ route: { params } }: ScreenProps<GuestArticleShareParams>) {
  const { articleId: id, articleTitle, articleTimeDay, articleBrief } = params.detailData
  const { data, isPending } = useQueryShareId({ type: shareTypeOf('article'), id })
  const promoCode = useUser()?.promoCode
  // Without a share id the share isn't counted, but friends can still read the article.
  const link = isPending ? null : contentLink({ kind: 'article', id, shareId: data?.shareId ?? '', promoCode })
  const picture = useRef<View>(null)
  const capture = () => captureView(picture, { format: 'jpg' })

  const send = (scene: WXScene) => {
    if (!link) return nativeToast('二维码生成中，请稍候')
    const isSaving = scene === WXScene.SavePicture
    trackShareModalAction({
      app_share_windows_url: link,
      app_share_windows_direction: isSaving ? '图片' : shareTarget(scene),
      app_share_windows_title: articleTitle,
    })
    if (isSaving) saveImageFileToAlbum(capture, { saved: '已保存到相册' })
    else shareImageFile(capture, scene)
  }
  return (
    <Scaffold titleBar={{ title: '生成分享图' }} safeAreaStyle={styles.ground}>
      <View style={styles.stage}>
        <ScrollView showsVerticalScrollIndicator={false} style={styles.card}>
          <View ref={picture} collapsable={false} style={styles.picture}>
            <Image source={images.icArticleShareTopIcon} style={styles.top} />
            <View style={styles.head}>
              <Text style={styles.title}>{articleTitle}</Text>
              <Text style={styles.day}>{articleTimeDay}</Text>
            </View>
            <View style={styles.brief}>
              <HtmlText html={articleBrief} width={WIDTH - 50} />
            </View>
            <View style={styles.foot}>
              <Image source={images.icArticleShareBottomIcon} style={styles.footGround} />
              <View style={styles.code}>{link ? <QRCode value={link} size={43} /> : <KQIndicator />}</View>
            </View>
          </View>
        </ScrollView>
      </View>
      <BottomView onPress={send} />
    </Scaffold>
  )
}

const WIDTH = dimensions.cw
/** Whole points only: after a fraction, a saved picture would repeat the top of the artwork in a browser. */
const high = (height: number) => Math.round((WIDTH * height) / 341)

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.background },
  stage: { flex: 1, padding: dimensions.h },
  card: { flexGrow: 0, borderRadius: 8 },
  picture: { width: WIDTH, alignItems: 'center', backgroundColor: colors.white },
  top: { width: WIDTH + 2, height: high(104) },
  head: { width: WIDTH - 50, gap: 16, marginTop: 16, marginBottom: 14 },
  title: { fontSize: 23, lineHeight: 33, fontWeight: fontWeights.Semibold, color: colors.title },
  day: { fontSize: 13, color: '#808080' },
  brief: { width: WIDTH - 50 },
  foot: { width: WIDTH, height: high(115), marginTop: 16 },
  footGround: { position: 'absolute', left: -1, width: WIDTH + 2, height: high(115) },
  code: {
    position: 'absolute',
    top: 9,
    right: (WIDTH * 98) / 341,
    width: 43,
    height: 43,
    justifyContent: 'center',
    alignItems: 'center',
  },
})

export const STACK_CONFIG = { name: GUEST_ARTICLE_SHARE, component: GuestArticleShareScreen }
