import { type Navigation, pushToScreen } from '@/core/navigation'

export const TERVALE_HEALTH_PACKAGE = 'TervaleHealthPackage'

export function pushToTervaleHealthPackageScreen(navigation: Navigation) {
  pushToScreen(navigation, TERVALE_HEALTH_PACKAGE)
}
