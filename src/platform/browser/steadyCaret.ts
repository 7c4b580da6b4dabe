/**
 * Keeps the caret in its place when the app rewrites what is being typed, as it does with numbers in groups. Phones do
 * so themselves; a browser moves it to the end, and the next digit with it.
 */
type Edit = { field: HTMLInputElement; typed: string; tail: number }

let edit: Edit | null = null

/** Blanks don't count: they come and go with the groups. */
const countSigns = (text: string) => text.replace(/\s/g, '').length

document.addEventListener('input', noteEdit, { capture: true })
// The app answers between the two.
document.addEventListener('input', placeCaret)

function noteEdit(event: Event) {
  const field = event.target as HTMLInputElement
  const caret = (event as InputEvent).isComposing ? null : field.selectionEnd // null where a field has none to set
  edit = typeof caret === 'number' ? { field, typed: field.value, tail: countSigns(field.value.slice(caret)) } : null
}

function placeCaret() {
  if (!edit || edit.field.value === edit.typed) return
  const { field, tail } = edit
  let caret = field.value.length
  while (caret > 0 && countSigns(field.value.slice(caret)) < tail) caret -= 1
  field.setSelectionRange(caret, caret)
}
