/*
 * Draws a disc with a spinner that follows a pull on the scroll view and rests below the top edge
 * during a refresh. `watchPulls` reports the gesture, and one animated value, `distance`, drives
 * the position, turn and opacity of the disc. The owner controls `refreshing`; this component
 * merely asks for a refresh through `onRefresh`.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native'
import { colors } from '@/res'
import { watchPulls } from './pullGesture'
import type { RefreshControlProps } from './RefreshControl'

/** The distance that starts a refresh, and the place of the disc while it runs. */
const TRIGGER_DISTANCE = 64
const RESTING_DISTANCE = 56

/** Pull-to-refresh for the browser. The framework passes the scroll view as its only child. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  colors: spinnerColors,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) {
  const box = useRef<View>(null)
  const [distance] = useState(() => new Animated.Value(0))
  const [isPulled, setIsPulled] = useState(false)

  // Effect events read the latest props, so the gesture watcher needn't be set up again when they
  // change.
  const canPull = useEffectEvent(() => enabled && !refreshing)
  const release = useEffectEvent((pulled: number) => {
    slide(distance, 0) // goes back unless the owner begins to refresh
    // A pull of 64 asks for a refresh, one of 63 just slides back. If the owner then sets
    // `refreshing`, the effect below moves the disc to 56.
    if (pulled >= TRIGGER_DISTANCE) onRefresh?.()
  })
  useEffect(
    () =>
      watchPulls(box.current as unknown as HTMLElement, {
        canPull: () => canPull(),
        onPull(pulled) {
          // Never reset, so the disc stays mounted while it slides back.
          setIsPulled(true)
          distance.setValue(pulled)
        },
        onRelease: (pulled) => release(pulled),
      }),
    [distance],
  )
  useEffect(() => {
    if (!refreshing) return
    slide(distance, RESTING_DISTANCE)
    // Runs when `refreshing` ends and sends the disc back up.
    return () => slide(distance, 0)
  }, [distance, refreshing])

  // A pull of 32 turns the spinner by 135 degrees. The turn goes on past 64, while the opacity
  // stops at 1 from 56 on.
  const turn = distance.interpolate({ inputRange: [0, TRIGGER_DISTANCE], outputRange: ['0deg', '270deg'] })
  const opacity = distance.interpolate({ inputRange: [0, RESTING_DISTANCE], outputRange: [0, 1], extrapolate: 'clamp' })
  return (
    <View ref={box} style={[style, styles.box]}>
      {children}
      {(isPulled || refreshing) && (
        <Animated.View
          pointerEvents="none"
          style={[styles.disc, { top: progressViewOffset - DISC_SIZE, opacity, transform: [{ translateY: distance }] }]}
        >
          <Animated.View style={{ transform: [{ rotate: refreshing ? '0deg' : turn }] }}>
            <ActivityIndicator
              aria-label="加载中"
              size={22}
              animating={refreshing}
              hidesWhenStopped={false}
              color={spinnerColors?.[0] ?? colors.primary}
            />
          </Animated.View>
        </Animated.View>
      )}
    </View>
  )
}

function slide(distance: Animated.Value, toValue: number) {
  Animated.timing(distance, { toValue, duration: 200, useNativeDriver: false }).start()
}

/**
 * At distance 0 and without an offset the disc lies 40 above the box, where `overflow: 'hidden'`
 * hides it. At rest its top is at 56 - 40 = 16.
 */
const DISC_SIZE = 40

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: DISC_SIZE,
    height: DISC_SIZE,
    borderRadius: DISC_SIZE / 2,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(35, 38, 58, 0.16)',
  },
})
