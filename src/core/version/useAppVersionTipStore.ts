import { createSharedState } from '@/core/sharedState'
import type { AppVersionTip } from './versionData'

const tip = createSharedState<AppVersionTip | null>(null)

export const setAppVersionTip = tip.set

/** The newer version that the advisor hasn't installed yet, if any. */
export function useAppVersionTipStore() {
  return { appVersionTip: tip.useValue(), setAppVersionTip }
}
