/*
 * Draws one button that plays, pauses or replays a video, with a spinner while the video is
 * loading or buffering. The parent owns the player and passes in its handle and latest status; the
 * button keeps no state. That status picks the icon and decides what a press does, so the icon
 * changes only when the parent draws again with a new status.
 */
import type { RefObject } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image } from '@/components/basics'
import { KQIndicator } from '@/components/KQIndicator'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { VideoHandle, VideoStatus } from '@/platform/VideoView.types'
import { colors, dimensions, images } from '@/res'

type AVPlayButtonProps = {
  videoRef: RefObject<VideoHandle | null>
  status: VideoStatus
  /** Size of the icon. */
  size: number
  style?: StyleProp<ViewStyle>
}

export function AVPlayButton({ videoRef, status, size, style }: AVPlayButtonProps) {
  const mode = playMode(status)
  const press = () => {
    if (!status.isLoaded) return
    // The end is tested before isPlaying, in line with playMode: if a finished video still reports
    // that it plays, the play icon is shown and a press has to replay, not pause.
    if (status.didJustFinish) videoRef.current?.replay()
    else if (status.isPlaying) videoRef.current?.pause()
    else videoRef.current?.play()
  }
  const box = { width: size, height: size }
  return (
    <KQTouchableOpacity
      style={[styles.button, style]}
      hitSlop={dimensions.hitSlop}
      accessibilityLabel={mode === 'pause' ? '暂停' : '播放'}
      onPress={press}
    >
      <View style={[styles.button, box]}>
        {mode === 'waiting' && <KQIndicator size="small" color={colors.white} />}
      </View>
      {/* Both icons stay drawn, so that neither has to be loaded again. */}
      <Image source={images.icPlayFill} style={[styles.icon, box, { opacity: mode === 'play' ? 1 : 0 }]} />
      <Image source={images.icPauseFill} style={[styles.icon, box, { opacity: mode === 'pause' ? 1 : 0 }]} />
    </KQTouchableOpacity>
  )
}

function playMode(status: VideoStatus): 'waiting' | 'play' | 'pause' {
  // Waiting comes first, so the spinner replaces both icons even while isPlaying is true.
  if (!status.isLoaded || status.isBuffering) return 'waiting'
  return status.isPlaying && !status.didJustFinish ? 'pause' : 'play'
}

const styles = StyleSheet.create({
  button: { justifyContent: 'center', alignItems: 'center' },
  icon: { position: 'absolute' },
})
