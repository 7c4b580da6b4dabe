import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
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
  const video = useRef<HTMLVideoElement>(null)
  const report = () => video.current && onStatus?.(statusOf(video.current))
  const tick = useEffectEvent(() => !video.current?.paused && report())
  useEffect(() => {
    const timer = setInterval(() => tick(), 1000)
    return () => clearInterval(timer)
  }, [])

  // Browsers refuse to play sound before the first touch. The user can then press the play button.
  const play = () => void video.current?.play().catch(() => report())
  const seek = (position: number) => {
    if (video.current) video.current.currentTime = position / 1000
  }
  useImperativeHandle(ref, () => ({
    play,
    pause: () => video.current?.pause(),
    replay() {
      seek(0)
      play()
    },
    seek,
    enterFullscreen: () => void video.current?.requestFullscreen(),
  }))

  return (
    <View style={style}>
      <video
        ref={video}
        src={uri}
        poster={poster}
        controls={hasControls}
        loop={isLooping}
        playsInline
        onCanPlay={report}
        onLoadedMetadata={() => (isAutoPlaying ? play() : report())}
        onPlaying={report}
        onPause={report}
        onWaiting={report}
        onSeeked={report}
        onEnded={report}
        onError={report}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
      />
    </View>
  )
}

function statusOf(video: HTMLVideoElement): VideoStatus {
  if (video.error || video.readyState < HTMLMediaElement.HAVE_METADATA) {
    return { isLoaded: false, hasFailed: video.error !== null }
  }
  return {
    isLoaded: true,
    position: video.currentTime * 1000,
    duration: Number.isFinite(video.duration) ? video.duration * 1000 : 0,
    isPlaying: !video.paused && !video.ended,
    isBuffering: !video.paused && video.readyState < HTMLMediaElement.HAVE_FUTURE_DATA,
    didJustFinish: video.ended,
  }
}
