/*
 * Plays an entrance once and then a loop, using two animations laid over each other. Both stay
 * mounted and are switched by opacity, so the loop's ref is ready when the entrance ends. The
 * effect answers to isPlaying, and the end of the entrance does the rest.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { LottieView } from '@/platform/LottieView'
import type { LottieHandle } from '@/platform/LottieView.types'
import { dimensions } from '@/res'
import { pags } from '@/res/pags'

type PlanningAnimationProps = { isPlaying: boolean; style?: StyleProp<ViewStyle> }

/** The emblem of planning. The goals of plans fly to it once and then float around it. */
export function PlanningAnimation({ isPlaying, style }: PlanningAnimationProps) {
  const entrance = useRef<LottieHandle>(null)
  const loop = useRef<LottieHandle>(null)
  const [enterEnded, setEnterEnded] = useState(false)

  // Reads enterEnded without making it a dependency, so the end of the entrance doesn't run the
  // effect again.
  const play = useEffectEvent(() => (enterEnded ? loop : entrance).current?.play())
  useEffect(() => {
    if (!isPlaying) return
    play()
    // Kept for the cleanup, since the ref may already be empty by then. Only the loop is paused; a
    // running entrance goes on to its end.
    const animation = loop.current
    return () => animation?.pause()
  }, [isPlaying])
  const finish = () => {
    setEnterEnded(true)
    // The effect won't run again for this, so the loop has to be started here, unless playing was
    // stopped in the meantime.
    if (isPlaying) loop.current?.play()
  }
  return (
    <View style={[styles.box, style]}>
      <LottieView
        ref={entrance}
        source={pags.vqEnter}
        isAutoPlaying={false}
        onFinish={finish}
        style={[StyleSheet.absoluteFill, enterEnded && styles.hidden]}
      />
      <LottieView
        ref={loop}
        source={pags.vqLoop}
        isAutoPlaying={false}
        isLooping
        style={[StyleSheet.absoluteFill, !enterEnded && styles.hidden]}
      />
    </View>
  )
}

/**
 * The width follows the height: 812 gives 540.
 */
const styles = StyleSheet.create({
  // The picture is wider than the screen, which cuts off its sides.
  box: {
    alignSelf: 'center',
    width: (dimensions.deviceHeight * 540) / 812,
    height: dimensions.deviceHeight,
    pointerEvents: 'none',
  },
  hidden: { opacity: 0 },
})
