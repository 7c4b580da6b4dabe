import { TextInput } from 'react-native'

/** Moves the cursor of the field in which is being typed, once the field shows its new text. */
export function moveCursor(place: number): void {
  const field = TextInput.State.currentlyFocusedInput() as TextInput | null
  if (field) setTimeout(() => field.setSelection(place, place))
}
