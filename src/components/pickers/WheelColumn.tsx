/*
 * Draws one turning column and settles it on a row after a drag, a tap, a step or a new
 * `selectedRow`. The shared `offset` places the rows on the UI thread, while React state holds
 * only the middle of the mounted slice. `restingRow` is the row where the wheel stands or to which
 * it is turning. A turn sets it first and reports the row without waiting for the animation; when
 * the parent answers with the new `selectedRow`, `follow` finds the target already set.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Text } from '@/components/basics'
import { spinInput } from '@/platform/spinInput'
import { colors } from '@/res'
import { draggedTo, nearestRow, ROW_HEIGHT, release, rowAt, rowLook, WHEEL_HEIGHT } from './wheelMotion'

/** Only so many rows above and below the middle are drawn. They are exchanged as the wheel turns. */
const ROWS_AROUND = 12
/**
 * The slice moves in steps of five rows: at row 7 its middle is 5, at row 8 it is 10. The wheel is
 * then at most 2.5 rows from the middle, which leaves more rows on either side than can be seen.
 */
const EXCHANGE_AFTER = 5

export type WheelColumnProps = {
  rows: string[]
  selectedRow: number
  /** Called as soon as it is certain where the wheel will stop, so that a quick "确定" takes the row that is seen. */
  onTurn: (row: number) => void
  /** The column's part of the width. */
  flex?: number
  label?: string
  textStyle?: StyleProp<TextStyle>
}

export function WheelColumn({ rows, selectedRow, onTurn, flex = 1, label, textStyle }: WheelColumnProps) {
  const rowCount = rows.length
  const offset = useSharedValue(selectedRow * ROW_HEIGHT)
  const restingRow = useSharedValue(selectedRow)
  // Notes from the start of a touch that its later events need: the offset at that time, whether
  // the wheel was off its resting place, and the time of the last move.
  const drag = useSharedValue({ from: 0, wasTurning: false, lastMove: 0 })
  const [middle, setMiddle] = useState(selectedRow)

  const turnTo = (row: number, duration: number) => {
    'worklet'
    restingRow.set(row)
    offset.set(withTiming(row * ROW_HEIGHT, { duration, easing: Easing.out(Easing.cubic) }))
  }
  const report = (row: number) => {
    if (row !== selectedRow) onTurn(row)
  }
  const turnBy = (steps: number) => {
    // Steps count from the target, not from the present offset, so quick ones add up: two
    // increments from row 3 lead to row 5 even while the first turn is running.
    const row = nearestRow((restingRow.get() + steps) * ROW_HEIGHT, rowCount)
    turnTo(row, 250)
    report(row)
  }

  // A row that this column has reported itself equals `restingRow`, so its animation runs on with
  // its own duration. A change from outside, such as a day cut from 31 to 29, turns the wheel.
  const follow = useEffectEvent((row: number) => {
    if (row !== restingRow.get()) turnTo(row, 250)
  })
  useEffect(() => follow(selectedRow), [selectedRow])

  useAnimatedReaction(
    () => Math.round(offset.get() / ROW_HEIGHT / EXCHANGE_AFTER) * EXCHANGE_AFTER,
    (next, previous) => {
      if (next !== previous) scheduleOnRN(setMiddle, next)
    },
  )

  // The minimum distance of 0 lets this one gesture handle taps too, and a touch stops a turning
  // wheel before the finger moves.
  const pan = Gesture.Pan()
    .minDistance(0)
    .onBegin(() => {
      const wasTurning = offset.get() !== restingRow.get() * ROW_HEIGHT
      drag.set({ from: offset.get(), wasTurning, lastMove: 0 })
      cancelAnimation(offset)
    })
    .onUpdate(({ translationY }) => {
      // A finger moving up has a negative translation: from row 3, at 138, a move of -92 gives
      // 230, which is row 5.
      offset.set(draggedTo(drag.get().from - translationY, rowCount))
      drag.set({ ...drag.get(), lastMove: performance.now() })
    })
    .onFinalize(({ translationY, velocityY, y }) => {
      const { wasTurning, lastMove } = drag.get()
      // A touch that stopped a turning wheel isn't a tap, or it would choose the row that happened
      // to be under the finger.
      const isTap = Math.abs(translationY) < 4 && !wasTurning
      // A finger that rests before it leaves the wheel has stopped it, but a browser still reports its last speed.
      const speed = performance.now() - lastMove < 60 ? -velocityY : 0
      const { row, duration } = isTap
        ? { row: rowAt(offset.get(), y, rowCount), duration: 250 }
        : release(offset.get(), speed, rowCount)
      turnTo(row, duration)
      scheduleOnRN(report, row)
    })

  // Adding `first` makes keys and indexes count in the full list, so rows that stay in the slice
  // keep their components when it moves.
  const first = Math.max(0, middle - ROWS_AROUND)
  return (
    <GestureDetector gesture={pan}>
      <View
        accessible
        accessibilityRole="adjustable"
        aria-label={label}
        aria-valuetext={rows[selectedRow]}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => turnBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
        {...spinInput({ onSteps: turnBy })}
        style={[styles.column, { flex }]}
      >
        {rows.slice(first, middle + ROWS_AROUND).map((text, index) => (
          <WheelRow key={first + index} text={text} index={first + index} offset={offset} textStyle={textStyle} />
        ))}
      </View>
    </GestureDetector>
  )
}

type WheelRowProps = { text: string; index: number; offset: SharedValue<number>; textStyle: StyleProp<TextStyle> }

function WheelRow({ text, index, offset, textStyle }: WheelRowProps) {
  const lookStyle = useAnimatedStyle(() => {
    // The distance is negative above the middle. With the offset at 460, row 11 is 46 away and is
    // drawn about 44.9 below the middle.
    const { translateY, scale, opacity } = rowLook(index * ROW_HEIGHT - offset.get())
    return { opacity, transform: [{ translateY }, { scaleY: scale }] }
  })
  return (
    <Animated.View style={[styles.row, lookStyle]}>
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </Text>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  column: { height: WHEEL_HEIGHT, overflow: 'hidden' },
  row: {
    position: 'absolute',
    top: (WHEEL_HEIGHT - ROW_HEIGHT) / 2,
    left: 0,
    right: 0,
    height: ROW_HEIGHT,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 8,
    // The column takes the touches itself, because the row under the finger may be exchanged.
    pointerEvents: 'none',
  },
  text: { fontSize: 20, color: colors.title, fontVariant: ['tabular-nums'] },
})
