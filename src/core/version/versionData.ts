import { CheckVersionUpgradeFlag } from '@/platform/host'

type Upgrade = { upgrade?: number; appVersion?: string; description?: string }
export type VersionData = { application?: Upgrade | null; hotfix?: Upgrade | null }
export type AppVersionTip = { forced: boolean; versionName: string; versionDesc: string }

/** The host hands version data over as JSON text; null stands for a text that says nothing. */
export function parseVersionData(text: string | null | undefined): VersionData | null {
  if (!text) return null
  try {
    const data: unknown = JSON.parse(text)
    return typeof data === 'object' ? (data as VersionData | null) : null
  } catch {
    return null // half a text from the host is no news
  }
}

export function hasUpgrade(part: Upgrade | null | undefined): boolean {
  return part?.upgrade === CheckVersionUpgradeFlag.Need || part?.upgrade === CheckVersionUpgradeFlag.Force
}

export function versionTipOf(application: Upgrade): AppVersionTip | null {
  if (!hasUpgrade(application)) return null
  return {
    forced: application.upgrade === CheckVersionUpgradeFlag.Force,
    versionName: application.appVersion ?? '',
    versionDesc: application.description ?? '',
  }
}
