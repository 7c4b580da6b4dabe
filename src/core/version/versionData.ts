import { CheckVersionUpgradeFlag } from '@/platform/host'

type Upgrade = { upgrade?: number; appVersion?: string; description?: string }
export type VersionData = { application?: Upgrade | null; hotfix?: Upgrade | null }
export type AppVersionTip = { forced: boolean; versionName: string; versionDesc: string }

/** The host sends version data as JSON text. Returns null for a text without any. */
export function parseVersionData(text: string | null | undefined): VersionData | null {
  if (!text) return null
  try {
    const data: unknown = JSON.parse(text)
    return typeof data === 'object' ? (data as VersionData | null) : null
  } catch {
    return null // unreadable text from the host counts as no new version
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
