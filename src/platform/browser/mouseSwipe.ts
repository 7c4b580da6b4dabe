/** A press becomes a drag after this many pixels. Dragging by this share of a page's width turns the page. */
const SLOP = 6
const PAGE_SHARE = 0.15

// Lets a mouse drag whatever scrolls sideways, as a finger can. Many mice have no wheel for this.
window.addEventListener('pointerdown', ({ pointerType, button, target, clientX }) => {
  if (pointerType !== 'mouse' || button !== 0) return
  const scroller = findSidewaysScroller(target as Element | null)
  if (scroller) followMouse(scroller, clientX)
})

// Browsers let users drag pictures out of the page. The page then receives no more mouse events.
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
  // "none" in the element's own style is from a drag before this one, whose page is still turning.
  const hasPages = scroller.style.scrollSnapType === 'none' || getComputedStyle(scroller).scrollSnapType !== 'none'
  const { signal, abort } = stoppable()
  let pulled = 0
  window.addEventListener(
    'pointermove',
    ({ clientX }) => {
      if (pulled === 0 && Math.abs(clientX - from) < SLOP) return
      pulled = from - clientX
      if (hasPages) scroller.style.scrollSnapType = 'none'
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
  // Cards are narrower than their view, so that the next one shows.
  const width = (scroller.firstElementChild!.firstElementChild as HTMLElement).offsetWidth
  const turn = Math.abs(pulled) > PAGE_SHARE * width ? Math.sign(pulled) : 0
  // The last page may be narrower than the others, such as the buttons behind a row.
  const end = scroller.scrollWidth - scroller.clientWidth
  const page = from > end - 1 ? Math.ceil((end - 1) / width) : Math.round(from / width)
  const left = Math.min(Math.max(page + turn, 0) * width, end)
  const { signal, abort } = stoppable()
  const snapAgain = () => {
    if (Math.abs(scroller.scrollLeft - left) > 1) return
    scroller.style.scrollSnapType = 'x mandatory'
    abort()
  }
  scroller.addEventListener('scroll', snapAgain, { signal })
  scroller.scroll({ left, behavior: 'smooth' }) // not `scrollTo`, which the framework has replaced
  snapAgain() // it may be there already
}

/** Releasing the mouse after a drag must not count as a press on the element below it. */
function swallowClick() {
  const { signal, abort } = stoppable()
  window.addEventListener('click', (event) => event.stopPropagation(), { capture: true, signal })
  setTimeout(abort)
}

function stoppable() {
  const controller = new AbortController()
  return { signal: controller.signal, abort: () => controller.abort() }
}
