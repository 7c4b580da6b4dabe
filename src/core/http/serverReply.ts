import { DEFAULT_REQUEST_ERROR, type RequestError } from './errors'

/** The envelope of the gateways. */
export type ReturnEnvelope<Data = unknown, Row = unknown> = {
  rows?: Row[] | null
  total?: number | string | null
  DATA?: Data | null
  FLAG?: string | null
  MSG?: string | null
}

/** What any server reply may carry; a request function says what its own does. */
export type ServerReply = {
  RETURN?: ReturnEnvelope | null
  data?: unknown
  rows?: unknown
  code?: number | string | null
  errorCode?: number | string | null
  status?: string | null
  message?: string | null
  errorMessage?: string | null
}

/** Null for a body that is no JSON record. */
export function parseReply(text: string): ServerReply | null {
  try {
    const body: unknown = JSON.parse(text)
    return typeof body === 'object' && !Array.isArray(body) ? body : null
  } catch {
    return null
  }
}

/** Of several texts the envelope's own wins. */
export function toRequestError(reply: ServerReply | null): RequestError {
  const { code, status, message } = DEFAULT_REQUEST_ERROR
  return {
    code: reply?.errorCode || code,
    status: reply?.status || status,
    message: reply?.RETURN?.MSG || reply?.errorMessage || reply?.message || message,
  }
}
