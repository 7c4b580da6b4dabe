import { useEffect, useEffectEvent, useState } from 'react'

/**
 * Gives a function that has the work done once all that changes in the same step has been applied, so that the work
 * sees it; asked for several times in a step, it is done once. Unless told otherwise it is also done at the beginning.
 */
export function useAfterChange(work: () => unknown, { isDoneFirst = true } = {}) {
  const [asked, setAsked] = useState(0)
  const doWork = useEffectEvent(() => {
    if (asked > 0 || isDoneFirst) void work()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: the number only says that the work is asked for
  useEffect(() => doWork(), [asked])
  return () => setAsked((count) => count + 1)
}
