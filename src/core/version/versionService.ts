import { OVLDomains } from '@/core/http/domains'
import { formBody } from '@/core/http/formBody'
import { FORM_TYPE, post } from '@/core/http/post'
import { nativeCheckVersion, nativeGetAppInfo } from '@/platform/host'
import { settings } from '@/platform/settings'
import { isIOS } from '@/res/device'
import { hasUpgrade, parseVersionData, type VersionData } from './versionData'

export type MaintenanceMessages = { tipMessage: string; blockMessage: string }

export function getVersionDomain(ovlDomain: string): string {
  return ovlDomain === OVLDomains.Test ? settings.versionServers.test : settings.versionServers.production
}

type CustomCheck = { userId: string; key: string; ovlDomain: string }

/** Asks the version server for the value of one key. Its replies have no success or error code. */
export async function vcsCheckCustom({ userId, key, ovlDomain }: CustomCheck): Promise<Partial<MaintenanceMessages>> {
  const { appVersion } = await nativeGetAppInfo()
  const { text } = await post({
    url: `${getVersionDomain(ovlDomain)}/check-custom`,
    headers: FORM_TYPE,
    body: formBody({ userId, business: '2', platform: isIOS ? '2' : '1', appVersion, key }),
  })
  return JSON.parse(text)
}

export type VersionCheck = {
  hasNewAppVersion: boolean
  hasNewHotfixVersion: boolean
  appVersionInfo?: VersionData['application']
}

/**
 * The check that the advisor starts by hand. If the host can't check, there is no new version; if the check fails, this
 * rejects.
 */
export async function performNativeCheckVersion(): Promise<VersionCheck> {
  const text = isIOS ? null : await nativeCheckVersion()
  const data = parseVersionData(text)
  return {
    hasNewAppVersion: hasUpgrade(data?.application),
    hasNewHotfixVersion: hasUpgrade(data?.hotfix),
    ...(data?.application && { appVersionInfo: data.application }),
  }
}
