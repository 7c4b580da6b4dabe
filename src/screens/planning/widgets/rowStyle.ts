import { StyleSheet } from 'react-native'
import { colors, dimensions } from '@/res'

/** The rows of a card, with thin lines between them. */
export const { row: rowStyle } = StyleSheet.create({
  row: {
    marginHorizontal: dimensions.h,
    paddingHorizontal: 0,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
})
