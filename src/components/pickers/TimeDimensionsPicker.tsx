/*
 * Draws a title with a row of tabs beside it, then the optional content and a closing line. It
 * keeps no state: a press reports the position of the tab through `onTabIndexChanged`, and the
 * highlight moves only when the caller passes the new `tabIndex` back.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, fontWeights, hairs } from '@/res'

type TimeDimensionsPickerProps = {
  title: string
  /**
   * The texts are also the React keys, so they must differ from one another. Their order gives the
   * reported positions: with the default texts, 季度 is 1.
   */
  options?: readonly string[]
  /**
   * Counted from 0. An index outside `options`, such as -1, leaves all tabs unselected.
   */
  tabIndex: number
  /**
   * A press on the selected tab is passed on as well, so the index may be the same as before.
   */
  onTabIndexChanged: (index: number) => void
  /** Shown above the line at the end of the head. */
  children?: ReactNode
}

/** The head of a card with buttons for month, quarter and year. */
export function TimeDimensionsPicker({
  title,
  options = ['月度', '季度', '年度'],
  tabIndex,
  onTabIndexChanged,
  children,
}: TimeDimensionsPickerProps) {
  return (
    <>
      <View style={styles.row}>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <View role="tablist" style={styles.options}>
          {options.map((option, position) => {
            const isSelected = position === tabIndex
            // The tab is 24 high, and the hit slop asks for 10 more above and below, 44 in total,
            // which fits into the row of 48.
            return (
              <KQTouchableOpacity
                key={option}
                role="tab"
                aria-selected={isSelected}
                activeOpacity={0.6}
                hitSlop={{ top: 10, bottom: 10 }}
                style={[styles.option, isSelected && styles.selected]}
                onPress={() => onTabIndexChanged(position)}
              >
                <Text style={[styles.name, isSelected && styles.selectedName]}>{option}</Text>
              </KQTouchableOpacity>
            )
          })}
        </View>
      </View>
      {children}
      <Divider />
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: 16 },
  title: { flex: 1, fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  options: { flexDirection: 'row', gap: 4 },
  option: {
    width: 54,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: hairs(2),
    borderColor: '#CECECE',
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.primary, backgroundColor: colors.primary },
  name: { fontSize: 13, color: colors.title },
  selectedName: { color: colors.white },
})
