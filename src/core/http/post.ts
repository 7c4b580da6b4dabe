import { deviceUserAgent, type HttpPost, type HttpReply, httpPost } from '@/platform/http'
import { settings } from '@/platform/settings'
import { store } from '../store/store'

export const FORM_TYPE = { 'Content-Type': 'application/x-www-form-urlencoded' }

/** Sends a request with the headers that both clients need. */
export function post({ headers, ...request }: HttpPost): Promise<HttpReply> {
  return httpPost({
    ...request,
    headers: { Accept: 'application/json', 'User-Agent': getUserAgentByRedux(), ...headers },
  })
}

export function getUserAgentByRedux(): string {
  const { appVersion } = store.getState().appInfo
  return (
    `${deviceUserAgent} Orvela/${appVersion}`
      .replace(settings.appDisplayName, 'Orvela')
      .replace('理财师', 'Planner')
      // Some transports refuse a request whose headers hold anything but printable ASCII characters.
      .replace(/[^\x20-\x7e]/g, '')
  )
}
