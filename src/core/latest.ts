import { useEffect, useState } from 'react'

/**
 * Only the latest request counts. Call the returned function when a request starts; what it gives back tells, when the
 * answer is there, whether no newer request has started since:
 *
 *     const isLatest = startRequest()
 *     const fee = await requestFee(amount)
 *     if (isLatest()) setFee(fee)
 */
export function latestOnly() {
  let newest = 0
  return () => {
    const call = ++newest
    return () => call === newest
  }
}

/** The same for a component; once it has gone, no request of its counts any more. */
export function useLatest() {
  const [startRequest] = useState(latestOnly)
  useEffect(() => () => void startRequest(), [startRequest])
  return startRequest
}
