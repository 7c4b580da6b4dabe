import type { TextProps } from 'react-native'

/** Where a line of a text lies within the text. */
export type TextLine = { x: number; y: number; width: number; height: number }

/** The properties with which a text reports its lines, and does so again whenever they break elsewhere. */
export const reportsLines = (report: (lines: TextLine[]) => void): TextProps => ({
  onTextLayout: ({ nativeEvent }) => report(nativeEvent.lines),
})
