import { useState } from 'react'
import { useLatest } from '@/core/latest'

type Reckoned<Result> = { asked: string; result: Result | null; isRunning: boolean; hasFailed: boolean }
const NOTHING = { asked: '', result: null, isRunning: false, hasFailed: false }
const found = <Result>(params: object, result: Result) => ({ ...NOTHING, asked: JSON.stringify(params), result })

/** A result that the server works out from the answers. Only the newest request counts. */
export function useReckoning<Params extends object, Result>(
  request: (params: Params) => Promise<Result>,
  onError: (error: unknown) => void,
  /** The result that a stored plan has already. */
  kept?: { params: Params; result: Result } | null,
) {
  const [{ asked, result, isRunning, hasFailed }, setReckoned] = useState<Reckoned<Result>>(() =>
    kept ? found(kept.params, kept.result) : NOTHING,
  )
  const startRequest = useLatest()

  return {
    result,
    isRunning,
    hasFailed,
    /** True while the result belongs to these answers. It doesn't while somebody types in a field. */
    isFor: (params: Params | null) => result !== null && asked === JSON.stringify(params),
    clear() {
      startRequest()
      setReckoned(NOTHING)
    },
    /** Resolves with the result, or with null if the request failed or a newer one was sent. */
    async ask(params: Params): Promise<Result | null> {
      const isLatest = startRequest()
      setReckoned({ ...NOTHING, isRunning: true })
      try {
        const answer = await request(params)
        if (!isLatest()) return null
        setReckoned(found(params, answer))
        return answer
      } catch (error) {
        if (!isLatest()) return null
        setReckoned({ ...NOTHING, hasFailed: true })
        onError(error)
        return null
      }
    },
  }
}
