import { type ReactElement, type Ref, useImperativeHandle, useState } from 'react'
import { type ColorValue, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { colors, hairs } from '@/res'
import type { Inset } from '@/res/insets'

export type SegmentNext = {
  label?: string
  /** Drawn after the label. */
  element?: ReactElement
  hitSlop?: Inset
}

export type SegmentedControlNextHandle = {
  /** Changes the selection without calling `onValueChange`. */
  changeSelectIndex(index: number): void
}

type SegmentedControlNextProps<Value extends SegmentNext> = {
  values: Value[]
  onValueChange: (value: Value, index: number, values: Value[]) => void
  /** Only the first value is used. */
  selectedIndex?: number
  disable?: boolean
  /** The colour of the frame and of the selected segment. */
  tintColor?: ColorValue
  /** The colour of the frame only. */
  borderColor?: ColorValue
  selectTextColor?: ColorValue
  unSelectTextColor?: ColorValue
  /** The segments take its corner radius and border width. */
  style?: StyleProp<ViewStyle>
  ref?: Ref<SegmentedControlNextHandle>
}

/** Like `SegmentedControl`, but it keeps the selection itself and has more colours. */
export function SegmentedControlNext<Value extends SegmentNext>({
  values,
  onValueChange,
  selectedIndex = 0,
  disable = false,
  tintColor = colors.primary,
  borderColor = tintColor,
  selectTextColor = colors.white,
  unSelectTextColor = colors.primary,
  style,
  ref,
}: SegmentedControlNextProps<Value>) {
  const [selected, setSelected] = useState(selectedIndex)
  useImperativeHandle(ref, () => ({ changeSelectIndex: setSelected }), [])

  const select = (index: number) => {
    if (disable || index === selected) return
    setSelected(index)
    onValueChange(values[index]!, index, values)
  }
  const { borderRadius = 4, borderWidth = hairs(2) } = StyleSheet.flatten(style) ?? {}
  return (
    <View role="tablist" style={[styles.row, style, styles.bare]}>
      {values.map(({ label, element, hitSlop }, index) => {
        const isSelected = index === selected
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole="tab"
            aria-selected={isSelected}
            activeOpacity={1}
            hitSlop={hitSlop}
            onPress={() => select(index)}
            style={[
              styles.segment,
              { borderColor, borderWidth, backgroundColor: isSelected ? tintColor : colors.white },
              index === 0 && { borderTopLeftRadius: borderRadius, borderBottomLeftRadius: borderRadius },
              index === values.length - 1
                ? { borderTopRightRadius: borderRadius, borderBottomRightRadius: borderRadius }
                : { borderRightWidth: 0 },
            ]}
          >
            {label ? (
              <Text
                numberOfLines={1}
                style={[styles.label, { color: isSelected ? selectTextColor : unSelectTextColor }]}
              >
                {label}
              </Text>
            ) : null}
            {element}
          </TouchableOpacity>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bare: { borderWidth: 0, borderRadius: 0 },
  segment: { flex: 1, flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  label: { fontSize: 14 },
})
