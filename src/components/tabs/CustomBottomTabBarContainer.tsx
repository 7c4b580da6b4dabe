/*
 * Lays a full-screen panel, the tab bar and a middle button over each other and moves them
 * together. One shared value, `offset`, holds the panel's distance from the top of the screen, and
 * the three animated styles derive from it. Drags write it directly, while taps, the ends of drags
 * and the functions on `CustomBottomTabBarContainerHelper` go through `moveTo`, which animates it.
 * React state changes only when such an animation has finished, so a drag doesn't render the
 * panel's content again.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { type ReactNode, useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { LottieView } from '@/platform/LottieView'
import { trackVqHomeView } from '@/platform/trackers'
import { dimensions } from '@/res'
import { pags } from '@/res/pags'
import { CustomBottomTabBarContainerHelper } from './bottomTabBarPanel'
import { CustomBottomTabBar } from './CustomBottomTabBar'
import { clampOffset, opens, staysOpen } from './pullUpPanel'

const WIDTH = dimensions.sw
const HEIGHT = dimensions.deviceHeight
const BAR_HEIGHT = dimensions.bottomTabBarHeight + dimensions.insetsBottom
/**
 * Reversing an ease-in curve with `Easing.out` makes the movement start fast and slow down at its
 * end.
 */
const MOVE = { duration: 300, easing: Easing.out(Easing.bezierFn(0.42, 0, 1, 1)) }

type Props = {
  bottomTabBar: BottomTabBarProps
  /** Draws the panel's content. `isVisible` changes when the panel has opened or closed completely. */
  renderEntry: (isVisible: boolean) => ReactNode
}

/** The tab bar for advisors who make plans. Its middle button pulls up a panel over the whole screen. */
export function CustomBottomTabBarContainer({ bottomTabBar, renderEntry }: Props) {
  // A style that reads a member of an object copies the whole object to the UI thread, and gestures can't be copied.
  const { offset, isVisible, panelGesture, buttonGesture } = usePanel()
  // The corners straighten as the panel rises: the radius is WIDTH when the panel is down at
  // HEIGHT, half of that halfway up and 0 at the top.
  const panelStyle = useAnimatedStyle(() => {
    const translateY = clampOffset(offset.value, HEIGHT)
    const radius = (WIDTH * translateY) / HEIGHT
    return { transform: [{ translateY }], borderTopLeftRadius: radius, borderTopRightRadius: radius }
  })
  // When the panel is fully open the bar has sunk by its own height and is just below the screen.
  const barStyle = useAnimatedStyle(() => {
    const sunk = BAR_HEIGHT * openness(offset)
    return { transform: [{ translateY: sunk }], borderTopLeftRadius: sunk, borderTopRightRadius: sunk }
  })
  // The button sinks 1.6 times as far as the bar, and therefore faster, but both follow the same
  // openness.
  const buttonStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: 1.6 * BAR_HEIGHT * openness(offset) }],
  }))
  return (
    <>
      <GestureDetector gesture={panelGesture}>
        <Animated.View aria-hidden={!isVisible} style={[styles.panel, panelStyle]}>
          {renderEntry(isVisible)}
        </Animated.View>
      </GestureDetector>
      <Animated.View style={[styles.bar, barStyle]}>
        <CustomBottomTabBar {...bottomTabBar} />
      </Animated.View>
      <GestureDetector gesture={buttonGesture}>
        <Animated.View style={[styles.button, buttonStyle]} accessibilityRole="button" accessibilityLabel="规划">
          <CenterButton style={styles.centerButton} />
        </Animated.View>
      </GestureDetector>
    </>
  )
}

/**
 * How far the panel is open, from its clamped offset: HEIGHT gives 0, a quarter of HEIGHT gives
 * 0.75, and 0 gives 1.
 */
function openness(offset: SharedValue<number>) {
  'worklet'
  return 1 - clampOffset(offset.value, HEIGHT) / HEIGHT
}

/**
 * Owns the panel's position and the gestures that change it. Only one such panel can be mounted at
 * a time, because its functions are put on a shared helper object.
 */
function usePanel() {
  const [isVisible, setIsVisible] = useState(false)
  const offset = useSharedValue(HEIGHT)
  /** The place of the panel, or the one to which it is moving. The next drag starts from there. */
  const rest = useSharedValue(HEIGHT)
  // Changes as soon as a movement begins, whereas `isVisible` waits for its end. While the panel
  // is opening this is already true and `isVisible` is still false.
  const isShowing = useSharedValue(false)

  // A worklet, because gestures call it on the UI thread. The helper's functions call it from the
  // JavaScript thread.
  const moveTo = (show: boolean) => {
    'worklet'
    const place = show ? 0 : HEIGHT
    rest.value = place // here it still has the old value
    isShowing.value = show
    // A new drag or movement cancels this animation, and `isFinished` is then false. Without the
    // check, an interrupted opening would report the panel as visible. React state can't be set on
    // the UI thread, hence `scheduleOnRN`.
    offset.value = withTiming(place, MOVE, (isFinished) => {
      if (isFinished) scheduleOnRN(setIsVisible, show)
    })
  }
  // The button and the panel drag alike and differ only in the rule that decides, from the last
  // offset and speed, whether the panel ends up open.
  const drag = (isOpenAfter: typeof opens) =>
    Gesture.Pan()
      .onUpdate(({ translationY }) => {
        // `translationY` counts from the start of the drag, so it is added to the resting place
        // and not to the current offset, which would add the same distance repeatedly.
        offset.value = rest.value + translationY
      })
      .onEnd(({ velocityY }) => moveTo(isOpenAfter(offset.value, velocityY, HEIGHT)))

  // Without a dependency list this runs after every render, so the helper holds the functions of
  // the latest one.
  useEffect(() => {
    Object.assign(CustomBottomTabBarContainerHelper, {
      show() {
        // Has to come before `moveTo`, which sets `isShowing`. Calling `show` again while the
        // panel is open tracks no second view.
        if (!isShowing.value) trackVqHomeView()
        moveTo(true)
      },
      dismiss: () => moveTo(false),
      isShowed: () => isShowing.value,
    })
  })
  // The empty list limits this to unmounting. As a cleanup of the effect above it would remove the
  // functions at each render.
  useEffect(
    () => () => {
      // The next advisor may have no panel, so these functions must not stay.
      for (const name of ['show', 'dismiss', 'isShowed'] as const) delete CustomBottomTabBarContainerHelper[name]
    },
    [],
  )
  const tap = Gesture.Tap().onEnd(() => moveTo(true))
  // In a race the first gesture to be recognised cancels the other, so dragging the button doesn't
  // count as a tap as well.
  return { isVisible, offset, panelGesture: drag(staysOpen), buttonGesture: Gesture.Race(tap, drag(opens)) }
}

export function CenterButton({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.center, style]}>
      <LottieView source={pags.vqEntrance} isLooping style={styles.entrance} />
    </View>
  )
}

/**
 * The button lies above the bar and the bar above the panel, so both stay visible until they have
 * sunk. The button's place, the third fifth of the width, is the gap that the tab bar leaves free.
 */
const styles = StyleSheet.create({
  panel: { position: 'absolute', top: 0, left: 0, zIndex: 100, width: WIDTH, height: 2 * HEIGHT, overflow: 'hidden' },
  bar: { position: 'absolute', bottom: 0, left: 0, zIndex: 300, width: WIDTH, height: BAR_HEIGHT, overflow: 'hidden' },
  button: {
    position: 'absolute',
    bottom: 0,
    left: (2 * WIDTH) / 5,
    zIndex: 400,
    width: WIDTH / 5,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  centerButton: { height: BAR_HEIGHT, paddingBottom: dimensions.insetsBottom },
  center: { width: WIDTH / 5, height: (WIDTH / 5) * (39 / 35), alignItems: 'center', justifyContent: 'center' },
  entrance: { width: 40, height: 45 },
})
