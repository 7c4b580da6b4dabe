export type HttpPost = {
  url: string
  headers: Record<string, string>
  body: string | FormData
  /** In milliseconds. */
  timeout?: number
  onUploadProgress?: (progress: { loaded: number; total: number }) => void
}

/** What the server answered, whatever its status. */
export type HttpReply = { status: number; text: string }

/** Android itself would wait without an end for a connection that has died; an iPhone gives up after this time. */
const LONGEST_WAIT = 60_000

/** Rejects with a sentence for the user when no answer comes. */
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
