import type { TextProps } from 'react-native'

/** The position and size of one line, measured from the top left corner of the text. */
export type TextLine = { x: number; y: number; width: number; height: number }

/** Properties that make a text report its lines, and report them again whenever its line breaks change. */
export const reportsLines = (report: (lines: TextLine[]) => void): TextProps => ({
  onTextLayout: ({ nativeEvent }) => report(nativeEvent.lines),
})
