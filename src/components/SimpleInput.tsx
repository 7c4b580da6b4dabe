import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native'
import { keepsFocus } from '@/platform/touch'
import { colors, images, stylez } from '@/res'
import { Image, TextInput } from './basics'
import { KQTouchableOpacity } from './KQTouchableOpacity'

export type SimpleInputHandle = { focus(): void; blur(): void }

export type SimpleInputProps = Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur'> & {
  ref?: Ref<SimpleInputHandle>
  style?: StyleProp<ViewStyle>
  inputStyle?: StyleProp<TextStyle>
  hideClear?: boolean
  onFocus?: () => void
  onBlur?: () => void
}

export function SimpleInput({
  ref,
  style,
  inputStyle,
  hideClear = false,
  editable = true,
  value,
  onChangeText,
  onFocus,
  onBlur,
  ...props
}: SimpleInputProps) {
  const field = useRef<TextInput>(null)
  const [isFocused, setIsFocused] = useState(false)
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus(), blur: () => field.current?.blur() }))

  const changeFocus = (next: boolean) => {
    setIsFocused(next)
    if (next) onFocus?.()
    else onBlur?.()
  }
  const clear = () => {
    if (!editable || !onChangeText) return
    onChangeText('')
    field.current?.focus()
  }

  return (
    <View style={[styles.row, style]}>
      <TextInput
        placeholderTextColor={colors.placeholderGrey}
        {...props}
        ref={field}
        value={value}
        onChangeText={onChangeText}
        editable={editable}
        clearButtonMode="never"
        onFocus={() => changeFocus(true)}
        onBlur={() => changeFocus(false)}
        style={[styles.field, inputStyle]}
      />
      {!hideClear && (
        <KQTouchableOpacity
          {...keepsFocus}
          focusable={false} // Tab leads to the next field
          accessibilityLabel="清除"
          style={styles.clear}
          onPress={clear}
        >
          {Boolean(value) && editable && isFocused && <Image source={images.icClear} style={stylez.wh16} />}
        </KQTouchableOpacity>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  field: { flex: 1, minWidth: 0, padding: 0, flexWrap: 'wrap', fontSize: 16, color: colors.title },
  clear: { width: 36, height: 20, justifyContent: 'center', alignItems: 'flex-end', paddingRight: 12 },
})
