import type { AnimationObject } from 'lottie-react-native'
import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type LottieHandle = { play(): void; pause(): void; reset(): void }

export type LottieViewProps = {
  ref?: Ref<LottieHandle>
  /** An animation of `lotties` or `pags`. */
  source: AnimationObject
  style?: StyleProp<ViewStyle>
  isLooping?: boolean
  /** Starts by itself unless false. */
  isAutoPlaying?: boolean
  /** White text over the middle of the animation. */
  text?: string
  fit?: 'contain' | 'cover'
  onFinish?: () => void
}
