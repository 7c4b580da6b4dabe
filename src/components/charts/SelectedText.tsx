import type { StyleProp, TextStyle } from 'react-native'
import { useDerivedValue } from 'react-native-reanimated'
import { ReText } from '@/components/ReText'

type SelectedTextProps<Name extends string> = {
  /** A shared value. */
  selectData: { readonly value: Record<Name, string> | null }
  name: Name
  style?: StyleProp<TextStyle>
}

/**
 * A text of the row under the finger. Each row brings its texts ready for display, so that nothing is calculated while
 * the finger moves.
 */
export function SelectedText<Name extends string>({ selectData, name, style }: SelectedTextProps<Name>) {
  const text = useDerivedValue(() => selectData.value?.[name] ?? '')
  return <ReText text={text} style={style} />
}
