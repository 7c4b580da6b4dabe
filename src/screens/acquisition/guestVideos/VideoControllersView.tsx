/*
 * Lays the controls over a video: a play mark, a spinner, and a foot with the title and the
 * length. It keeps no playing state of its own. The status from the player decides what is drawn
 * and what a touch does, while commands go back through the player ref. The visible result of a
 * touch therefore comes with the next status, not from the touch itself.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { type RefObject, useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQIndicator } from '@/components/KQIndicator'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { formatMediaTimeWorklet } from '@/components/media/mediaTime'
import type { VideoHandle, VideoStatus } from '@/platform/VideoView.types'
import { colors, images } from '@/res'
import { canUseNativeDriver } from '@/res/device'

type VideoControlsProps = { player: RefObject<VideoHandle | null>; status: VideoStatus; title: string }

/** Covers the whole video; a touch anywhere plays or pauses it. */
export function VideoControllersView({ player, status, title }: VideoControlsProps) {
  // Commands use optional chaining, since the ref is null while no player is mounted.
  const toggle = () => {
    // Until the video has loaded, a touch does nothing and the spinner shows. Later buffering
    // shows neither spinner nor mark.
    if (!status.isLoaded) return
    // The end is tested first, so that a touch on a finished video starts it over instead of
    // pausing or resuming it.
    if (status.didJustFinish) player.current?.replay()
    else if (status.isPlaying) player.current?.pause()
    else player.current?.play()
  }
  return (
    <KQTouchableOpacity
      aria-label={status.isLoaded && status.isPlaying ? '暂停' : '播放'}
      style={styles.area}
      onPress={toggle}
    >
      {status.isLoaded ? (
        !status.isBuffering && <PlayMark isPlaying={status.isPlaying} />
      ) : (
        <KQIndicator size="large" color={colors.white} />
      )}
      <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.75)']} style={styles.foot}>
        <Text numberOfLines={3} style={styles.title}>
          {title}
        </Text>
        <View style={styles.length}>
          <Text style={styles.lengthText}>
            {formatMediaTimeWorklet(status.isLoaded && status.duration > 0 ? status.duration : null)}
          </Text>
        </View>
      </LinearGradient>
    </KQTouchableOpacity>
  )
}

/** Visible while the video is paused. */
function PlayMark({ isPlaying }: { isPlaying: boolean }) {
  // Made once and kept across renders. It starts at 0, so a mark that mounts over a paused video
  // fades in, also after buffering, which unmounts it.
  const [visibility] = useState(() => new Animated.Value(0))
  // Runs on mount and whenever isPlaying changes, and moves from the current value to 0 or 1 in
  // 200 ms.
  useEffect(() => {
    Animated.timing(visibility, {
      toValue: isPlaying ? 0 : 1,
      duration: 200,
      easing: Easing.inOut(Easing.quad),
      useNativeDriver: canUseNativeDriver,
    }).start()
  }, [isPlaying, visibility])
  // One value drives both effects: at 0.5 the mark is half opaque and 1.05 times its size.
  const scale = visibility.interpolate({ inputRange: [0, 1], outputRange: [1, 1.1] })
  return (
    <Animated.View style={[styles.mark, { opacity: visibility, transform: [{ scale }] }]}>
      <Image source={images.icPlayFill} style={styles.markIcon} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, justifyContent: 'center', alignItems: 'center' },
  mark: {
    width: 56,
    height: 56,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 28,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  markIcon: { width: 36, height: 36 },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: 32,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  title: { fontSize: 16, lineHeight: 23, color: colors.white },
  length: {
    alignSelf: 'flex-end',
    marginTop: 8,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 11,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  lengthText: { fontSize: 13, fontVariant: ['tabular-nums'], color: colors.white },
})
