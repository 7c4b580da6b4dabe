import { useState } from 'react'
import type { TextInputProps } from 'react-native'
import { isIOS } from '@/res/device'
import { withoutHalfEmoji } from './formatters'
import { numberForField } from './pastedNumber'

type FieldProps = Pick<TextInputProps, 'value' | 'maxLength' | 'onChangeText' | 'onEndEditing'>

const NUMBER_PADS = ['numeric', 'number-pad', 'decimal-pad', 'phone-pad']

/**
 * Limits a field's text to its `maxLength`. Phones would apply the limit too early: they cut the last digits off a
 * pasted number before the app can remove the blanks in it, and iPhones count the letters of Chinese syllables that are
 * still being composed.
 */
export function useFieldLength(field: TextInputProps): FieldProps {
  const { value, maxLength = Number.POSITIVE_INFINITY, keyboardType = 'default', onChangeText, onEndEditing } = field
  const [overlong, setOverlong] = useState<{ typed: string; told: string } | null>(null)
  if (value === undefined) return {}
  if (NUMBER_PADS.includes(keyboardType)) {
    return { maxLength: undefined, onChangeText: (typed) => onChangeText?.(fitting(value, typed, maxLength, true)) }
  }
  if (!isIOS) return {}
  return {
    maxLength: undefined,
    // While a syllable is being composed, the field has to keep the typed text, or the composing would end. The text is
    // cut when the advisor leaves the field.
    value: overlong?.told === value ? overlong.typed : value,
    onChangeText(typed) {
      const told = fitting(value, typed, maxLength, false)
      setOverlong(told === typed ? null : { typed, told })
      onChangeText?.(told)
    },
    onEndEditing(event) {
      setOverlong(null)
      onEndEditing?.(event)
    },
  }
}

/** Returns the typed text without the characters that exceed the limit. A full field keeps its old text. */
function fitting(old: string, typed: string, maxLength: number, isNumber: boolean): string {
  const most = Math.min(old.length, typed.length)
  let start = 0
  while (start < most && old[start] === typed[start]) start++
  let end = 0
  while (end < most - start && old.at(-1 - end) === typed.at(-1 - end)) end++
  const added = typed.slice(start, typed.length - end)
  const taken = (isNumber && added.length > 1 ? numberForField(added) : null) ?? added
  const fittingPart = taken.slice(0, Math.max(0, maxLength - start - end))
  return withoutHalfEmoji(typed.slice(0, start) + fittingPart + typed.slice(typed.length - end))
}
