import type { TitleBarButtonProps } from '@/components/TitleBarButton'
import type { WebPageState } from '@/platform/WebPage.types'

type Buttons = TitleBarButtonProps[]

/** What the title bar over a web page shows. Titles and buttons belong to an address and come back with it. */
export type PageBar = {
  url: string
  canGoBack: boolean
  hasArrived: boolean
  titles: Record<string, string>
  buttons: Record<string, Buttons>
}

export type FirstPage = { uri?: string; title?: string; buttons?: Record<string, Buttons> }

export function barOf({ uri = '', title = '', buttons = {} }: FirstPage): PageBar {
  const titles = { [uri]: title === 'about:blank' ? '' : title }
  return { url: uri, canGoBack: false, hasArrived: false, titles, buttons }
}

export function arriveAt(bar: PageBar, { url, canGoBack }: WebPageState): PageBar {
  const arrived = { ...bar, url, canGoBack, hasArrived: true }
  if (bar.hasArrived) return arrived
  // The first page may spell its address in another way, or be the one that the address has led to.
  return {
    ...arrived,
    titles: { [url]: bar.titles[bar.url] ?? '', ...bar.titles },
    buttons: { [url]: bar.buttons[bar.url] ?? [], ...bar.buttons },
  }
}

/** Pages without a name report their address in its place. */
function isTitle(title: string): boolean {
  return title !== '' && !title.startsWith('http') && title.trim() !== 'about:blank'
}

export function nameTitle(bar: PageBar, { url, title }: WebPageState): PageBar {
  return url && isTitle(title) ? { ...bar, titles: { ...bar.titles, [url]: title } } : bar
}

export function putButtons(bar: PageBar, url: string, buttons: Buttons): PageBar {
  return { ...bar, buttons: { ...bar.buttons, [url]: buttons } }
}
