import { NavigationContext } from '@react-navigation/native'
import type { AnimationItem } from 'lottie-web'
import { useContext, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { LottieText } from './LottieText'
import type { LottieViewProps } from './LottieView.types'
import { logger } from './logger'

/** The player is loaded with the first animation. */
const loadPlayer = () => import('lottie-web/build/player/lottie_light')

export function LottieView(props: LottieViewProps) {
  const { ref, source, text, style, isLooping = false, isAutoPlaying = true, fit = 'contain', onFinish } = props
  const canvas = useRef<View>(null)
  const animation = useRef<AnimationItem>(undefined)
  const isWaitingToPlay = useRef(false)
  const finish = useEffectEvent(() => onFinish?.())

  useEffect(() => {
    let isGone = false
    const start = async () => {
      const { default: player } = await loadPlayer()
      if (isGone) return
      animation.current = player.loadAnimation({
        container: canvas.current as unknown as Element,
        // The player changes the data that it receives.
        animationData: structuredClone(source),
        renderer: 'svg',
        loop: isLooping,
        autoplay: isAutoPlaying || isWaitingToPlay.current,
        rendererSettings: { preserveAspectRatio: fit === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet' },
      })
      // Without this, a loop would draw more frames than the animation has, and keep the processor busy.
      animation.current.setSubframe(false)
      animation.current.addEventListener('complete', () => finish())
    }
    start().catch((error) => logger('LottieView', 'animation not shown', error))
    return () => {
      isGone = true
      animation.current?.destroy()
    }
  }, [source, isLooping, isAutoPlaying, fit])

  // Phones remove covered screens from the window. Browsers keep them in the page, where their animations would go on
  // unseen.
  const navigation = useContext(NavigationContext)
  useEffect(() => {
    if (!navigation || !isLooping || !isAutoPlaying) return
    const offs = [
      navigation.addListener('blur', () => animation.current?.pause()),
      navigation.addListener('focus', () => animation.current?.play()),
    ]
    return () => offs.forEach((off) => void off())
  }, [navigation, isLooping, isAutoPlaying])

  useImperativeHandle(ref, () => ({
    play() {
      isWaitingToPlay.current = true
      animation.current?.play()
    },
    pause() {
      isWaitingToPlay.current = false
      animation.current?.pause()
    },
    reset: () => animation.current?.goToAndStop(0, true),
  }))

  return (
    <View style={style}>
      <View ref={canvas} style={StyleSheet.absoluteFill} />
      <LottieText text={text} />
    </View>
  )
}
