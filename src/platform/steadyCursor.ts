import { useLayoutEffect, useRef } from 'react'
import { TextInput, type TextInputProps } from 'react-native'
import { cursorBefore } from './cursor'

/**
 * Keeps the cursor between the same digits when the app puts a number into groups, as in "138 0013 8000". Phones would
 * leave it one place off, and the next digit would be typed there.
 */
export function useSteadyCursor({ value = '', onChange }: TextInputProps): TextInputProps['onChange'] {
  const shown = useRef(value)
  useLayoutEffect(() => {
    shown.current = value
  }, [value])
  return (event) => {
    onChange?.(event)
    const { text, selection } = event.nativeEvent as { text: string; selection?: { end: number } }
    const field = TextInput.State.currentlyFocusedInput() as TextInput | null
    // By then, the field shows what the app has made of the text.
    setTimeout(() => {
      if (!selection || shown.current === text || !GROUPED.test(text + shown.current)) return
      const place = cursorBefore(text.slice(selection.end), shown.current)
      field?.setSelection(place, place)
    })
  }
}

/** Only digits, or the X of an identity number, and at least one blank. */
const GROUPED = /^[\dX]* [\dX ]*$/i
