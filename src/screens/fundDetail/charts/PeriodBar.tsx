/*
 * Draws a row of period buttons as tabs and reports the code of the one that is pressed. It keeps
 * no state: the owner passes in the selected code, and the marking moves when the owner passes a
 * new one after onSelect.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions } from '@/res'
import type { ChartPeriod } from './chartPeriods'

type PeriodBarProps = {
  /**
   * Codes must differ within a list, since they are the React keys and also decide which button is
   * marked.
   */
  periods: ChartPeriod[]
  selected: string
  onSelect: (code: string) => void
  style?: StyleProp<ViewStyle>
}

export function PeriodBar({ periods, selected, onSelect, style }: PeriodBarProps) {
  return (
    <View role="tablist" style={[styles.bar, style]}>
      {periods.map(({ title, code }) => {
        // The selected button is disabled too, so a second press on it doesn't reach onSelect.
        const isSelected = code === selected
        return (
          <KQTouchableOpacity
            key={code}
            role="tab"
            aria-selected={isSelected}
            activeOpacity={0.6}
            wait={0} // people go back and forth to compare
            disabled={isSelected}
            hitSlop={dimensions.hitSlop}
            style={[styles.button, isSelected && styles.selected]}
            onPress={() => onSelect(code)}
          >
            <Text style={[styles.text, isSelected && styles.selectedText]}>{title}</Text>
          </KQTouchableOpacity>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  button: {
    height: 23,
    minWidth: 56,
    paddingHorizontal: 10,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 11.5,
    borderWidth: dimensions.hair,
    borderColor: colors.disable,
  },
  selected: { borderWidth: 1, borderColor: colors.primary },
  text: { fontSize: 13, color: colors.content },
  selectedText: { color: colors.primary },
})
