/*
 * Creates a few fixed styles for a tab bar and a title. They are made as soon as the module loads,
 * unlike the entries of `stylez`.
 */
import { StyleSheet } from 'react-native'
import { colors } from './colors'
import { dimensions } from './dimensions'

export const sheets = StyleSheet.create({
  tabBar: {
    backgroundColor: colors.white,
    height: 48,
    elevation: 0,
    shadowColor: colors.transparent,
    borderBottomColor: colors.line,
    borderBottomWidth: dimensions.hair / 2,
  },
  tabIndicator: { backgroundColor: colors.primary, height: 2, borderRadius: 1 },
  title: { color: colors.title, fontSize: 18, textAlign: 'center', textAlignVertical: 'center' },
})
