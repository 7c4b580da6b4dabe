/*
 * Shows two options under one title and marks the one at checkIndex. The choice is held by the
 * parent, which receives the index of the option selected.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { colors, dimensions } from '@/res'
import { VQSelectRadius } from './VQSelectRadius'

type IncreaseModeCellProps = {
  /** 0 by a ratio, 1 by an amount. */
  checkIndex: number
  /**
   * Gets 0 or 1, the same numbering as checkIndex.
   */
  onItemPress: (index: number) => void
  style?: StyleProp<ViewStyle>
}

/** The choice between growth by a ratio and by an amount. */
export function IncreaseModeCell({ checkIndex, onItemPress, style }: IncreaseModeCellProps) {
  // The position in this array is the value itself, so reordering the labels would change the
  // meaning of stored choices. An index other than 0 or 1 marks neither.
  return (
    <View style={[styles.cell, style]}>
      <Text style={styles.title}>增额模式</Text>
      <View style={styles.modes}>
        {['按比例', '按金额'].map((text, index) => (
          <VQSelectRadius
            key={text}
            text={text}
            isSelected={index === checkIndex}
            onSelected={() => onItemPress(index)}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 18,
    paddingHorizontal: dimensions.h,
    backgroundColor: colors.white,
  },
  title: { fontSize: 16, color: colors.title },
  modes: { gap: 18 },
})
