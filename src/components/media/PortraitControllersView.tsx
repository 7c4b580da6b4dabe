/*
 * Lays out the controls of a video in one row, a play button and a slider between two times, with
 * a fullscreen button below it on iOS. The play button and the slider get the same video handle
 * and status from the owner. The times take another path: two shared values are created here,
 * handed to the slider and shown by the texts on both sides of it.
 */
import type { RefObject } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Image } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { ReText } from '@/components/ReText'
import type { VideoHandle, VideoStatus } from '@/platform/VideoView.types'
import { colors, images } from '@/res'
import { isIOS } from '@/res/device'
import { AVPlayButton } from './AVPlayButton'
import { AVSlider } from './AVSlider'

type PortraitControllersViewProps = {
  videoRef: RefObject<VideoHandle | null>
  status: VideoStatus
  onFullscreenPress?: () => void
  style?: StyleProp<ViewStyle>
}

export function PortraitControllersView({ videoRef, status, onFullscreenPress, style }: PortraitControllersViewProps) {
  const { bottom } = useSafeAreaInsets()
  // Changing a shared value doesn't render a component again, so the times can move on without a
  // new render of the whole panel. Both are empty at first.
  const positionText = useSharedValue('')
  const durationText = useSharedValue('')
  return (
    <View style={[styles.panel, { paddingBottom: bottom }, style]}>
      <View style={styles.row}>
        <AVPlayButton videoRef={videoRef} status={status} size={36} style={styles.playButton} />
        <ReText text={positionText} style={[styles.time, styles.position]} />
        <AVSlider
          videoRef={videoRef}
          status={status}
          style={styles.slider}
          minColor={colors.white}
          bubbleColor={colors.white}
          bubbleTextStyle={styles.bubbleText}
          reactionPositionText={positionText}
          reactionDurantionText={durationText}
        />
        <ReText text={durationText} style={[styles.time, styles.duration]} />
      </View>
      {isIOS && (
        <KQTouchableOpacity
          style={styles.fullscreen}
          hitSlop={{ top: 10, left: 20, right: 20, bottom: 20 }}
          accessibilityLabel="全屏"
          onPress={onFullscreenPress}
        >
          <Image source={images.icLiveToLandscape} style={styles.fullscreenIcon} />
        </KQTouchableOpacity>
      )}
    </View>
  )
}

/**
 * The times have fixed widths and digits of equal width, so the slider, which takes the rest of
 * the row, keeps its length while the seconds count. The panel has flex 1 and needs a parent with
 * a height.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, paddingLeft: 12, paddingRight: 22, justifyContent: 'center', alignItems: 'flex-end' },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', marginBottom: 10 },
  playButton: { width: 50, height: 50 },
  time: { marginBottom: 1, fontSize: 12, color: colors.white, fontVariant: ['tabular-nums'] },
  position: { width: 34 },
  duration: { width: 40 },
  slider: { flex: 1, marginLeft: 6, marginRight: 10 },
  bubbleText: { color: colors.title },
  fullscreen: { width: 36, height: 36, borderRadius: 18, backgroundColor: '#FFFFFF33' },
  fullscreenIcon: { width: 36, height: 36 },
})
