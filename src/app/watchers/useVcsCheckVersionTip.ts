/*
 * Keeps the version tip up to date from two sources: the version data that the host already holds
 * when the component mounts, and the news it sends until the component unmounts.
 */
import { useEffect } from 'react'
import { setAppVersionTip } from '@/core/version/useAppVersionTipStore'
import { parseVersionData, versionTipOf } from '@/core/version/versionData'
import { addCheckVersionListener, nativeGetCheckVersionData } from '@/platform/host'

export function useVcsCheckVersionTip() {
  useEffect(() => {
    nativeGetCheckVersionData().then(
      (last) => applyVersionData(last?.versionData),
      () => {}, // without version data there is no newer version to offer
    )
    const subscription = addCheckVersionListener((news) => applyVersionData(news?.versionData))
    return () => subscription.remove()
  }, [])
}

/**
 * Text without an application entry leaves the present tip alone. An entry that calls for no
 * upgrade does get through, and versionTipOf then gives null, which removes the tip.
 */
function applyVersionData(text: string | undefined) {
  const application = parseVersionData(text)?.application
  if (application) setAppVersionTip(versionTipOf(application))
}
