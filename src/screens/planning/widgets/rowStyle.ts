import { StyleSheet } from 'react-native'
import { colors, dimensions } from '@/res'

/** The rows of a card, parted by hair lines. */
export const { row: rowStyle } = StyleSheet.create({
  row: {
    marginHorizontal: dimensions.h,
    paddingHorizontal: 0,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
})
