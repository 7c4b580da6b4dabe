import { pastedNumber } from '../pastedNumber'

// A browser cuts what is pasted to the length of the field before the app sees it, and the signs in it would then cost a
// number its last digits.
document.addEventListener('paste', (event) => {
  const field = event.target
  if (!(field instanceof HTMLInputElement) || !/numeric|decimal|tel/.test(field.inputMode)) return
  const number = pastedNumber(event.clipboardData?.getData('text') ?? '')
  if (!number) return
  event.preventDefault()
  document.execCommand('insertText', false, number) // as if typed, so that it can be undone
})
