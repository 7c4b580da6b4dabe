import type { TitleBarButtonProps } from '@/components/TitleBarButton'
import type { WebPageState } from '@/platform/WebPage.types'

type Buttons = TitleBarButtonProps[]

/** The title bar above a web page. Titles and buttons belong to an address and return with it. */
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
  // The first page may write its address in another way, or the address may have led to another page.
  return {
    ...arrived,
    titles: { [url]: bar.titles[bar.url] ?? '', ...bar.titles },
    buttons: { [url]: bar.buttons[bar.url] ?? [], ...bar.buttons },
  }
}

/** Pages without a title report their address instead. */
function isTitle(title: string): boolean {
  return title !== '' && !title.startsWith('http') && title.trim() !== 'about:blank'
}

export function nameTitle(bar: PageBar, { url, title }: WebPageState): PageBar {
  return url && isTitle(title) ? { ...bar, titles: { ...bar.titles, [url]: title } } : bar
}

export function putButtons(bar: PageBar, url: string, buttons: Buttons): PageBar {
  return { ...bar, buttons: { ...bar.buttons, [url]: buttons } }
}
