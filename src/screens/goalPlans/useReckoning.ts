import { useState } from 'react'
import { useLatest } from '@/core/latest'

type Reckoned<Result> = { asked: string; result: Result | null; isRunning: boolean; hasFailed: boolean }
const NOTHING = { asked: '', result: null, isRunning: false, hasFailed: false }
const found = <Result>(params: object, result: Result) => ({ ...NOTHING, asked: JSON.stringify(params), result })

/** Something that the server reckons from answers. Only the newest question counts. */
export function useReckoning<Params extends object, Result>(
  request: (params: Params) => Promise<Result>,
  onError: (error: unknown) => void,
  /** A result that was kept with the answers. */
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
    /** Whether the result still belongs to the answers: one may have been changed since and not yet been left. */
    isFor: (params: Params | null) => result !== null && asked === JSON.stringify(params),
    clear() {
      startRequest()
      setReckoned(NOTHING)
    },
    /** Gives the result, or null when there is none or a newer question has been asked. */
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
