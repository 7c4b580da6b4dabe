import type * as Phone from './http'
import { sendXhr } from './xhr'

export const pageOrigin: typeof Phone.pageOrigin = window.location.origin

export const deviceUserAgent: typeof Phone.deviceUserAgent = navigator.userAgent

/** Browsers send their own user agent and report an error when the app sets one. */
export const httpPost: typeof Phone.httpPost = ({ headers: { 'User-Agent': _, ...headers }, ...post }) =>
  sendXhr({ method: 'POST', ...post, headers })

/** Leaves out the headers: the only one that is needed is the referrer, which browsers set themselves. */
export const httpGet: typeof Phone.httpGet = (url) => sendXhr({ method: 'GET', url, headers: {}, hasCookies: false })

export const uploadBody: typeof Phone.uploadBody = async (fields, files) => {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  for (const { name, fileUri, fileName, type = 'multipart/form-data' } of files) {
    const content = await (await fetch(fileUri)).blob()
    form.append(name, new Blob([content], { type }), fileName)
  }
  return form
}
