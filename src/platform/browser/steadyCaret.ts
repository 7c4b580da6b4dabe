import { cursorBefore } from '../cursor'

/**
 * Keeps the caret in its place when the app changes the typed text, as it does to put digits into groups. A browser
 * moves the caret to the end, and the next digit would be typed there. Phones have `useSteadyCursor` for this.
 */
type Edit = { field: HTMLInputElement; typed: string; tail: string }

let edit: Edit | null = null

document.addEventListener('input', noteEdit, { capture: true })
// The app changes the text between these two listeners.
document.addEventListener('input', placeCaret)

function noteEdit(event: Event) {
  const field = event.target as HTMLInputElement
  // Null for fields without a caret position.
  const caret = (event as InputEvent).isComposing ? null : field.selectionEnd
  edit = typeof caret === 'number' ? { field, typed: field.value, tail: field.value.slice(caret) } : null
}

function placeCaret() {
  if (!edit || edit.field.value === edit.typed) return
  const caret = cursorBefore(edit.tail, edit.field.value)
  edit.field.setSelectionRange(caret, caret)
}
