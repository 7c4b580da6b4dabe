import { standOnNewStep } from '../hardwareBackKey.web'
import { linking } from '../linking'
import type { WebPageHandle, WebPageProps, WebPageState, WebSource } from '../WebPage.types'
import { playedAddress, realAddress } from './exampleSites'

type NavigateEvent = Event & { destination: { url: string } }
type NavigationEvents = { navigate: NavigateEvent; currententrychange: Event }
type Navigation = {
  canGoBack: boolean
  back(): void
  addEventListener<Name extends keyof NavigationEvents>(
    name: Name,
    listener: (event: NavigationEvents[Name]) => void,
  ): void
}
type Page = Window & { navigation?: Navigation }
type FrameProps = WebPageProps & { /** The page did not arrive. */ onFail: () => void }

const MESSAGE_CHANNEL = "window.ReactNativeWebView = { postMessage: (data) => parent.postMessage(String(data), '*') }"
/** How wide phones lay out a page that says nothing about its width; they then shrink it to fit. */
const DESKTOP_WIDTH = 980

/**
 * Makes a frame behave like a phone's web view. The browser opens only pages of the app's own origin to it, inline ones
 * included. Other pages show and may post messages, but they get no script and go where they like.
 */
export function watchFrame(frame: HTMLIFrameElement, props: () => FrameProps): WebPageHandle & { stop(): void } {
  let knownDocument: Document | null = null
  let foreignLoads = 0
  /** Where the frame is going, which a page that did not arrive can't tell. */
  let destination = frame.src
  const stepsBefore = window.history.length
  let timer: ReturnType<typeof setInterval> | undefined
  let isOver = false

  const openPage = () => (frame.contentDocument ? (frame.contentWindow as Page) : null)

  const state = (): WebPageState => {
    const page = openPage()
    if (!page) return { url: realAddress(destination), title: '', canGoBack: foreignLoads > 1 }
    return {
      url: page.location.protocol === 'about:' ? addressOf(props().source) : realAddress(page.location.href),
      title: page.document.title,
      canGoBack: page.navigation?.canGoBack ?? false,
    }
  }

  /** Gives a page that has just arrived what a web view would have given it. */
  const prepare = () => {
    const page = openPage()
    if (!page?.document.documentElement || page.document === knownDocument || page.location.href === 'about:blank')
      return
    knownDocument = page.document
    clearInterval(timer)
    run(MESSAGE_CHANNEL)
    run(props().scriptBeforeContent)
    page.navigation?.addEventListener('navigate', (event) => {
      if (event.cancelable && !mayOpen(event.destination.url)) event.preventDefault()
      else destination = event.destination.url
    })
    page.navigation?.addEventListener('currententrychange', () => {
      props().onLoadStart?.(state())
      setTimeout(settle) // the page draws itself anew first
    })
    page.addEventListener('pagehide', awaitPage)
    page.addEventListener('keydown', ({ key }) => {
      if (key === 'Escape') window.dispatchEvent(new KeyboardEvent('keydown', { key }))
    })
    props().onLoadStart?.(state())
    props().onLoadProgress?.(state(), 0.5)
  }

  /** No event tells that a page has arrived and not yet run its scripts, so the frame is asked until it has one. */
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

  const load = () => {
    clearInterval(timer)
    prepare()
    const page = openPage()
    if (page) {
      run(props().scriptAfterLoad)
      if (!page.document.querySelector('meta[name=viewport]'))
        page.document.documentElement.style.zoom = String(frame.clientWidth / DESKTOP_WIDTH)
    } else if (destination.startsWith(window.location.origin)) {
      // The browser shows its own error page, which is closed to the app.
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
    if (source !== frame.contentWindow || typeof data !== 'string') return
    const page = state()
    // A page of the app's own origin may play one of another.
    props().onMessage?.({ ...page, data, origin: openPage() ? originOf(page.url) : origin })
  }

  /** As an element of the page, so that a faulty script troubles the page and not the app. */
  const run = (script = '') => {
    const root = openPage()?.document.documentElement // none between two pages
    if (!root || !script || props().disableScripts) return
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
    goBack: () => (openPage() ?? window).history.back(),
    stop() {
      isOver = true
      clearInterval(timer)
      frame.removeEventListener('load', load)
      window.removeEventListener('message', receive)
      if (window.history.length !== stepsBefore) standOnNewStep()
    },
  }
}

export function frameSource(source: WebSource) {
  if ('uri' in source) return { src: playedAddress(source.uri) || undefined }
  const base = source.baseUrl ? `<base href="${source.baseUrl.replaceAll('"', '&quot;')}">` : ''
  return { srcDoc: source.html.replace(/<head[^>]*>|^/i, (start) => start + base) }
}

const addressOf = (source: WebSource) => ('uri' in source ? source.uri : (source.baseUrl ?? 'about:blank'))
const originOf = (url: string) => /^\w+:\/\/[^/?#]*/.exec(url)?.[0] ?? ''
