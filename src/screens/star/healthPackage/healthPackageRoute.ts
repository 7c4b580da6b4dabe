import { type Navigation, pushToScreen } from '@/core/navigation'

export function pushToTervaleHealthPackageScreen(navigation: Navigation) {
  pushToScreen(navigation, 'TervaleHealthPackage')
}
