export const BaseErrorCode = {
  SUCCESS: 1,
  FAILED: 0,
  SESSION_TIMEOUT: -2,
  NO_SHOW_TOAST: -6,
  SUCCESS1: 'T',
  SUCCESS2: 't',
  SUCCESS3: '1',
  NO_FUND_ACCOUNT: 1001,
} as const

export const NETWORK_BUSYNESS = '哎呀~似乎网络在开小差，请稍后再试哦！'
export const BaseErrorMessage = { NetworkBusy: NETWORK_BUSYNESS } as const

/** Every failed request rejects with this. */
export type RequestError = {
  code: number | string
  status: string
  /** The sentence for the user. */
  message: string
  errorMessage?: string
}

export function parseQueryErrorMessage(error: unknown): string | null {
  const { message, errorMessage } = (error ?? {}) as { message?: string | null; errorMessage?: string | null }
  return message || errorMessage || null
}

/**
 * True for the server's reply about a friend without a fund account. It is no error: there is nothing to show and no
 * reason to try again.
 */
export const isNoFundAccount = (message: string | null | undefined) => message?.includes('未开通基金账户') ?? false

export const DEFAULT_REQUEST_ERROR: Readonly<RequestError> = {
  code: '',
  status: '',
  message: BaseErrorMessage.NetworkBusy,
}
