import { useState } from 'react'
import { requestUserPortrait, type UserPortrait } from '@/core/requests/customers'
import { logger } from '@/platform/logger'

export function useUserPortrait(userId: string) {
  const [userPortrait, setUserPortrait] = useState<UserPortrait | null>(null)
  const loadUserPortrait = async () => {
    try {
      setUserPortrait(await requestUserPortrait({ userId }))
    } catch (error) {
      // Asked for again when its tab is next chosen.
      logger('CustomerDetail', 'no portrait', error)
    }
  }
  return { userPortrait, loadUserPortrait }
}
