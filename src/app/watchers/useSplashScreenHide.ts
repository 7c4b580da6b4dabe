import { useEffect } from 'react'
import { hideLaunchScreen } from '@/platform/lifecycle'

/** Hides the host's launch screen after starts without a splash screen, which would do it earlier. */
export function useSplashScreenHide() {
  useEffect(() => {
    const timer = setTimeout(hideLaunchScreen, 6000)
    return () => clearTimeout(timer)
  }, [])
}
