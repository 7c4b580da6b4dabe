import { useState } from 'react'
import { logger } from '@/platform/logger'
import { useLatest } from './latest'

/**
 * What the server last said, and the way to ask anew. A request that fails leaves the last answer standing and says
 * nothing: this is for what the user hasn't asked for.
 */
export function useReply<Data>(request: () => Promise<Data>, initial: Data): [data: Data, ask: () => void] {
  const [data, setData] = useState(initial)
  const startRequest = useLatest()
  const ask = () => {
    const isLatest = startRequest()
    request().then(
      (reply) => {
        if (isLatest()) setData(reply)
      },
      (error) => logger('useReply', 'nothing new', error),
    )
  }
  return [data, ask]
}
