import { DEFAULT_REQUEST_ERROR, type RequestError } from './errors'

/** The member "RETURN", in which most servers wrap their reply. */
export type ReturnEnvelope<Data = unknown, Row = unknown> = {
  rows?: Row[] | null
  total?: number | string | null
  DATA?: Data | null
  FLAG?: string | null
  MSG?: string | null
}

/** The members that any server reply may have. Each request function adds the type of its own data. */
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

/** Null when the text isn't a JSON object. */
export function parseReply(text: string): ServerReply | null {
  try {
    const body: unknown = JSON.parse(text)
    return typeof body === 'object' && !Array.isArray(body) ? body : null
  } catch {
    return null
  }
}

/** If there are several messages, that of "RETURN" is shown. */
export function toRequestError(reply: ServerReply | null): RequestError {
  const { code, status, message } = DEFAULT_REQUEST_ERROR
  return {
    code: reply?.errorCode || code,
    status: reply?.status || status,
    message: reply?.RETURN?.MSG || reply?.errorMessage || reply?.message || message,
  }
}
