import { useEffect, useRef } from 'react'
import { latestOnly } from '@/core/latest'
import { useLogin, useRootSelector } from '@/core/store/hooks'
import { setServerMaintainingMessages } from '@/core/store/slices/serverMaintainingMessages'
import { store } from '@/core/store/store'
import { vcsCheckCustom } from '@/core/version/versionService'
import { onAppActive } from '@/platform/lifecycle'

const QUIET_TIME = 3000
const startCheck = latestOnly()

/** Asks at the start and whenever the app comes back to the front. */
export function useVcsServerMaintainingMessages() {
  const { userId } = useLogin()
  const ovlDomain = useRootSelector((state) => state.domains.ovlDomain)

  const isFirst = useRef(true)

  useEffect(() => {
    let lastCall = 0
    const check = () => {
      // A call during the quiet time is ignored, and the quiet time begins again.
      const isQuiet = Date.now() - lastCall < QUIET_TIME
      lastCall = Date.now()
      if (!isQuiet) void checkMaintenance(userId, ovlDomain)
    }
    if (isFirst.current) check()
    isFirst.current = false
    const subscription = onAppActive(check)
    return () => subscription.remove()
  }, [userId, ovlDomain])
}

/** If the server can't be reached, the app isn't blocked. An older answer never replaces a newer one. */
async function checkMaintenance(userId: string, ovlDomain: string) {
  const isLatest = startCheck()
  const messages = await vcsCheckCustom({ userId, key: 'server_maintaining', ovlDomain }).catch(() => null)
  if (!isLatest()) return
  store.dispatch(
    setServerMaintainingMessages({
      tipMessage: messages?.tipMessage ?? '',
      blockMessage: messages?.blockMessage ?? '',
    }),
  )
}
