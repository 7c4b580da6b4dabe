import { useEffect } from 'react'
import { hideLaunchScreen } from '@/platform/lifecycle'

/** The splash screen lets the host's launch screen go much earlier; this is for starts that go straight to work. */
export function useSplashScreenHide() {
  useEffect(() => {
    const timer = setTimeout(hideLaunchScreen, 6000)
    return () => clearTimeout(timer)
  }, [])
}
