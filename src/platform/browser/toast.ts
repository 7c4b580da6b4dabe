type Toast = { element: HTMLElement; message: string; since: number; timer: number }

let toasts: Toast[] = []

/** In milliseconds. A toast stays at least this long, so that several at the same moment can all be read. */
const READING_TIME = 1000

/** Shows a toast of the host over everything else. It doesn't block touches. Older toasts are removed. */
export function showToast(message: string, seconds: number) {
  const since = Date.now()
  for (const toast of toasts) if (toast.message === message || since - toast.since > READING_TIME) hide(toast)
  const element = document.createElement('div')
  element.setAttribute('role', 'status')
  element.textContent = message
  element.style.cssText = `
    max-width: 72%; padding: 10px 18px; box-sizing: border-box; border-radius: 20px; background: rgba(35, 38, 58, 0.92);
    color: #fff; font-size: 14px; line-height: 20px; text-align: center; white-space: pre-line; width: max-content;`
  place().append(element)
  element.animate(
    [
      { opacity: 0, translate: '0 8px' },
      { opacity: 1, translate: '0 0' },
    ],
    { duration: 160 },
  )
  const toast = { element, message, since, timer: window.setTimeout(() => hide(toast), seconds * 1000) }
  toasts.push(toast)
}

function hide(toast: Toast) {
  clearTimeout(toast.timer)
  toast.element.remove()
  toasts = toasts.filter((other) => other !== toast)
}

let column: HTMLElement | null = null

function place(): HTMLElement {
  if (column) return column
  column = document.createElement('div')
  column.style.cssText = `
    position: fixed; z-index: 2147483647; left: 0; right: 0; bottom: 18%; display: flex; flex-direction: column;
    align-items: center; gap: 8px; pointer-events: none;`
  document.body.append(column)
  return column
}
