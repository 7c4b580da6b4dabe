/*
 * Ties a route name to the function that pushes its screen.
 */
import { pushTo } from '@/core/navigation'

export const TERVALE_HEALTH_PACKAGE = 'TervaleHealthPackage'
export const pushToTervaleHealthPackageScreen = pushTo(TERVALE_HEALTH_PACKAGE)
