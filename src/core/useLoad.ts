import { useEffect, useEffectEvent, useState } from 'react'
import { useLatest } from './latest'

type Loaded<Data> = { type: 'loading' | 'content' | 'error'; data: Data | null; error?: unknown }

type LoadOptions = {
  /**
   * A refresh that fails leaves the last answer standing and says nothing: for what the advisor hasn't asked for, such
   * as a count on a button.
   */
  keepsLast?: boolean
}

/**
 * Loads something for a view when it appears, and anew for every other `key`; null stands for nothing to load yet.
 *
 * `load` loads it again, with the spinner in place of what is shown; `refresh` leaves that standing until the answer is
 * there. `change` changes what is shown and asks nobody.
 */
export function useLoad<Data>(
  request: () => Promise<Data>,
  key: string | null = '',
  { keepsLast = false }: LoadOptions = {},
) {
  const [loaded, setLoaded] = useState<Loaded<Data> & { key: string | null }>({ ...LOADING, key })
  const startRequest = useLatest()

  const refresh = async () => {
    const isLatest = startRequest()
    try {
      const data = await request()
      if (isLatest()) setLoaded({ type: 'content', data, key })
    } catch (error) {
      // The view offers to load again.
      if (!isLatest()) return
      setLoaded((last) => (keepsLast && last.data !== null ? last : { type: 'error', data: null, error, key }))
    }
  }
  const load = () => {
    setLoaded({ ...LOADING, key })
    return refresh()
  }
  const change = (update: (data: Data) => Data) =>
    setLoaded((current) => (current.data === null ? current : { ...current, data: update(current.data) }))

  const loadAnew = useEffectEvent(refresh)
  useEffect(() => {
    if (key !== null) void loadAnew()
  }, [key])

  const { type, data, error }: Loaded<Data> = loaded.key === key ? loaded : LOADING
  return { type, data, error, load, refresh, change }
}

const LOADING = { type: 'loading', data: null } as const
