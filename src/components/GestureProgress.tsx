/*
 * Shows a sheet with a knob on a line, a bubble with the chosen number above it and a button that
 * confirms. While dragging, the shared value x leads: the styles follow it directly, and a
 * reaction turns it into a whole number. Only when that number changes is it passed to React
 * state, which redraws the text and the tint and triggers the report to the owner.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  interpolateColor,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { colors, dimensions, fontWeights, gradients, images } from '@/res'
import { Image, Text } from './basics'
import { knobPlace, progressAt } from './dialogs/dragProgress'

/**
 * How far the knob can travel, which is the range of x: on a screen 390 wide, from 0 to 325.5.
 */
const TRACK_LENGTH = dimensions.sw - 64.5

export type GestureProgressProps = {
  maxProgress?: number
  initProgress?: number
  title?: string
  onConfirmPress: (progress: number) => void
  /** Called with every number that is shown, including the first. */
  onProgressChange?: (progress: number) => void
}

/** Chooses a whole number by dragging a knob along a line. */
export function GestureProgress({
  maxProgress = 30,
  initProgress = 1,
  title = '剩余年限',
  onConfirmPress,
  onProgressChange,
}: GestureProgressProps) {
  // initProgress counts at mounting only; a later change of the prop moves neither the number nor
  // the knob.
  const [progress, setProgress] = useState(initProgress)
  const x = useSharedValue(knobPlace(initProgress, TRACK_LENGTH, maxProgress))
  const dragFrom = useSharedValue(0)

  // Reads the latest callback without being a dependency of the effect, so a new callback alone
  // causes no further report.
  const report = useEffectEvent((shown: number) => onProgressChange?.(shown))
  useEffect(() => report(progress), [progress])

  useAnimatedReaction(
    () => progressAt(x.get(), TRACK_LENGTH, maxProgress),
    (next, previous) => {
      // On the first run previous is null and there is nothing to pass on, as the state already
      // holds initProgress.
      if (previous !== null && next !== previous) scheduleOnRN(setProgress, next)
    },
  )
  const pan = Gesture.Pan()
    .minDistance(0)
    .onBegin(() => {
      // The translation counts from the start of the gesture, so the knob's place at that moment
      // is kept as its base. A touch without movement therefore leaves the knob where it is.
      dragFrom.set(x.get())
    })
    .onUpdate(({ translationX }) => {
      // Keeps x on the line: from 100, a drag by -130 gives -30, which becomes 0.
      x.set(Math.min(Math.max(dragFrom.get() + translationX, 0), TRACK_LENGTH))
    })

  const knobStyle = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }))
  // The bubble's centre starts at 20 + 19 = 39 and the knob's at 26 + 12.5 = 38.5, so the same
  // shift keeps one above the other.
  const bubbleStyle = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }, { translateY: 11 }] }))
  // The grey part covers the gradient to the right of the knob. Its left edge lies at 34.5 + x,
  // hidden under the knob, which reaches from 26 + x to 51 + x. The 64.5 in TRACK_LENGTH, the
  // right offset of 30 and the knob's left offset must therefore change together.
  const restStyle = useAnimatedStyle(() => ({ width: TRACK_LENGTH - x.get() }))
  const tint = interpolateColor(progress / maxProgress, [0, 0.5, 1], [...gradients.drageProgress])
  return (
    <View style={styles.sheet}>
      <View style={styles.titleRow}>
        <Text style={styles.title}>{title}</Text>
      </View>
      <View style={styles.middle}>
        <Animated.View style={[styles.bubble, bubbleStyle]}>
          <Image source={images.icProgressTextbg} tintColor={tint} style={styles.bubblePicture} />
          <Text style={styles.number}>{progress}</Text>
        </Animated.View>
        <GestureDetector gesture={pan}>
          <View style={styles.track}>
            <LinearGradient
              colors={gradients.drageProgress}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.gradient}
            />
            <Animated.View style={[styles.rest, restStyle]} />
            <Animated.View style={[styles.knob, { borderColor: tint }, knobStyle]} />
          </View>
        </GestureDetector>
      </View>
      <TouchableOpacity activeOpacity={0.8} style={styles.confirmRow} onPress={() => onConfirmPress(progress)}>
        <Text style={styles.confirm}>确定</Text>
      </TouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: {
    width: dimensions.sw,
    height: 250,
    backgroundColor: colors.white,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  titleRow: {
    height: 50,
    justifyContent: 'center',
    alignItems: 'center',
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  title: { fontSize: 16, color: colors.title },
  middle: { flex: 1, justifyContent: 'center' },
  bubble: { width: 38, height: 48, marginLeft: 20, marginBottom: 15, alignItems: 'center' },
  bubblePicture: { position: 'absolute', width: 38, height: 48 },
  number: { marginTop: 9, fontSize: 18, fontWeight: fontWeights.Bold, color: colors.white },
  track: { width: dimensions.sw, height: 50, justifyContent: 'center', alignItems: 'center', overflow: 'hidden' },
  gradient: { width: dimensions.sw - 77, height: 2, borderTopLeftRadius: 1, borderBottomLeftRadius: 1 },
  rest: { position: 'absolute', right: 30, height: 2, backgroundColor: '#E4E4E4' },
  knob: {
    position: 'absolute',
    top: 11,
    left: 26,
    width: 25,
    height: 25,
    borderWidth: 2,
    borderRadius: 12.5,
    backgroundColor: colors.white,
  },
  confirmRow: {
    height: 50,
    justifyContent: 'center',
    alignItems: 'center',
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  confirm: { fontSize: 16, color: colors.primaryBlue },
})
