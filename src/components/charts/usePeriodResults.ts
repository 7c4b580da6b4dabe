import { useEffect, useEffectEvent, useState } from 'react'
import type { StatefulType } from '@/core/statefulType'

export type PeriodResult<Data> = {
  state: StatefulType
  data?: Data
  error?: unknown
  /** Loads again after a failure. */
  reload?: () => void
}

const LOADING = { state: 'loading' } as const

/**
 * The servers' replies for each period of a chart. They are kept while the screen is open, so each period is loaded
 * once. A period that failed or was empty (null) is loaded again. A late reply is stored under its own period.
 */
export function usePeriodResults<Data>(request: (period: string) => Promise<Data | null>) {
  const [results, setResults] = useState<Record<string, PeriodResult<Data>>>({})
  const put = (period: string, result: PeriodResult<Data>) => setResults((all) => ({ ...all, [period]: result }))

  const ask = (period: string) => {
    const state = results[period]?.state
    if (state === 'content' || state === 'loading') return
    put(period, LOADING)
    request(period).then(
      (data) => put(period, data === null ? { state: 'empty' } : { state: 'content', data }),
      (error) => put(period, { state: 'error', error }),
    )
  }
  const resultOf = (period: string): PeriodResult<Data> => ({
    ...(results[period] ?? LOADING),
    reload: () => ask(period),
  })
  return { resultOf, ask }
}

/** The same for a chart that shows one period at a time, beginning with `first`. */
export function useChosenPeriod<Data>(first: string, request: (period: string) => Promise<Data | null>) {
  const [period, setPeriod] = useState(first)
  const { resultOf, ask } = usePeriodResults(request)
  const begin = useEffectEvent(() => ask(first))
  useEffect(() => begin(), [])
  return {
    period,
    result: resultOf(period),
    choose(chosen: string) {
      setPeriod(chosen)
      ask(chosen)
    },
  }
}
