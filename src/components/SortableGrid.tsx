import { type ReactNode, useEffect } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { type CellLayout, cellPlace, movedTo, nearestCell } from './sortableCells'

type SortableGridProps<Item> = {
  items: readonly Item[]
  keyOf: (item: Item) => string
  renderItem: (item: Item) => ReactNode
  layout: CellLayout
  /** Allows to move cells after a long press. */
  isSortable: boolean
  onDragStart?: () => void
  onDragEnd?: () => void
  /** Called with the new order after a cell has been moved. */
  onSort: (items: Item[]) => void
  style?: StyleProp<ViewStyle>
}

/** Cells of the same size that can be sorted by dragging. With one column it is a list. */
export function SortableGrid<Item>({
  items,
  keyOf,
  renderItem,
  layout,
  isSortable,
  onDragStart,
  onDragEnd,
  onSort,
  style,
}: SortableGridProps<Item>) {
  const keys = items.map(keyOf)
  const order = useSharedValue(keys)
  const content = JSON.stringify(keys)
  useEffect(() => order.set(JSON.parse(content)), [content, order])

  const drop = (newOrder: string[]) => {
    onDragEnd?.()
    if (newOrder.join() !== keys.join()) onSort(newOrder.map((key) => items[keys.indexOf(key)]!))
  }
  const rows = Math.ceil(items.length / layout.columns)
  return (
    <Animated.View style={[{ height: rows * (layout.height + layout.gap) }, style]}>
      {items.map((item, index) => (
        <SortableCell
          key={keys[index]}
          name={keys[index]!}
          index={index}
          order={order}
          layout={layout}
          isSortable={isSortable}
          onDragStart={onDragStart}
          onDrop={drop}
        >
          {renderItem(item)}
        </SortableCell>
      ))}
    </Animated.View>
  )
}

type SortableCellProps = {
  name: string
  index: number
  order: SharedValue<string[]>
  layout: CellLayout
  isSortable: boolean
  onDragStart?: () => void
  onDrop: (order: string[]) => void
  children: ReactNode
}

function SortableCell({ name, index, order, layout, isSortable, onDragStart, onDrop, children }: SortableCellProps) {
  const isHeld = useSharedValue(false)
  const from = useSharedValue({ x: 0, y: 0 })
  const finger = useSharedValue({ x: 0, y: 0 })

  const drag = Gesture.Pan()
    .enabled(isSortable)
    .activateAfterLongPress(250)
    .onStart(() => {
      from.set(cellPlace(order.get().indexOf(name), layout))
      finger.set(from.get())
      isHeld.set(true)
      if (onDragStart) scheduleOnRN(onDragStart)
    })
    .onUpdate(({ translationX, translationY }) => {
      const { x, y } = { x: from.get().x + translationX, y: from.get().y + translationY }
      finger.set({ x, y })
      const nearest = nearestCell(x, y, order.get().length, layout)
      if (order.get()[nearest] !== name) order.set(movedTo(order.get(), name, nearest))
    })
    .onFinalize(() => {
      if (!isHeld.get()) return
      isHeld.set(false)
      scheduleOnRN(onDrop, order.get())
    })

  const placeStyle = useAnimatedStyle(() => {
    if (isHeld.get()) {
      const { x, y } = finger.get()
      return { zIndex: 1, opacity: 0.85, transform: [{ translateX: x }, { translateY: y }, { scale: 1.07 }] }
    }
    // At its first drawing a new cell isn't part of the order yet.
    const place = order.get().indexOf(name)
    const { x, y } = cellPlace(place < 0 ? index : place, layout)
    return {
      zIndex: 0,
      opacity: 1,
      transform: [{ translateX: withTiming(x) }, { translateY: withTiming(y) }, { scale: withTiming(1) }],
    }
  })
  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[styles.cell, { width: layout.width, height: layout.height }, placeStyle]}>
        {children}
      </Animated.View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({ cell: { position: 'absolute', top: 0, left: 0 } })
