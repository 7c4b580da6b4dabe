import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** Times are in milliseconds. */
export type VideoStatus =
  | { isLoaded: false; hasFailed?: boolean }
  | {
      isLoaded: true
      position: number
      /** 0 while it is not known. */
      duration: number
      isPlaying: boolean
      /** Waits for data. */
      isBuffering: boolean
      /** Has come to its end and stands there. */
      didJustFinish: boolean
    }

export type VideoHandle = {
  play(): void
  pause(): void
  replay(): void
  seek(position: number): void
  /** Shows the phone's own full-screen player. */
  enterFullscreen(): void
}

export type VideoViewProps = {
  ref?: Ref<VideoHandle>
  uri: string
  /** A picture to show until the video does. */
  poster?: string
  style?: StyleProp<ViewStyle>
  /** Shows the phone's own buttons over the picture. */
  hasControls?: boolean
  isLooping?: boolean
  /** Plays as soon as it can, unless false. */
  isAutoPlaying?: boolean
  /** "contain" shows the whole picture, "cover" fills the view. */
  fit?: 'contain' | 'cover'
  /** On every change of state and every second while playing. */
  onStatus?: (status: VideoStatus) => void
}
