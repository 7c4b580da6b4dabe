import type { ReactElement } from 'react'
import { type ColorValue, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { colors, hairs } from '@/res'

export type Segment = {
  label?: string
  /** Drawn after the label. */
  element?: ReactElement
}

type SegmentedControlProps<Value extends Segment> = {
  values: Value[]
  index: number
  /** Called when another segment is pressed. The selection doesn't change until `index` does. */
  onValueChange?: (value: Value, index: number, values: Value[]) => void
  tintColor?: ColorValue
  /** The segments take its corner radius and border width. */
  style?: StyleProp<ViewStyle>
}

/** Segments of equal width in a frame. The selected one is filled. */
export function SegmentedControl<Value extends Segment>({
  values,
  index,
  onValueChange,
  tintColor = colors.primary,
  style,
}: SegmentedControlProps<Value>) {
  const { borderRadius = 4, borderWidth = hairs(3) } = StyleSheet.flatten(style) ?? {}
  return (
    <View role="tablist" style={[styles.row, style, styles.bare]}>
      {values.map((value, position) => {
        const isSelected = position === index
        const isFirst = position === 0
        const isLast = position === values.length - 1
        return (
          <TouchableOpacity
            key={position}
            accessibilityRole="tab"
            aria-selected={isSelected}
            activeOpacity={1}
            onPress={() => {
              if (!isSelected) onValueChange?.(value, position, values)
            }}
            style={[
              styles.segment,
              {
                borderColor: tintColor,
                borderWidth,
                backgroundColor: isSelected ? tintColor : colors.white,
              },
              isFirst && { borderTopLeftRadius: borderRadius, borderBottomLeftRadius: borderRadius },
              isLast
                ? { borderTopRightRadius: borderRadius, borderBottomRightRadius: borderRadius }
                : { borderRightWidth: 0 },
            ]}
          >
            {value.label ? (
              <Text numberOfLines={1} style={[styles.label, { color: isSelected ? colors.white : tintColor }]}>
                {value.label}
              </Text>
            ) : null}
            {value.element}
          </TouchableOpacity>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', overflow: 'hidden' },
  bare: { borderWidth: 0, borderRadius: 0 },
  segment: { flex: 1, flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  label: { fontSize: 14 },
})
