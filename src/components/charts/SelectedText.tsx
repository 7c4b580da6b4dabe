import type { StyleProp, TextStyle } from 'react-native'
import { useDerivedValue } from 'react-native-reanimated'
import { ReText } from '@/components/ReText'

type SelectedTextProps<Name extends string> = {
  /** A shared value. */
  selectData: { readonly value: Record<Name, string> | null }
  name: Name
  style?: StyleProp<TextStyle>
}

/** A text of the row that the finger is on. Rows bring their texts ready made, so that nothing is worked out meanwhile. */
export function SelectedText<Name extends string>({ selectData, name, style }: SelectedTextProps<Name>) {
  const text = useDerivedValue(() => selectData.value?.[name] ?? '')
  return <ReText text={text} style={style} />
}
