import { StyleSheet } from 'react-native'
import { colors, dimensions, fontWeights } from '@/res'

/** Shared by the rows of all kinds. */
export const holdingStyles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingVertical: 16, backgroundColor: colors.white },
  nameLine: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: fontWeights.Semibold, color: colors.title },
  tag: {
    flexShrink: 0,
    marginLeft: 8,
    paddingHorizontal: 5,
    borderWidth: dimensions.hair,
    borderColor: colors.warning,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 16,
    color: colors.warning,
  },
  bank: { marginTop: 4, fontSize: 12, color: colors.contentLight },
  lower: {
    flexDirection: 'row',
    marginTop: 12,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 6,
    backgroundColor: colors.background,
  },
  /** At least half of the line, and more if the text needs it. */
  lowerFirst: { minWidth: '50%', paddingRight: 8 },
  lowerText: { fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: colors.contentLight },
})
