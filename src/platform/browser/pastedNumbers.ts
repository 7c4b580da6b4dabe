/** Signs that people and programs put into numbers: "+86 138-0013-8000", "¥1,200.00". */
const ORNAMENTS = /^\+86|[\s,¥￥-]/g

// A browser cuts what is pasted to the length of the field before the app sees it, and such signs would then cost a number
// its last digits.
document.addEventListener('paste', (event) => {
  const field = event.target
  if (!(field instanceof HTMLInputElement) || !/numeric|decimal|tel/.test(field.inputMode)) return
  const number = event.clipboardData?.getData('text').trim().replace(ORNAMENTS, '') ?? ''
  if (!/^\d+(\.\d+)?$/.test(number)) return
  event.preventDefault()
  document.execCommand('insertText', false, number) // as if typed, so that it can be undone
})
