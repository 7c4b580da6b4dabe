import { standOnNewStep } from '../hardwareBackKey.web'
import { putKeyboardAway } from '../keyboardEvents.web'
import { linking } from '../linking'
import type { WebPageHandle, WebPageProps, WebPageState, WebSource } from '../WebPage.types'
import { playedAddress, realAddress } from './exampleSites'

type NavigateEvent = Event & { destination: { url: string }; navigationType: string }
type Navigation = {
  addEventListener(name: 'navigate' | 'currententrychange', listener: (event: NavigateEvent) => void): void
}
type Page = Window & { navigation?: Navigation }
type FrameProps = WebPageProps & {
  /** The page did not arrive. */
  onFail: () => void
  /** The frame has loaded, with the address of a PDF in place of a page, or null. */
  onPdf: (address: string | null) => void
}

/** Allows a page everything except replacing the whole app. Chromium then shows no PDF, whatever is allowed. */
const OPEN_PAGE =
  'allow-same-origin allow-scripts allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox'

const MESSAGE_CHANNEL = "window.ReactNativeWebView = { postMessage: (data) => parent.postMessage(String(data), '*') }"
/** Goes with each message of a page given as text: a page that its frame went on to doesn't know the word. */
const PASSWORD = Math.random().toString(36)
/**
 * Runs in pages that are given as text. Their scripts may come from anybody, so the frame and the app can't access each
 * other. This script does inside the frame what the app does directly for other pages.
 */
const CLOSED_PAGE = `{
  const tell = (message) => parent.postMessage({ password: '${PASSWORD}', ...message }, '*')
  window.ReactNativeWebView = { postMessage: (data) => tell({ text: String(data) }) }
  addEventListener('message', ({ source, data }) => source === parent && (0, eval)(data))
  addEventListener('keydown', ({ key }) => key === 'Escape' && tell({ key }))
  addEventListener('click', (event) => {
    const address = event.target.closest('a[href]')?.href ?? ''
    if (!/^(https?|tel|mailto):/.test(address)) return
    event.preventDefault()
    tell({ address })
  })
}`
type ClosedPageMessage = { password?: string; text?: string; key?: string; address?: string }
const PDF = 'application/pdf'
/** A link that replaces the page which it is in. */
const LINK = 'a[href]:not([target=_blank], [download], [href^="javascript:"])'
/** Phones lay out a page without a viewport of its own at this width, and then shrink it to fit. */
const DESKTOP_WIDTH = 980

/**
 * Makes a frame behave like a phone's web view. The browser gives the app access only to pages of its own origin and to
 * texts without scripts. Texts with scripts run the script above. Other pages are shown and may post messages, but the
 * app can't run scripts in them or control where they go.
 */
export function watchFrame(frame: HTMLIFrameElement, props: () => FrameProps): WebPageHandle & { stop(): void } {
  let knownDocument: Document | null = null
  let foreignLoads = 0
  /** True once the page given as text has loaded. Any later page in its frame comes from somebody else. */
  let hasText = false
  let hasLeftText = false
  /** The address that the frame was last sent to. A page that failed to load can't tell its own. */
  let destination = frame.src
  /**
   * The visited pages, for going back. The browser has one history for the app and its frames, and its Back button
   * would turn the pages of a frame that is covered by another screen.
   */
  let earlier: string[] = []
  const stepsBefore = window.history.length
  let timer: ReturnType<typeof setInterval> | undefined
  let isOver = false

  const openPage = () => (frame.contentDocument ? (frame.contentWindow as Page) : null)

  const state = (): WebPageState => {
    const page = openPage()
    const url = page?.location.href ?? destination
    return {
      url: /^about:|^$/.test(url) ? addressOf(props().source) : realAddress(url),
      title: page?.document.title ?? '',
      canGoBack: earlier.length > 0 || foreignLoads > 1,
    }
  }

  /** Gives a page that has just loaded everything that a web view would give it. */
  const prepare = () => {
    const page = openPage()
    if (!page?.document.documentElement || page.document === knownDocument || page.location.href === 'about:blank')
      return
    knownDocument = page.document
    clearInterval(timer)
    run(MESSAGE_CHANNEL)
    run(props().scriptBeforeContent)
    const follow = (url: string) => {
      earlier = [...earlier, page.location.href]
      goTo(url)
    }
    page.navigation?.addEventListener('navigate', (event) => {
      const { url } = event.destination
      if (!event.cancelable || url === destination) return
      if (!mayOpen(url)) return event.preventDefault()
      destination = url
      // Firefox says "reload" when a script of the page goes to another address.
      if (event.navigationType === 'replace' || url === page.location.href) return
      event.preventDefault()
      follow(url)
    })
    // Firefox doesn't tell the listener above of "tel:", and Safari 26.1 knows no such event.
    page.addEventListener('click', (event) => {
      const url = (event.target as Element).closest<HTMLAnchorElement>(LINK)?.href
      const isForNewTab = event.ctrlKey || event.metaKey || event.shiftKey
      if (!url || url === page.location.href || isForNewTab || event.defaultPrevented) return
      event.preventDefault()
      if (mayOpen(url)) follow(url)
    })
    const showChange = () => {
      props().onLoadStart?.(state())
      setTimeout(settle) // after the page has drawn its new content
    }
    page.navigation?.addEventListener('currententrychange', showChange)
    // In Firefox a page draws its new content only after this event.
    page.addEventListener('hashchange', ({ oldURL, newURL }) => {
      if (newURL !== destination) {
        // A script of the page went there, which Safari 26.1 doesn't announce.
        earlier = [...earlier, oldURL]
        destination = newURL
        standOnNewStep()
      }
      showChange()
    })
    page.addEventListener('pagehide', awaitPage)
    page.addEventListener('keydown', ({ key, isComposing }) => {
      if (key === 'Escape' && !isComposing && !putKeyboardAway(page.document)) passOnKey(key)
    })
    props().onLoadStart?.(state())
    props().onLoadProgress?.(state(), 0.5)
  }

  const goTo = (url: string) => {
    destination = url
    // Later, since the browser may be in the middle of another navigation.
    setTimeout(() => frame.contentWindow?.location.replace(url))
  }

  /**
   * No event tells that a page has loaded but not yet run its scripts, so the frame is checked every few milliseconds.
   */
  const awaitPage = () => {
    clearInterval(timer)
    if (!isOver) timer = setInterval(prepare, 4) // the last page, too, says when it goes
  }

  const mayOpen = (url: string) => {
    if (/^(about|blob):/.test(url)) return true
    if (/^https?:/.test(url)) return props().shouldOpen?.({ url: realAddress(url), title: state().title }) ?? true
    void linking.open(url)
    return false
  }

  const load = async () => {
    clearInterval(timer)
    hasLeftText = hasText
    hasText = isClosed()
    prepare()
    const page = openPage()
    run(props().scriptAfterLoad)
    const address = destination
    const isPdf = page ? page.document.contentType === PDF : await servesPdf(address)
    if (isOver || address !== destination) return
    props().onPdf(isPdf ? (page?.location.href ?? address) : null)
    if (page) {
      foreignLoads = 0
      if (!page.document.querySelector('meta[name=viewport]'))
        page.document.documentElement.style.zoom = String(frame.clientWidth / DESKTOP_WIDTH)
    } else if (!isPdf && isOwn(address)) {
      // The browser shows its own error page, which the app can't access.
      props().onLoadEnd?.(state())
      return props().onFail()
    } else foreignLoads += 1
    settle()
  }

  const settle = () => {
    props().onLoad?.(state())
    props().onLoadEnd?.(state())
  }

  const receive = ({ source, data, origin }: MessageEvent) => {
    if (source !== frame.contentWindow) return
    if (typeof data !== 'string') return isClosed() && serveClosedPage(data ?? {})
    const page = state()
    // A page of the app's own origin may stand in for one of another origin.
    props().onMessage?.({ ...page, data, origin: openPage() ? originOf(page.url) : origin })
  }

  const isClosed = () => frame.sandbox.contains('allow-scripts') && !frame.sandbox.contains('allow-same-origin')
  const serveClosedPage = ({ password, text, key, address }: ClosedPageMessage) => {
    if (password !== PASSWORD) return
    const page = state()
    if (text !== undefined) props().onMessage?.({ ...page, data: text, origin: originOf(page.url) })
    if (key) passOnKey(key)
    if (!address || !mayOpen(address) || !/^https?:/.test(address)) return
    frame.setAttribute('sandbox', OPEN_PAGE) // what comes now is a page of its own address
    awaitPage()
    goTo(address)
  }

  /** The script runs as an element of the page, so that its errors belong to the page and not to the app. */
  const run = (script = '') => {
    if (!script || props().disableScripts) return
    if (isClosed()) return hasLeftText || frame.contentWindow?.postMessage(script, '*')
    const root = openPage()?.document.documentElement
    if (!root) return // the frame is between two pages
    const element = root.ownerDocument.createElement('script')
    element.textContent = script
    root.append(element)
    element.remove()
  }

  awaitPage()
  frame.addEventListener('load', load)
  window.addEventListener('message', receive)
  return {
    runScript: run,
    reload() {
      const page = openPage()
      if (page) page.location.reload()
      else frame.contentWindow?.location.replace(destination)
    },
    goBack() {
      const last = earlier.at(-1)
      if (foreignLoads > 1) {
        foreignLoads -= 2 // the page that is shown again counts as loaded once more
        settle() // there may be no earlier page after the browser's own Back, and the next press closes the screen
        window.history.back()
      } else if (last) {
        earlier = earlier.slice(0, -1)
        goTo(last)
      }
    },
    stop() {
      isOver = true
      clearInterval(timer)
      frame.removeEventListener('load', load)
      window.removeEventListener('message', receive)
      if (window.history.length !== stepsBefore) standOnNewStep()
    },
  }
}

export function frameSource({ source, disableScripts }: Pick<WebPageProps, 'source' | 'disableScripts'>) {
  if ('uri' in source) return { src: playedAddress(source.uri) || undefined, sandbox: OPEN_PAGE }
  const base = source.baseUrl ? `<base href="${source.baseUrl.replaceAll('"', '&quot;')}">` : ''
  const start = disableScripts ? base : `${base}<script>${CLOSED_PAGE}</script>`
  return {
    srcDoc: source.html.replace(/^([\s\S]*?<head\b[^>]*>)?/i, (head) => head + start),
    sandbox: disableScripts ? 'allow-same-origin' : 'allow-scripts',
  }
}

const isOwn = (address: string) => address.startsWith(window.location.origin)

/** The app can read the type of its own site's files only. Those of others tell it by their names. */
async function servesPdf(address: string) {
  if (/\.pdf(?=[?#]|$)/i.test(address)) return true
  const reply = isOwn(address) ? await fetch(address, { method: 'HEAD' }).catch(() => null) : null
  return reply?.headers.get('content-type')?.startsWith(PDF) ?? false
}

function passOnKey(key: string) {
  if (key === 'Escape') window.dispatchEvent(new KeyboardEvent('keydown', { key }))
}

const addressOf = (source: WebSource) => ('uri' in source ? source.uri : (source.baseUrl ?? 'about:blank'))
const originOf = (url: string) => /^\w+:\/\/[^/?#]*/.exec(url)?.[0] ?? ''
