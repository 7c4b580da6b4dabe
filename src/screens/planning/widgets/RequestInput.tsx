import { type Ref, useLayoutEffect, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text, TextInput } from '@/components/basics'
import { useKeyboardDidHide } from '@/platform/useKeyboard'
import { colors } from '@/res'
import { isIOS } from '@/res/device'

type RequestInputProps = Omit<TextInputProps, 'style' | 'onEndEditing'> & {
  ref?: Ref<TextInput>
  value: string
  onChangeText: (text: string) => void
  unit?: string
  /** Called with a newly typed value when the field is left or the keyboard goes. */
  onRequestTrigger?: (text: string) => void
  /** Called whenever the keyboard has gone, with the value, changed or not. */
  onKeyboardHide?: (text: string) => void
  style?: StyleProp<ViewStyle>
  inputStyle?: StyleProp<TextStyle>
  unitStyle?: StyleProp<TextStyle>
}

/** A field whose value the server needs to work something out. */
export function RequestInput({
  ref,
  value,
  onChangeText,
  unit = '',
  onRequestTrigger,
  onKeyboardHide,
  onFocus,
  onBlur,
  onSelectionChange,
  selection,
  style,
  inputStyle,
  unitStyle,
  ...field
}: RequestInputProps) {
  const [caret, setCaret] = useState<TextInputProps['selection']>()
  /**
   * What the field shows instead of the value as long as both are the same figure: nothing for a zero, so that it needn't
   * be deleted, and "0500" for 500 after the first digit of 10500 has been deleted, or the next one would make it 2500.
   */
  const [draft, setDraft] = useState<string | null>(null)
  const shown = draft !== null && Number(draft) === Number(value) ? draft : value
  /** A name may begin with zeros. */
  const isFigure = (field.keyboardType ?? 'default') !== 'default'
  const wasZero = useRef(false)
  /** Only typed values are reported. The value may also change through a choice elsewhere on the page. */
  const isTyped = useRef(false)
  const before = useRef(value)
  // The field may be left before it has been drawn with the last letter.
  const current = useRef(value)
  useLayoutEffect(() => {
    current.current = value
  }, [value])

  const change = (typed: string) => {
    const text = isFigure ? typed.replace(/^0+(?=\d)/, '') : typed
    setDraft(isFigure && typed.length < shown.length ? typed : null)
    if (!isTyped.current) before.current = value
    isTyped.current = true
    current.current = text
    onChangeText(text)
  }
  const ask = () => {
    if (!isTyped.current) return
    isTyped.current = false
    if (current.current !== before.current) onRequestTrigger?.(current.current)
  }
  useKeyboardDidHide(() => {
    onKeyboardHide?.(current.current)
    ask()
  })

  return (
    <View style={[styles.row, style]}>
      <TextInput
        placeholderTextColor={colors.placeholderGrey}
        returnKeyType="done"
        scrollEnabled={false}
        {...field}
        ref={ref}
        value={shown}
        onChangeText={change}
        selection={selection ?? caret}
        onFocus={(event) => {
          onFocus?.(event)
          wasZero.current = value === '0'
          setDraft(wasZero.current ? '' : null)
          if (wasZero.current) return
          setCaret({ start: value.length, end: value.length })
          // A browser puts the cursor where the field was touched, but only after this event.
          const browserField = event.target as unknown as HTMLInputElement | undefined
          setTimeout(() => browserField?.setSelectionRange?.(browserField.value.length, browserField.value.length))
        }}
        onSelectionChange={(event) => {
          setCaret(undefined)
          onSelectionChange?.(event)
        }}
        onBlur={(event) => {
          onBlur?.(event)
          if (wasZero.current && current.current === '') change('0')
          setDraft(null)
          ask()
        }}
        style={[styles.field, inputStyle]}
      />
      {unit !== '' && <Text style={[styles.unit, unitStyle]}>{unit}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: isIOS ? 5 : 0 },
  field: {
    flexShrink: 1,
    padding: 0,
    fontSize: 16,
    textAlign: 'right',
    textAlignVertical: 'center',
    color: colors.title,
  },
  unit: { marginLeft: 5, fontSize: 16, color: colors.title },
})
