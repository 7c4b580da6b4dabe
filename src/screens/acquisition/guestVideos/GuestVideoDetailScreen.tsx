import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { Image } from '@/components/basics'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { Scaffold } from '@/components/Scaffold'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { useQueryVideoDetail } from '@/core/requests/guestVideos'
import { colors, dimensions, images } from '@/res'
import { handleClipboardShareOnPress } from '../sharing/handleClipboardShareOnPress'
import { GUEST_VIDEO_DETAIL, type GuestVideoDetailParams } from './guestVideoDetailRoute'
import { VudazeVideoView } from './VudazeVideoView'

/** Plays a video and shares it with friends. */
function GuestVideoDetailScreen({ navigation, route: { params } }: ScreenProps<GuestVideoDetailParams>) {
  const { videoId } = params
  const detail = useQueryVideoDetail({ videoId })
  const sheet = useRef<ShareModalHandle>(null)
  const video = detail.status === 'success' ? detail.data : null
  const tint = video ? colors.white : colors.primary

  const share = () => {
    if (!video) return
    const { videoTitle: title, videoVerbalTrick: clipboardText, shareImg: imageUrl } = video
    const content = { kind: 'video', id: videoId, title, clipboardText, imageUrl } as const
    handleClipboardShareOnPress(sheet.current, { ...content, trackTitle: '一键获客' })
  }
  return (
    <Scaffold
      titleBar={null}
      statusBar={{ barStyle: video ? 'light-content' : 'dark-content' }}
      modals={<ShareModal ref={sheet} />}
    >
      <QueryContainer result={[detail]}>
        {video && <VudazeVideoView video={video} onSharePress={share} />}
      </QueryContainer>
      <KQTouchableOpacity
        aria-label="返回"
        activeOpacity={0.6}
        hitSlop={dimensions.hitSlop}
        style={styles.back}
        onPress={() => closeScreen(navigation)}
      >
        {/* Safari doesn't draw a changed tint, so each colour has a picture of its own. */}
        <Image key={tint} source={images.icBack} tintColor={tint} style={styles.backIcon} />
      </KQTouchableOpacity>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  back: {
    position: 'absolute',
    top: dimensions.statusBarHeight,
    left: dimensions.h,
    width: 80,
    height: dimensions.titleBarHeight,
    justifyContent: 'center',
  },
  backIcon: { width: 20, height: 20 },
})

export const STACK_CONFIG = { name: GUEST_VIDEO_DETAIL, component: GuestVideoDetailScreen }
