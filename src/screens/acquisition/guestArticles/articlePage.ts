import { colors } from '@/res'
import { pageFont } from '@/res/pageFont'

/** The messages that the page sends to the app. */
export type PageMessage =
  | { action: 'on-height-changed'; height: number }
  /** A picture was touched. */
  | { action: 'on-image-press'; imgUrl: string }

/** Null for all other messages: pages embedded in an article can post some as well. */
export function readPageMessage(text: string): PageMessage | null {
  try {
    const { action, height, imgUrl } = JSON.parse(text) as { action?: string; height?: unknown; imgUrl?: unknown }
    if (action === 'on-height-changed' && typeof height === 'number' && height > 0) return { action, height }
    if (action === 'on-image-press' && typeof imgUrl === 'string') return { action, imgUrl }
  } catch {} // not JSON
  return null
}

/** Makes a page of an article's text that reports its height. Relative paths in it belong to the company's server. */
export const generateFinalHtml = (content: string, domain: string) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, minimum-scale=1.0, maximum-scale=1.0, user-scalable=no">
<base href="${domain}/">
<style>
  body { margin: 0; overflow: hidden; color: ${colors.content}; font-family: ${pageFont}; line-height: 2.1rem; }
  #autoHeightWrapper { display: flow-root; padding: 0 0.75rem; text-align: justify; overflow-wrap: break-word; }
  h1, h2, h3, strong { color: ${colors.title}; }
  a { color: ${colors.primary}; }
  img { width: 100% !important; height: auto !important; border-radius: 6px; }
  figure.image { width: 100% !important; height: auto !important; margin: 0 !important; padding: 0 !important; }
  table { max-width: 100%; }
</style>
</head>
<body>
<div id="autoHeightWrapper">${content}</div>
<script>
  const wrapper = document.getElementById('autoHeightWrapper')
  // While the page is being closed, the app may be gone already.
  const tell = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message))
  const measure = () => tell({ action: 'on-height-changed', height: Math.ceil(wrapper.getBoundingClientRect().height) })
  window.addEventListener('load', () => new ResizeObserver(measure).observe(wrapper))
  document.addEventListener('click', ({ target }) => {
    if (target.tagName === 'IMG' && !target.closest('a')) tell({ action: 'on-image-press', imgUrl: target.src })
  })
</script>
</body>
</html>`
