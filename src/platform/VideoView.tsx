import { useEventListener } from 'expo'
import { VideoView as ExpoVideoView, useVideoPlayer, type VideoPlayer } from 'expo-video'
import { useImperativeHandle, useRef, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import type { VideoStatus, VideoViewProps } from './VideoView.types'

export function VideoView({
  ref,
  uri,
  poster,
  style,
  hasControls = false,
  isLooping = false,
  isAutoPlaying = true,
  fit = 'contain',
  onStatus,
}: VideoViewProps) {
  const view = useRef<ExpoVideoView>(null)
  const isAtEnd = useRef(false)
  const [hasPicture, setHasPicture] = useState(false)
  const player = useVideoPlayer(uri, (newPlayer) => {
    newPlayer.loop = isLooping
    newPlayer.timeUpdateEventInterval = 1
    if (isAutoPlaying) newPlayer.play()
  })

  const report = () => onStatus?.(statusOf(player, isAtEnd.current))
  useEventListener(player, 'statusChange', report)
  useEventListener(player, 'timeUpdate', report)
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    if (isPlaying) isAtEnd.current = false
    report()
  })
  useEventListener(player, 'playToEnd', () => {
    isAtEnd.current = !isLooping
    report()
  })

  useImperativeHandle(ref, () => ({
    play: () => player.play(),
    pause: () => player.pause(),
    replay: () => player.replay(),
    seek: (position) => {
      isAtEnd.current = false
      player.currentTime = position / 1000
    },
    enterFullscreen: () => void view.current?.enterFullscreen(),
  }))

  return (
    <View style={style}>
      <ExpoVideoView
        ref={view}
        style={StyleSheet.absoluteFill}
        player={player}
        contentFit={fit}
        nativeControls={hasControls}
        onFirstFrameRender={() => setHasPicture(true)}
      />
      {poster && !hasPicture ? (
        <Image style={StyleSheet.absoluteFill} source={{ uri: poster }} resizeMode={fit} />
      ) : null}
    </View>
  )
}

function statusOf(player: VideoPlayer, didJustFinish: boolean): VideoStatus {
  const isBuffering = player.status === 'loading'
  // While it loads for the first time, the player doesn't know the video's length yet. In a later pause for data it
  // does.
  if (player.status !== 'readyToPlay' && !(isBuffering && player.duration > 0)) {
    return { isLoaded: false, hasFailed: player.status === 'error' }
  }
  return {
    isLoaded: true,
    position: player.currentTime * 1000,
    duration: player.duration * 1000,
    isPlaying: player.playing,
    isBuffering,
    didJustFinish,
  }
}
