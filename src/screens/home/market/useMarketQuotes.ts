import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { type IndexQuote, MARKET_INDEX_LIST, requestSinaJsData } from '@/core/requests/marketQuotes'
import { logger } from '@/platform/logger'

const POLL_INTERVAL = 3000

const unknown: IndexQuote[] = MARKET_INDEX_LIST.map(({ name }) => ({ name, point: '', price: '', ratio: '' }))

/** The market indices, asked for every few seconds while the screen is in front. A failed request changes nothing. */
export function useMarketQuotes() {
  const [{ quotes, updatedAt }, setState] = useState({ quotes: unknown, updatedAt: null as Date | null })
  const newest = useRef({ asked: 0, shown: 0 })

  const refresh = useCallback(async () => {
    const call = ++newest.current.asked
    const quotes = await requestSinaJsData(MARKET_INDEX_LIST)
    // A slow reply still counts, unless one to a later request has come before it.
    if (call < newest.current.shown) return
    newest.current.shown = call
    setState({ quotes, updatedAt: new Date() })
  }, [])
  const tryRefresh = useCallback(() => {
    refresh().catch((error) => logger('Market', 'quotes not refreshed', error))
  }, [refresh])

  useEffect(tryRefresh, [tryRefresh])
  useFocusEffect(
    useCallback(() => {
      const timer = setInterval(tryRefresh, POLL_INTERVAL)
      return () => clearInterval(timer)
    }, [tryRefresh]),
  )
  return { quotes, updatedAt }
}
