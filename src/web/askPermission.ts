import { showSettingsDialog } from '@/components/permissions/settingsDialog'
import { toastError } from '@/core/http/toasts'
import { type DevicePermission, permissions } from '@/platform/permissions'

export type PermissionRequest = {
  permission: DevicePermission
  /** The device has no such permission or feature. */
  onUnavailable?: () => void
  /** Not granted yet; called before the system asks. */
  onDenied?: () => void
  onGranted?: () => void
  /** Refused for good; called before the dialog that leads to the settings. */
  onBlocked?: () => void
  blockedTitle: string
  blockedMessage: string
}

/** The outcome arrives through the callbacks; a refusal at the system's question ends without a word. */
export function askPermission(request: PermissionRequest) {
  checkPermission(request).catch(toastError)
}

async function checkPermission(request: PermissionRequest) {
  const state = await permissions.check(request.permission)
  if (state === 'unavailable') request.onUnavailable?.()
  if (state === 'granted') request.onGranted?.()
  if (state === 'denied') {
    request.onDenied?.()
    if ((await permissions.request(request.permission)) === 'granted') request.onGranted?.()
  }
  if (state === 'blocked') {
    request.onBlocked?.()
    showSettingsDialog(request.blockedTitle, request.blockedMessage)
  }
}
