export type HttpPost = {
  url: string
  headers: Record<string, string>
  body: string | FormData
  /** In milliseconds. */
  timeout?: number
  onUploadProgress?: (progress: { loaded: number; total: number }) => void
}

/** The server's answer. It is returned for every HTTP status. */
export type HttpReply = { status: number; text: string }

/** Without a limit, Android would wait for ever for a broken connection. iPhones have this limit by default. */
const LONGEST_WAIT = 60_000

/** Rejects with a message for the user when no answer comes. */
export function sendXhr({
  url,
  headers,
  body,
  timeout = LONGEST_WAIT,
  onUploadProgress,
}: HttpPost): Promise<HttpReply> {
  return new Promise((resolve, reject) => {
    const xhr = new XMLHttpRequest()
    xhr.open('POST', url)
    xhr.timeout = timeout
    for (const [name, value] of Object.entries(headers)) xhr.setRequestHeader(name, value)
    if (onUploadProgress) xhr.upload.onprogress = ({ loaded, total }) => onUploadProgress({ loaded, total })
    xhr.onload = () => resolve({ status: xhr.status, text: xhr.responseText })
    xhr.onerror = () => reject(new Error('网络连接失败，请检查网络后重试'))
    xhr.ontimeout = () => reject(new Error('请求超时，请稍后再试'))
    xhr.send(body)
  })
}
