type HttpRequest = {
  method: 'GET' | 'POST'
  url: string
  headers: Record<string, string>
  body?: string | FormData
  /** In milliseconds. */
  timeout?: number
  /** False for servers that must not receive the app's cookies. */
  hasCookies?: boolean
  onUploadProgress?: (progress: { loaded: number; total: number }) => void
}

export type HttpPost = Pick<HttpRequest, 'url' | 'headers' | 'timeout' | 'onUploadProgress'> & {
  body: string | FormData
}

/** The server's answer. It is returned for every HTTP status. */
export type HttpReply = { status: number; text: string }

/** Without a limit, Android would wait for ever for a broken connection. iPhones have this limit by default. */
const LONGEST_WAIT = 60_000

/** Rejects with a message for the user when no answer comes. */
export function sendXhr({
  method,
  url,
  headers,
  body,
  timeout = LONGEST_WAIT,
  hasCookies = true,
  onUploadProgress,
}: HttpRequest): Promise<HttpReply> {
  return new Promise((resolve, reject) => {
    const xhr = new XMLHttpRequest()
    xhr.open(method, url)
    xhr.timeout = timeout
    if (!hasCookies) xhr.withCredentials = false
    for (const [name, value] of Object.entries(headers)) xhr.setRequestHeader(name, value)
    if (onUploadProgress) xhr.upload.onprogress = ({ loaded, total }) => onUploadProgress({ loaded, total })
    xhr.onload = () => resolve({ status: xhr.status, text: xhr.responseText })
    xhr.onerror = () => reject(new Error('网络连接失败，请检查网络后重试'))
    xhr.ontimeout = () => reject(new Error('请求超时，请稍后再试'))
    xhr.send(body)
  })
}
