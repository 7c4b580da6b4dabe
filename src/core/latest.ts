import { useEffect, useState } from 'react'

/**
 * Tells whether a request is still the latest one, so that late replies of earlier ones can be ignored:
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

/** The same for a component. After it has been unmounted, no request counts as the latest. */
export function useLatest() {
  const [startRequest] = useState(latestOnly)
  useEffect(() => () => void startRequest(), [startRequest])
  return startRequest
}
