import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** Times are in milliseconds. */
export type VideoStatus =
  | { isLoaded: false; hasFailed?: boolean }
  | {
      isLoaded: true
      position: number
      /** 0 until it is known. */
      duration: number
      isPlaying: boolean
      /** True while the player waits for data. */
      isBuffering: boolean
      /** True when the video has reached its end. */
      didJustFinish: boolean
    }

export type VideoHandle = {
  play(): void
  pause(): void
  replay(): void
  seek(position: number): void
  /** Opens the phone's own full-screen player. */
  enterFullscreen(): void
}

export type VideoViewProps = {
  ref?: Ref<VideoHandle>
  uri: string
  /** A picture that is shown until the video has loaded. */
  poster?: string
  style?: StyleProp<ViewStyle>
  /** Shows the phone's own controls over the video. */
  hasControls?: boolean
  isLooping?: boolean
  /** Starts playing by itself unless false. */
  isAutoPlaying?: boolean
  /** "contain" shows the whole picture, "cover" fills the view. */
  fit?: 'contain' | 'cover'
  /** Called at every change of the state, and every second while the video plays. */
  onStatus?: (status: VideoStatus) => void
}
