import { showSettingsDialog } from '@/components/permissions/settingsDialog'
import { toastError } from '@/core/http/toasts'
import { type DevicePermission, permissions } from '@/platform/permissions'

export type PermissionRequest = {
  permission: DevicePermission
  /** Called if the device has no such permission or feature. */
  onUnavailable?: () => void
  /** Called before the system asks, if the permission isn't granted yet. */
  onDenied?: () => void
  onGranted?: () => void
  /** Called before the dialog that leads to the settings, after a final refusal. */
  onBlocked?: () => void
  blockedTitle: string
  blockedMessage: string
}

/** The result is reported through the callbacks. Nothing is called if the advisor refuses the system's question. */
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
