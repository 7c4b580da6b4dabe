/*
 * Draws a track with a thumb and a time bubble, and seeks the video when a drag or a tap ends.
 * Shared values hold the position, length, width and scrubbing flag, so the drawing can follow the
 * finger on the UI thread without React renders. Outside a drag the player's status drives the
 * position; during a drag the finger does, and the player hears of it only at the end. The
 * optional shared values from the parent are only written here, so that other views can show the
 * same times.
 */
import { type ReactNode, type RefObject, useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { ReText } from '@/components/ReText'
import type { VideoHandle, VideoStatus } from '@/platform/VideoView.types'
import { colors } from '@/res'
import { formatMediaTimeWorklet } from './mediaTime'

export type AVSliderProps = {
  videoRef: RefObject<VideoHandle | null>
  status: VideoStatus
  style?: StyleProp<ViewStyle>
  sliderHeight?: number
  thumbWidth?: number
  /** The colours of the played part and the thumb, of the rest of the track, and of the bubble. */
  minColor?: string
  maxColor?: string
  bubbleColor?: string
  bubbleTextStyle?: StyleProp<TextStyle>
  bubbleTranslateY?: number
  renderBubble?: () => ReactNode
  /** These receive the slider's value, the same as a time, the current position and the length. */
  reactionProgress?: SharedValue<number>
  reactionProgressText?: SharedValue<string>
  reactionPositionText?: SharedValue<string>
  reactionDurantionText?: SharedValue<string>
}

/**
 * Stands in while the length is missing or 0. It keeps the maximum above zero, because the played
 * width is found by dividing by it.
 */
const UNKNOWN_DURATION = 1000

/** Shows the position in a video, and jumps to the place where the finger leaves it. */
export function AVSlider({
  videoRef,
  status,
  style,
  sliderHeight = 3,
  thumbWidth = 14,
  minColor = '#4C72FF',
  maxColor = '#FFFFFF66',
  bubbleColor = '#4C72FF',
  bubbleTextStyle,
  bubbleTranslateY = -32,
  renderBubble,
  reactionProgress,
  reactionProgressText,
  reactionPositionText,
  reactionDurantionText,
}: AVSliderProps) {
  const position = status.isLoaded ? status.position : 0
  const duration = (status.isLoaded && status.duration) || UNKNOWN_DURATION
  const progress = useSharedValue(position)
  const maximum = useSharedValue(duration)
  const isScrubbing = useSharedValue(false)
  const width = useSharedValue(0)
  const [isLaidOut, setIsLaidOut] = useState(false)

  // While a finger drags, reports from the player are ignored; otherwise the thumb would jump back
  // to the playing position. The position text is also set only here, so it keeps the player's
  // time while the progress text follows the finger.
  useEffect(() => {
    if (isScrubbing.get()) return
    progress.set(position)
    reactionPositionText?.set(formatMediaTimeWorklet(position))
  }, [position, progress, isScrubbing, reactionPositionText])
  useEffect(() => maximum.set(duration), [duration, maximum])

  // Passes on every change of the slider's value, whether it came from the player or from a
  // gesture.
  useAnimatedReaction(
    () => progress.value,
    (value) => {
      reactionProgress?.set(value)
      reactionProgressText?.set(formatMediaTimeWorklet(value))
    },
  )
  useAnimatedReaction(
    () => maximum.value,
    (value) => reactionDurantionText?.set(formatMediaTimeWorklet(value)),
  )

  const seek = (to: number) => videoRef.current?.seek(to)
  // Turns a touch position into a time, limited to the track. With a width of 300 and a maximum of
  // 60000, x = 75 gives 15000, x = -20 gives 0 and x = 340 gives 60000. Before the first layout
  // the width is 0 and the division would give NaN, so the value is left alone.
  const follow = (x: number) => {
    'worklet'
    if (width.value > 0) progress.value = (Math.min(Math.max(x, 0), width.value) / width.value) * maximum.value
  }
  const drag = Gesture.Pan()
    .enabled(status.isLoaded)
    .onStart(({ x }) => {
      isScrubbing.value = true
      follow(x)
    })
    .onUpdate(({ x }) => follow(x))
    .onFinalize((_event, hasMoved) => {
      // This also runs for a drag that never began or was cancelled; hasMoved is false then and no
      // seek is sent. The seek has to be scheduled because gesture callbacks run on the UI thread,
      // while the video's ref belongs to the JavaScript thread.
      if (hasMoved) scheduleOnRN(seek, progress.value)
      isScrubbing.value = false
    })
  // A tap is recognised only after the drag has failed, so one touch can't seek twice. It doesn't
  // set isScrubbing, so the bubble stays hidden.
  const tap = Gesture.Tap()
    .enabled(status.isLoaded)
    .onEnd(({ x }) => {
      follow(x)
      scheduleOnRN(seek, progress.value)
    })

  const played = useDerivedValue(() => Math.min(progress.value / maximum.value, 1) * width.value)
  const playedStyle = useAnimatedStyle(() => ({ width: played.value }))
  // Half the thumb's width is taken off to centre it on the end of the played part: at 75 a thumb
  // of 14 starts at 68.
  const thumbStyle = useAnimatedStyle(() => ({ transform: [{ translateX: played.value - thumbWidth / 2 }] }))
  const bubbleStyle = useAnimatedStyle(() => ({
    opacity: isScrubbing.value ? 1 : 0,
    transform: [{ translateX: played.value - BUBBLE_WIDTH / 2 }, { translateY: bubbleTranslateY }],
  }))
  const bubbleText = useDerivedValue(() => formatMediaTimeWorklet(progress.value))

  return (
    <GestureDetector gesture={Gesture.Exclusive(drag, tap)}>
      <View
        style={[styles.row, style]}
        onLayout={({ nativeEvent }) => {
          // Setting the shared width doesn't draw the component again, so the state beside it
          // does. The thumb is mounted only then, when its place can be worked out.
          width.set(nativeEvent.layout.width)
          setIsLaidOut(true)
        }}
      >
        <View style={[styles.track, { height: sliderHeight, backgroundColor: maxColor }]}>
          <Animated.View style={[{ height: sliderHeight, backgroundColor: minColor }, playedStyle]} />
        </View>
        {isLaidOut && (
          <Animated.View
            style={[
              styles.thumb,
              { width: thumbWidth, height: thumbWidth, borderRadius: thumbWidth / 2, backgroundColor: minColor },
              thumbStyle,
            ]}
          />
        )}
        <Animated.View style={[styles.bubble, bubbleStyle]} pointerEvents="none">
          {renderBubble ? (
            renderBubble()
          ) : (
            <View style={[styles.bubbleBox, { backgroundColor: bubbleColor }]}>
              <ReText text={bubbleText} lineHeight={24} style={[styles.bubbleText, bubbleTextStyle]} />
            </View>
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  )
}

/**
 * Fixed, so that the bubble can be centred without measuring it. A bubble from renderBubble is
 * placed in a box of this width too.
 */
const BUBBLE_WIDTH = 84

const styles = StyleSheet.create({
  row: { height: 40, justifyContent: 'center' },
  track: { borderRadius: 2, overflow: 'hidden' },
  thumb: { position: 'absolute', left: 0 },
  bubble: { position: 'absolute', left: 0, width: BUBBLE_WIDTH, alignItems: 'center' },
  bubbleBox: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 6 },
  bubbleText: { width: 64, fontSize: 20, color: colors.white, textAlign: 'center', fontVariant: ['tabular-nums'] },
})
