import { useEffect, useEffectEvent, useState } from 'react'

/**
 * Gives a function that has the work done once all that changes in the same step has been applied, so that the work
 * sees it; asked for several times in a step, it is done once. It is also done when the page appears.
 */
export function useAfterChange(work: () => unknown) {
  const [asked, setAsked] = useState(0)
  const doWork = useEffectEvent(work)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the number only says that the work is asked for
  useEffect(() => void doWork(), [asked])
  return () => setAsked((count) => count + 1)
}
