import Lottie from 'lottie-react-native'
import { useImperativeHandle, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { LottieText } from './LottieText'
import type { LottieViewProps } from './LottieView.types'

export function LottieView(props: LottieViewProps) {
  const { ref, source, text, style, isLooping = false, isAutoPlaying = true, fit = 'contain', onFinish } = props
  const player = useRef<Lottie>(null)
  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    pause: () => player.current?.pause(),
    reset: () => player.current?.reset(),
  }))
  return (
    <View style={style}>
      <Lottie
        ref={player}
        source={source}
        style={StyleSheet.absoluteFill}
        loop={isLooping}
        autoPlay={isAutoPlaying}
        resizeMode={fit}
        onAnimationFinish={(isCancelled) => !isCancelled && onFinish?.()}
      />
      <LottieText text={text} />
    </View>
  )
}
