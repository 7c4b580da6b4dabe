import { StyleSheet } from 'react-native'
import { colors, dimensions } from '@/res'

/** Shared by the rows of folders and files. */
export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 68,
    marginLeft: dimensions.h,
    paddingVertical: 12,
    paddingRight: dimensions.h,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 16, lineHeight: 23, color: colors.title },
  notes: { flexDirection: 'row', gap: 36 },
  note: { fontSize: 12, color: colors.subtitle },
})
