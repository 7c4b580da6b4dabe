import { nativeToast } from '@/platform/host'
import { NETWORK_BUSYNESS } from './errors'
import type { ServerReply } from './serverReply'

/** Shows the message of anything that was caught: a `RequestError`, a server's reply or another error. */
export function toastError(error: unknown) {
  const { message, errorMessage, RETURN } = (error ?? {}) as Partial<ServerReply>
  nativeToast(message || errorMessage || RETURN?.MSG || NETWORK_BUSYNESS)
}

/** Shows the server's message after a successful operation, if it sent one. */
export function toastResult(reply?: ServerReply | null) {
  const data = reply?.data as { message?: string } | null | undefined
  const text = data?.message || reply?.message || reply?.errorMessage || reply?.RETURN?.MSG
  if (text) nativeToast(text)
}
