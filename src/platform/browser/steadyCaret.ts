/**
 * Keeps the caret in its place when the app changes the typed text, as it does to put digits into groups. Phones do
 * this themselves. A browser moves the caret to the end, and the next digit would be typed there.
 */
type Edit = { field: HTMLInputElement; typed: string; tail: number }

let edit: Edit | null = null

/** Blanks aren't counted, since the app adds and removes them. */
const countSigns = (text: string) => text.replace(/\s/g, '').length

document.addEventListener('input', noteEdit, { capture: true })
// The app changes the text between these two listeners.
document.addEventListener('input', placeCaret)

function noteEdit(event: Event) {
  const field = event.target as HTMLInputElement
  // Null for fields without a caret position.
  const caret = (event as InputEvent).isComposing ? null : field.selectionEnd
  edit = typeof caret === 'number' ? { field, typed: field.value, tail: countSigns(field.value.slice(caret)) } : null
}

function placeCaret() {
  if (!edit || edit.field.value === edit.typed) return
  const { field, tail } = edit
  let caret = field.value.length
  while (caret > 0 && countSigns(field.value.slice(caret)) < tail) caret -= 1
  field.setSelectionRange(caret, caret)
}
