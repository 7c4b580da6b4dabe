/*
 * Loads the advisor's shop data and shows an invitation card with a QR code, which goes out in two
 * ways. Sharing builds the address of a web page that carries the code, the name and the choice
 * about the days. Saving captures the view around the card as a picture, after the card has been
 * drawn once without its button. Both read `showJoinDay`, so what the advisor sees is what the
 * friend gets, and both are offered only once the shop is there.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { DefaultIcon } from '@/components/DefaultIcon'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { KQIndicator } from '@/components/KQIndicator'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { saveImageFileToAlbum } from '@/components/media/album'
import { Scaffold } from '@/components/Scaffold'
import { toastError } from '@/core/http/toasts'
import type { ScreenProps } from '@/core/navigation'
import { requestFriendInviteQrCode, type ShopLoginInfo } from '@/core/requests/promotions'
import { useRootSelector } from '@/core/store/hooks'
import { useLoad } from '@/core/useLoad'
import { appAtRest } from '@/platform/afterInteractions'
import { captureView } from '@/platform/capture'
import { trackContentShareEvent } from '@/platform/trackers'
import { escapeUrlValue } from '@/platform/urls'
import { colors, dimensions, images } from '@/res'
import { openShareSheet } from '@/web/shareWebpage'
import { InvitationCard } from './InvitationCard'
import { FRIEND_INVITE_QR_CODE, type FriendInviteParams } from './promoteLinksRoute'

/** An invitation with a QR code, which can be shared as a page or saved as a picture. */
function FriendInviteQRCodeScreen({ route: { params } }: ScreenProps<FriendInviteParams>) {
  const { promoCode, userName } = params
  const { type, data: shop, load } = useLoad(() => requestShop(promoCode))
  const site = useRootSelector((state) => state.domains.zirivuDomain)
  const [showJoinDay, setShowJoinDay] = useState(true)
  // While true, the card gets no `onDaysPress` and leaves its button out, which keeps the button
  // out of the saved picture.
  const [isSaving, setIsSaving] = useState(false)
  // The distance of the picture from the top of the view around it. The inner background is moved
  // up by as much: at 120 it starts at -120, so its pattern runs on without a seam at the
  // picture's edges.
  const [top, setTop] = useState(0)
  const picture = useRef<View>(null)
  const sheet = useRef<ShareModalHandle>(null)
  // `||` and not `??`, so that an empty user name falls back to the shop's name too.
  const name = userName || shop?.SHOP_NAME || ''

  const shareQrCode = () => {
    // Both texts are escaped, since a name with `&` or `=` would otherwise break the query apart.
    // The flag goes as a digit: with the days hidden, code A1 and name Li give
    // `promoCode=A1&name=Li&showJoinDay=0`.
    const query = `promoCode=${escapeUrlValue(promoCode)}&name=${escapeUrlValue(name)}&showJoinDay=${showJoinDay ? 1 : 0}`
    trackContentShareEvent({ click_title: '分享', module: '推广链接' })
    const page = {
      title: '加入Tavric基金，基遇不错过',
      description: 'Tavric基金严格筛选，精选好基，邀您一起购买优质基金，享优质服务。',
      thumbImageUrl: `${site}/wechat/static/share-icon.png`,
      webpageUrl: `${site}/wechat/#/qrshare?${query}`,
    }
    openShareSheet(sheet.current, page, { reportTitle: '二维码邀请' })
  }
  // The order matters: hide the button, wait for that to be drawn, then capture. Capturing at once
  // would take the view as it was at the touch, with the button in it.
  const capture = async () => {
    setIsSaving(true)
    await appAtRest() // wait until the card is drawn without its button
    const file = captureView(picture)
    // The button comes back whether the capture succeeds or fails. With a handler for both cases
    // this side branch never rejects by itself, while the error still reaches the caller through
    // `file`.
    file.then(
      () => setIsSaving(false),
      () => setIsSaving(false),
    )
    return file
  }
  // Hands over the function and not a file, so the button isn't hidden before the helper calls it.
  const savePic = () => saveImageFileToAlbum(capture, { saved: '图片已保存到相册', failed: '图片保存异常' })
  // `collapsable={false}` on the picture keeps React Native from dropping the view as mere layout
  // on Android; the capture needs a native view behind its ref. The foot stands outside that view,
  // so the share and save buttons don't get into the picture.
  return (
    <Scaffold
      titleBarFloating
      titleBar={{ title: '二维码邀请', titleColor: colors.white, backIconColor: colors.white, style: styles.titleBar }}
      statusBar={{ barStyle: 'light-content' }}
      safeAreaStyle={styles.clear}
      grounds={<Image source={images.bgInvestContent} style={styles.ground} />}
      modals={<ShareModal ref={sheet} />}
    >
      <View style={styles.middle}>
        {type === 'loading' && <KQIndicator size="large" color={colors.white} />}
        {type === 'error' && (
          <KQTouchableOpacity activeOpacity={0.6} style={styles.error} onPress={() => void load()}>
            <DefaultIcon type="no-network" />
            <Text style={styles.errorText}>网络开小差，点击重新加载</Text>
          </KQTouchableOpacity>
        )}
        {shop && (
          <View
            ref={picture}
            collapsable={false}
            style={styles.picture}
            onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}
          >
            {/* The background is drawn again inside the saved picture, at the same place as behind it. */}
            <Image source={images.bgInvestContent} style={[styles.ground, { top: -top }]} />
            <Image source={images.icInviteLogo2} style={styles.logo} />
            <InvitationCard
              {...{ shop, promoCode, name, showJoinDay }}
              onDaysPress={isSaving ? undefined : () => setShowJoinDay(!showJoinDay)}
            />
          </View>
        )}
      </View>
      {shop && (
        <View style={styles.foot}>
          <KQTouchableOpacity activeOpacity={0.8} aria-label="分享" onPress={shareQrCode}>
            <Image source={images.btnInviteShare} style={styles.share} />
          </KQTouchableOpacity>
          <KQTouchableOpacity activeOpacity={0.6} hitSlop={15} onPress={savePic}>
            <Text style={styles.save}>保存图片</Text>
          </KQTouchableOpacity>
        </View>
      )}
    </Scaffold>
  )
}

/**
 * Shows the error as a toast and throws it again, as `useLoad` must see the failure to offer the
 * reload. A reply that comes early is held back until the app is at rest, and the indicator stays
 * for that long.
 */
async function requestShop(promoCode: string): Promise<ShopLoginInfo> {
  try {
    const shop = await requestFriendInviteQrCode({ SERIALNUM: promoCode })
    await appAtRest()
    return shop
  } catch (error) {
    toastError(error)
    throw error
  }
}

/**
 * The picture's height is the sum of its parts: 50 above, 46 for the logo, 16 below it, 392 for
 * the card and 40 at the end make 544. The negative margins take the 50 and the 40 out of the
 * layout again, so only logo and card are centred. If the card's height changes, this sum must
 * change too.
 */
const styles = StyleSheet.create({
  titleBar: { backgroundColor: colors.transparent },
  clear: { backgroundColor: colors.transparent },
  ground: { position: 'absolute', top: 0, left: 0, width: dimensions.sw, height: dimensions.sh },
  middle: { flex: 1, justifyContent: 'center', alignItems: 'center', paddingTop: dimensions.topBarsHeight },
  error: { alignItems: 'center', gap: 16 },
  errorText: { fontSize: 16, color: colors.white },
  // The saved picture begins 50 above the logo and ends 40 below the card.
  picture: {
    width: dimensions.sw,
    height: 544,
    marginTop: -50,
    marginBottom: -40,
    paddingTop: 50,
    alignItems: 'center',
    overflow: 'hidden',
  },
  logo: { width: 164, height: 46, marginBottom: 16 },
  foot: { alignItems: 'center', gap: 20, paddingBottom: 23 + 0.6 * dimensions.insetsBottom },
  share: { width: 225, height: 66.5 },
  save: { fontSize: 15, color: colors.white },
})

export const STACK_CONFIG = { name: FRIEND_INVITE_QR_CODE, component: FriendInviteQRCodeScreen }
