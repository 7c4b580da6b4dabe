type PullHandlers = {
  canPull: () => boolean
  /** Called with the distance while the finger moves. */
  onPull: (distance: number) => void
  onRelease: (distance: number) => void
}

/** A shorter movement is a tap. */
const SLOP = 8

/**
 * Recognises when a finger or mouse pulls down a view that is scrolled to its top, in a browser. The reported distance
 * is shorter than the movement.
 */
export function watchPulls(box: HTMLElement, { canPull, onPull, onRelease }: PullHandlers): () => void {
  let start: { x: number; y: number } | null = null
  let distance = 0

  const begin = (target: EventTarget | null, x: number, y: number) => {
    start = canPull() && isAtTop(target as Element, box) ? { x, y } : null
    distance = 0
  }
  /** True if the movement is a pull. Nothing else should react to it then. */
  const move = (x: number, y: number) => {
    if (!start) return false
    const down = y - start.y
    if (distance === 0 && (down < SLOP || down < Math.abs(x - start.x))) {
      // The finger scrolls up or sideways instead.
      if (down < -SLOP || Math.abs(x - start.x) > SLOP) start = null
      return false
    }
    // Ends the press on the row below the finger, as scrolling does.
    if (distance === 0) box.dispatchEvent(new Event('scroll'))
    distance = Math.max(1, damped(down - SLOP))
    onPull(distance)
    return true
  }
  const end = () => {
    if (distance > 0) onRelease(distance)
    start = null
    distance = 0
  }

  const touchStart = ({ target, touches }: TouchEvent) => {
    if (touches.length === 1 && touches[0]) begin(target, touches[0].clientX, touches[0].clientY)
  }
  const touchMove = (event: TouchEvent) => {
    const touch = event.touches[0]
    // A browser would reload the page when it is pulled down.
    if (touch && move(touch.clientX, touch.clientY) && event.cancelable) event.preventDefault()
  }
  const mouseDown = (event: MouseEvent) => {
    if (event.button === 0) begin(event.target, event.clientX, event.clientY)
  }
  const mouseMove = (event: MouseEvent) => {
    if (start && event.buttons === 0) end()
    // The mouse would otherwise select the text on its way.
    else if (move(event.clientX, event.clientY)) getSelection()?.removeAllRanges()
  }
  const mouseUp = () => {
    if (distance > 0) window.addEventListener('click', swallow, { capture: true, once: true })
    setTimeout(() => window.removeEventListener('click', swallow, { capture: true }), 0)
    end()
  }

  const listening = new AbortController()
  const { signal } = listening
  box.addEventListener('touchstart', touchStart, { signal, passive: true })
  box.addEventListener('touchmove', touchMove, { signal, passive: false })
  box.addEventListener('touchend', end, { signal })
  box.addEventListener('touchcancel', end, { signal })
  box.addEventListener('mousedown', mouseDown, { signal })
  window.addEventListener('mousemove', mouseMove, { signal })
  window.addEventListener('mouseup', mouseUp, { signal })
  return () => listening.abort()
}

/** Ignores the click at the end of a pull with the mouse. */
function swallow(event: MouseEvent) {
  event.stopPropagation()
  event.preventDefault()
}

function isAtTop(target: Element | null, box: HTMLElement): boolean {
  for (let element = target; element && element !== box; element = element.parentElement) {
    if (element.scrollTop > 0) return false
  }
  return true
}

function damped(distance: number): number {
  return 100 * (1 - Math.exp(-distance / 130))
}
