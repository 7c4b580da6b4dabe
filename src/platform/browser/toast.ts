let shown: { element: HTMLElement; timer: number } | null = null

/** The host's toast: one at a time, over everything, and no obstacle to touches. */
export function showToast(message: string, seconds: number) {
  hide()
  const element = document.createElement('div')
  element.setAttribute('role', 'status')
  element.textContent = message
  element.style.cssText = `
    position: fixed; z-index: 2147483647; left: 50%; bottom: 18%; max-width: 72%; padding: 10px 18px; box-sizing: border-box;
    border-radius: 20px; background: rgba(35, 38, 58, 0.92); color: #fff; font-size: 14px; line-height: 20px;
    text-align: center; white-space: pre-line; pointer-events: none; width: max-content; transform: translateX(-50%);`
  document.body.append(element)
  element.animate(
    [
      { opacity: 0, translate: '0 8px' },
      { opacity: 1, translate: '0 0' },
    ],
    { duration: 160 },
  )
  shown = { element, timer: window.setTimeout(hide, seconds * 1000) }
}

function hide() {
  if (!shown) return
  clearTimeout(shown.timer)
  shown.element.remove()
  shown = null
}
