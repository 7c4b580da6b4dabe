/*
 * Lays out the code and the text of an option in a row, without handling presses, so the parent
 * decides whether the row reacts.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { WhiteListOption } from '@/core/requests/whiteList'
import { colors } from '@/res'

type OptionRowProps = {
  option: WhiteListOption
  /** The colour of a chosen option. */
  color: string
  /**
   * Tints the ground and puts `color` on both texts. Without it `color` has no effect.
   */
  isChosen: boolean
  /**
   * Drawn behind the text at the right end of the row, since the text takes up the free width.
   */
  children?: ReactNode
}

export function OptionRow({ option, color, isChosen, children }: OptionRowProps) {
  return (
    <View style={[styles.row, isChosen && styles.chosen]}>
      <Text style={[styles.code, isChosen && { color }]}>{option.optionItemCode}</Text>
      <Text style={[styles.text, isChosen && { color }]}>{option.optionItemContent}</Text>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 20, paddingVertical: 12 },
  chosen: { backgroundColor: '#FBF4E2' },
  code: { width: 28, fontSize: 16, lineHeight: 24, color: colors.content },
  text: { flex: 1, fontSize: 16, lineHeight: 24, color: colors.title },
})
