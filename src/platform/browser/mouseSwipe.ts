/** How far the mouse moves before a press becomes a drag, and how much of a page brings the next one. */
const SLOP = 6
const PAGE_SHARE = 0.15

// A finger pulls whatever scrolls sideways. A mouse could not, and many have no wheel for it.
window.addEventListener('pointerdown', ({ pointerType, button, target, clientX }) => {
  if (pointerType !== 'mouse' || button !== 0) return
  const scroller = findSidewaysScroller(target as Element | null)
  if (scroller) followMouse(scroller, clientX)
})

// A browser carries a picture away like a file, and whatever follows the mouse hears no more of it.
window.addEventListener('dragstart', (event) => {
  if (event.target instanceof HTMLImageElement) event.preventDefault()
})

function findSidewaysScroller(element: Element | null): HTMLElement | null {
  if (!element) return null
  const isScroller =
    element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX)
  return isScroller ? (element as HTMLElement) : findSidewaysScroller(element.parentElement)
}

function followMouse(scroller: HTMLElement, from: number) {
  const left = scroller.scrollLeft
  const hasPages = getComputedStyle(scroller).scrollSnapType !== 'none'
  const { signal, abort } = stoppable()
  let pulled = 0
  window.addEventListener(
    'pointermove',
    ({ clientX }) => {
      if (pulled === 0 && Math.abs(clientX - from) < SLOP) return
      pulled = from - clientX
      scroller.style.scrollSnapType = 'none'
      scroller.scrollLeft = left + pulled
    },
    { signal },
  )
  window.addEventListener('selectstart', (event) => event.preventDefault(), { signal })
  window.addEventListener(
    'pointerup',
    () => {
      abort()
      if (pulled === 0) return
      swallowClick()
      if (hasPages) turnPage(scroller, left, pulled)
    },
    { signal },
  )
}

function turnPage(scroller: HTMLElement, from: number, pulled: number) {
  const width = scroller.clientWidth
  const turn = Math.abs(pulled) > PAGE_SHARE * width ? Math.sign(pulled) : 0
  // The last page may be a narrow one, such as the buttons behind a row.
  const end = scroller.scrollWidth - width
  const page = from > end - 1 ? Math.ceil((end - 1) / width) : Math.round(from / width)
  const left = Math.min(Math.max(page + turn, 0) * width, end)
  const { signal, abort } = stoppable()
  scroller.addEventListener(
    'scrollend',
    () => {
      if (Math.abs(scroller.scrollLeft - left) > 1) return // the end of the drag itself
      scroller.style.removeProperty('scroll-snap-type')
      abort()
    },
    { signal },
  )
  scroller.scroll({ left, behavior: 'smooth' }) // the framework has a scrollTo of its own there
}

/** The end of a drag is no press on what lies under the mouse. */
function swallowClick() {
  const { signal, abort } = stoppable()
  window.addEventListener('click', (event) => event.stopPropagation(), { capture: true, signal })
  setTimeout(abort)
}

function stoppable() {
  const controller = new AbortController()
  return { signal: controller.signal, abort: () => controller.abort() }
}
