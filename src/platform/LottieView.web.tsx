import type { DotLottie } from '@lottiefiles/dotlottie-react'
import { lazy, Suspense, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import { LottieText } from './LottieText'
import type { LottieViewProps } from './LottieView.types'

/** The player is large. It comes with the first animation that shows, all of it from the app's own address. */
const Player = lazy(async () => {
  const { DotLottieReact, setWasmUrl } = await import('@lottiefiles/dotlottie-react')
  setWasmUrl(require('@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm'))
  return { default: DotLottieReact }
})

export function LottieView(props: LottieViewProps) {
  const { ref, source, text, style, isLooping = false, isAutoPlaying = true, fit = 'contain', onFinish } = props
  const [player, setPlayer] = useState<DotLottie | null>(null)
  const isWaitingToPlay = useRef(false)
  const finish = useEffectEvent(() => onFinish?.())

  useEffect(() => {
    const start = () => isWaitingToPlay.current && player?.play()
    const end = () => finish()
    player?.addEventListener('load', start)
    player?.addEventListener('complete', end)
    return () => {
      player?.removeEventListener('load', start)
      player?.removeEventListener('complete', end)
    }
  }, [player])

  useImperativeHandle(ref, () => ({
    play() {
      if (player?.isLoaded) player.play()
      else isWaitingToPlay.current = true
    },
    pause: () => player?.pause(),
    reset: () => player?.stop(),
  }))

  return (
    <View style={style}>
      <Suspense>
        <Player
          dotLottieRefCallback={setPlayer}
          data={JSON.stringify(source)}
          loop={isLooping}
          autoplay={isAutoPlaying}
          layout={{ fit, align: [0.5, 0.5] }}
          style={{ position: 'absolute', width: '100%', height: '100%' }}
        />
      </Suspense>
      <LottieText text={text} />
    </View>
  )
}
