import { useEffect, useEffectEvent } from 'react'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import type { Navigation } from '@/core/navigation'
import { onAppActive } from '@/platform/lifecycle'
import { useEachVisit, useVisit } from '@/platform/useVisit'
import { handlePlannerActionForBanner } from '@/web/handlePlannerAction'
import { refreshOpeningBanner, takeTappedBanner } from './openingBanner'

/** Carries out the banner that the advisor tapped, at once or when the opening modal has closed. */
export function useOpeningBannerHandler(navigation: Navigation) {
  const openTappedBanner = () => {
    const banner = takeTappedBanner()
    if (banner) handlePlannerActionForBanner(navigation, banner)
  }
  const openAtStart = useEffectEvent(openTappedBanner)
  useEffect(() => openAtStart(), [])
  useAppEvent(AppEvents.OnVideoModalChanged, ({ toVisible }) => {
    if (!toVisible) openTappedBanner()
  })
}

/** Keeps the banner for the next start fresh, each time the advisor comes back to the screen or to the app. */
export function useOpeningViewBannerRefresh() {
  useEachVisit(useVisit(), refreshOpeningBanner)
  useEffect(() => {
    const subscription = onAppActive(() => void refreshOpeningBanner())
    return () => subscription.remove()
  }, [])
}
