import { numberForField } from '../pastedNumber'

// Browsers cut pasted text to the length of the field before the app sees it. A number with blanks or other signs would
// lose its last digits, so the signs are removed first.
document.addEventListener('paste', (event) => {
  const field = event.target
  if (!(field instanceof HTMLInputElement) || !/numeric|decimal|tel/.test(field.inputMode || field.type)) return
  const number = numberForField(event.clipboardData?.getData('text') ?? '')
  if (!number) return
  event.preventDefault()
  document.execCommand('insertText', false, number) // as if typed, so that it can be undone
})
