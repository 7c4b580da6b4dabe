/*
 * Puts a text field into a Cell and lets a tap on the row focus it. The row's own props go to the
 * Cell, while the remaining ones, such as value, onChangeText and unit, pass on to RequestInput.
 */
import { useRef } from 'react'
import { StyleSheet, type TextInputProps } from 'react-native'
import type { TextInput } from '@/components/basics'
import { Cell, type CellProps } from '@/components/Cell'
import { RequestInput } from './RequestInput'

/**
 * Fields take numbers by default; a keyboardType that is passed replaces the number pad, because
 * the remaining props are spread last.
 */
export type InputCellProps = Pick<
  CellProps,
  'title' | 'titleTextStyle' | 'subTitle' | 'titleIcon' | 'onTitleIconPress' | 'refText' | 'disabled' | 'style'
> &
  Pick<TextInputProps, 'placeholder' | 'keyboardType' | 'maxLength' | 'editable'> & {
    /** The name for screen readers where the title alone isn't clear. */
    label?: string
    value: string
    onChangeText: (text: string) => void
    /** Called when the field is left with another text than before. */
    onCommit?: (text: string) => void
    unit?: string
  }

/** A row with a field; a tap anywhere on it begins to type. */
export function InputCell({
  title,
  titleTextStyle,
  subTitle,
  titleIcon,
  onTitleIconPress,
  refText,
  disabled = false,
  style,
  label = title,
  placeholder = '请输入',
  editable = true,
  onCommit,
  ...field
}: InputCellProps) {
  // Lets the row's press handler reach the field.
  const input = useRef<TextInput>(null)
  // Both flags stop typing and take the press handler off the row, but only disabled also fades
  // the field.
  const isOpen = editable && !disabled
  return (
    <Cell
      disabled={disabled}
      style={style}
      title={title}
      titleTextStyle={titleTextStyle}
      subTitle={subTitle}
      titleIcon={titleIcon}
      onTitleIconPress={onTitleIconPress}
      refText={refText}
      onPress={isOpen ? () => input.current?.focus() : undefined}
      valueElement={
        <RequestInput
          ref={input}
          aria-label={label}
          placeholder={placeholder}
          keyboardType="number-pad"
          editable={isOpen}
          onRequestTrigger={onCommit}
          style={[styles.field, disabled && styles.faded]}
          inputStyle={styles.text}
          {...field}
        />
      }
    />
  )
}

/**
 * Digits of equal width keep a figure from shifting while it is typed, and minWidth 0 lets a long
 * text shrink within the row.
 */
const styles = StyleSheet.create({
  field: { flex: 1, marginBottom: 0 },
  text: { flex: 1, minWidth: 0, fontVariant: ['tabular-nums'] },
  faded: { opacity: 0.6 },
})
