import type { Page, Request } from 'playwright-core'
import type { App } from './app'
import type { Params } from './stops'
import { until } from './until'

type Navigation = { dispatch(action: object): void }
declare global {
  interface Window {
    openedNavigation?: Navigation
  }
}

/** The navigation library offers its navigation object to developer tools, and the tests use that. */
export const takeNavigation = (page: Page) =>
  page.addInitScript(() => {
    const set = (navigation: Navigation) => {
      window.openedNavigation = navigation
    }
    Object.defineProperty(window, 'REACT_NAVIGATION_DEVTOOLS', { get: () => ({ set }), set() {} })
  })

/** Opens a screen as the app does. If the parameters are a function, it is run in the page. */
export async function openScreen(page: Page, name: string, params: Params) {
  const made = typeof params === 'function' ? await page.evaluateHandle(params as () => object) : params
  await page.evaluate(
    ([name, params]) => window.openedNavigation?.dispatch({ type: 'PUSH', payload: { name, params } }),
    [name, made] as const,
  )
}

export const leaveScreens = (page: Page) =>
  page.evaluate(() => window.openedNavigation?.dispatch({ type: 'POP_TO_TOP' }))

/** Returns a function that waits until all replies have come. */
export function watchReplies({ page }: App) {
  const open = new Set<Request>()
  let lastChange = Date.now()
  const change = (work: (request: Request) => void) => (request: Request) => {
    work(request)
    lastChange = Date.now()
  }
  page.on(
    'request',
    change((request) => open.add(request)),
  )
  page.on(
    'requestfinished',
    change((request) => open.delete(request)),
  )
  page.on(
    'requestfailed',
    change((request) => open.delete(request)),
  )
  return () =>
    until(async () => {
      if (open.size > 0 || Date.now() - lastChange < 150) throw new Error(`Still loading ${[...open][0]?.url()}`)
    })
}

/** Waits a moment for content below the title bar. True if there is none. */
export const isBlank = (page: Page) =>
  page.waitForFunction(seesContent, null, { timeout: 3000 }).then(
    () => false,
    () => true,
  )

function seesContent(): boolean {
  const isSeen = (element: Element) => {
    const { left, top, width, height } = element.getBoundingClientRect()
    const [x, y] = [left + width / 2, top + height / 2]
    if (width < 2 || height < 2 || y < 50) return false
    const shown = document.elementFromPoint(x, y)
    // A picture lies below a view that draws it.
    return shown !== null && (shown.contains(element) || element.parentElement?.contains(shown) === true)
  }
  const hasText = (element: Element) => Array.from(element.childNodes).some((node) => node.nodeType === Node.TEXT_NODE)
  return Array.from(document.querySelectorAll('#root *')).some(
    (element) =>
      (/^(img|svg|iframe|canvas|input|video)$/i.test(element.tagName) || hasText(element)) && isSeen(element),
  )
}
