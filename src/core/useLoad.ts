import { useEffect, useEffectEvent, useState } from 'react'
import { isNoFundAccount, parseQueryErrorMessage } from './http/errors'
import { useLatest } from './latest'
import type { StatefulType } from './statefulType'

/** The type is `empty` for a friend without a fund account, about whom the server refuses to tell. */
type Loaded<Data> = { type: StatefulType; data: Data | null; error?: unknown }

type LoadOptions = {
  /**
   * If a refresh fails, the last data stays and no error is shown. For things that the advisor hasn't asked for, such
   * as a count on a button.
   */
  keepsLast?: boolean
  /** From `useVisit`: loads anew at each visit, too, and leaves standing what is shown until the answer is there. */
  visit?: number
}

/**
 * Loads the data of a view when it appears, and again whenever `key` changes. With null as `key` it loads nothing.
 *
 * `load` loads again and shows the spinner meanwhile. `refresh` keeps the old data on the screen until the reply is
 * there. `change` changes the shown data without a request.
 */
export function useLoad<Data>(
  request: () => Promise<Data>,
  key: string | null = '',
  { keepsLast = false, visit }: LoadOptions = {},
) {
  const [loaded, setLoaded] = useState<Loaded<Data> & { key: string | null }>({ ...LOADING, key })
  const startRequest = useLatest()

  const refresh = async () => {
    const isLatest = startRequest()
    try {
      const data = await request()
      if (isLatest()) setLoaded({ type: 'content', data, key })
    } catch (error) {
      // The view shows the error with a button to load again.
      if (!isLatest()) return
      const type = isNoFundAccount(parseQueryErrorMessage(error)) ? 'empty' : 'error'
      setLoaded((last) =>
        keepsLast && last.key === key && last.data !== null ? last : { type, data: null, error, key },
      )
    }
  }
  const load = () => {
    setLoaded({ ...LOADING, key })
    return refresh()
  }
  const change = (update: (data: Data) => Data) =>
    setLoaded((current) => (current.data === null ? current : { ...current, data: update(current.data) }))

  const loadAnew = useEffectEvent(refresh)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another visit loads anew
  useEffect(() => {
    if (key !== null) void loadAnew()
  }, [key, visit])

  const { type, data, error }: Loaded<Data> = loaded.key === key ? loaded : LOADING
  return { type, data, error, load, refresh, change }
}

const LOADING = { type: 'loading', data: null } as const
