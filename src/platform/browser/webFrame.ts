import { standOnNewStep } from '../hardwareBackKey.web'
import { linking } from '../linking'
import type { WebPageHandle, WebPageProps, WebPageState, WebSource } from '../WebPage.types'

type NavigateEvent = Event & { destination: { url: string } }
type NavigationEvents = { navigate: NavigateEvent; currententrychange: Event }
type Navigation = {
  canGoBack: boolean
  addEventListener<Name extends keyof NavigationEvents>(
    name: Name,
    listener: (event: NavigationEvents[Name]) => void,
  ): void
}
type Page = Window & { navigation?: Navigation }

const MESSAGE_CHANNEL = "window.ReactNativeWebView = { postMessage: (data) => parent.postMessage(String(data), '*') }"

/**
 * Makes a frame behave like a phone's web view. The browser opens only pages of the app's own origin to it, inline ones
 * included. Other pages show and may post messages, but they get no script and go where they like.
 */
export function watchFrame(frame: HTMLIFrameElement, props: () => WebPageProps): WebPageHandle & { stop(): void } {
  let knownDocument: Document | null = null
  let foreignLoads = 0
  const stepsBefore = window.history.length
  let timer: ReturnType<typeof setInterval> | undefined

  const openPage = () => (frame.contentDocument ? (frame.contentWindow as Page) : null)

  const state = (): WebPageState => {
    const page = openPage()
    if (!page) return { url: addressOf(props().source), title: '', canGoBack: foreignLoads > 1 }
    return {
      url: page.location.protocol === 'about:' ? addressOf(props().source) : page.location.href,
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
    run(page, MESSAGE_CHANNEL)
    run(page, props().scriptBeforeContent)
    page.navigation?.addEventListener('navigate', (event) => {
      if (event.cancelable && !mayOpen(event.destination.url)) event.preventDefault()
    })
    page.navigation?.addEventListener('currententrychange', () => props().onLoadStart?.(state()))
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
    timer = setInterval(prepare, 4)
  }

  const mayOpen = (url: string) => {
    if (/^(https?|about|blob):/.test(url)) return props().shouldOpen?.({ url, title: state().title }) ?? true
    void linking.open(url)
    return false
  }

  const load = () => {
    clearInterval(timer)
    prepare()
    const page = openPage()
    if (page) run(page, props().scriptAfterLoad)
    else foreignLoads += 1
    props().onLoad?.(state())
    props().onLoadEnd?.(state())
  }

  const receive = ({ source, data, origin }: MessageEvent) => {
    if (source === frame.contentWindow && typeof data === 'string') props().onMessage?.({ ...state(), data, origin })
  }

  awaitPage()
  frame.addEventListener('load', load)
  window.addEventListener('message', receive)
  return {
    runScript(script) {
      const page = openPage()
      if (page) run(page, script)
    },
    reload() {
      const page = openPage()
      if (page) page.location.reload()
      else frame.setAttribute('src', frame.src)
    },
    goBack: () => (openPage() ?? window).history.back(),
    stop() {
      clearInterval(timer)
      frame.removeEventListener('load', load)
      window.removeEventListener('message', receive)
      if (window.history.length !== stepsBefore) standOnNewStep()
    },
  }
}

const addressOf = (source: WebSource) => ('uri' in source ? source.uri : (source.baseUrl ?? 'about:blank'))

/** As an element of the page, so that a faulty script troubles the page and not the app. */
function run(page: Page, script = '') {
  const element = page.document.createElement('script')
  element.textContent = script
  page.document.documentElement.append(element)
  element.remove()
}
