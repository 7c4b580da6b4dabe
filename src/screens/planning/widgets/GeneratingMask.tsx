/*
 * Fades in a list of lines, plays a tick beside one after the other and then reports completion.
 * All of it is driven by timers that start on mounting, so the ticks and the final call agree only
 * because they are computed from the same LINE_TIME.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { LottieView } from '@/platform/LottieView'
import type { LottieHandle } from '@/platform/LottieView.types'
import { dimensions } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { lotties } from '@/res/lotties'

type GeneratingMaskProps = { texts: string[]; onGeneratingCompleted: () => void }

/**
 * Milliseconds between the ticks of two neighbouring lines.
 */
const LINE_TIME = 800

/** A wave that rises from below, and on it the finished steps of the plan. */
export const GeneratingMask = (props: GeneratingMaskProps) => (
  <View style={styles.mask}>
    <LottieView source={lotties.vqGenerateMask} style={StyleSheet.absoluteFill} />
    <GeneratingMaskItemsContainer {...props} />
  </View>
)

function GeneratingMaskItemsContainer({ texts, onGeneratingCompleted }: GeneratingMaskProps) {
  // Calls the latest callback without being a dependency, so a parent that passes a new function
  // on each render doesn't restart the timer.
  const complete = useEffectEvent(onGeneratingCompleted)
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, delay: 200, duration: 400, useNativeDriver: canUseNativeDriver }).start()
  }, [opacity])
  // The result doesn't open while another screen is in front, such as one opened by a push message.
  const isInFront = useIsFocused()
  // Two lines tick at 600 and 1400 ms, and completion follows at 800 * 2 + 700 = 2300 ms, 900 ms
  // after the last tick starts. Losing focus clears the timer, and coming back starts the whole
  // wait again.
  useEffect(() => {
    if (!isInFront) return
    const timer = setTimeout(() => complete(), LINE_TIME * texts.length + 700)
    return () => clearTimeout(timer)
  }, [isInFront, texts.length])

  // The text serves as the key, so no two lines may be the same.
  return (
    <Animated.View style={[styles.lines, { opacity }]}>
      {texts.map((text, index) => (
        <CheckedLine key={text} text={text} delay={LINE_TIME * index + 600} />
      ))}
    </Animated.View>
  )
}

function CheckedLine({ text, delay }: { text: string; delay: number }) {
  const tick = useRef<LottieHandle>(null)
  // Clearing the timer keeps a tick from being played after the line is gone.
  useEffect(() => {
    const timer = setTimeout(() => tick.current?.play(), delay)
    return () => clearTimeout(timer)
  }, [delay])
  return (
    <View style={styles.line}>
      <LottieView ref={tick} source={lotties.vqGenerateClick} isAutoPlaying={false} style={styles.tick} />
      <Text style={styles.text}>{text}</Text>
    </View>
  )
}

/**
 * Scales with the screen: a width of 375 gives a height of 667, of which the lines take the lowest
 * 30 percent, about 200.
 */
const HEIGHT = (dimensions.sw * 1334) / 750

const styles = StyleSheet.create({
  mask: { position: 'absolute', bottom: 0, left: 0, width: dimensions.sw, height: HEIGHT, justifyContent: 'flex-end' },
  lines: { height: 0.3 * HEIGHT, justifyContent: 'center', gap: 20 },
  line: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  tick: { width: 24, height: 24 },
  text: { marginLeft: 9, fontSize: 18, color: '#4A5E79' },
})
