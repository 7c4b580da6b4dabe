/*
 * Checks device permissions and asks for them, with ready texts for photos and the camera. The
 * central path first reads the state, lets the system ask only if it is "denied", and then goes on
 * to the granted callback or to the way out for a blocked permission. Callers must rely on the
 * callbacks, not on the returned promise: it also resolves after a refusal, and on Android it can
 * resolve while the notice is still open.
 */
import { nativeToast } from '@/platform/host'
import { dismissAppDialog, showAppDialog } from '@/platform/overlay'
import { type DevicePermission, type PermissionState, permissions } from '@/platform/permissions'
import { isIOS } from '@/res/device'
import { showSettingsDialog } from './settingsDialog'

export type PermissionCallbacks = {
  /**
   * Also called if the access is limited.
   */
  onGranted: () => void
  /** Called just before and after the system asks. Neither is called if it doesn't have to ask or can't. */
  onRequestStart?: () => void
  onRequestEnd?: () => void
}

export type PermissionAskOptions = PermissionCallbacks & {
  permission: DevicePermission
  rationale: { title: string; message: string; buttonPositive: string }
} & (
    | { blockedType: 'dialog'; blockedTitle: string; blockedMessage: string }
    | { blockedType: 'custom'; blockFn: () => void }
  )

/** The permission for saving and choosing pictures on this phone. */
const photoPermission: DevicePermission = isIOS ? 'photoLibrary' : 'writeExternalStorage'

const isGranted = (state: PermissionState) => state === 'granted' || state === 'limited'

/** Null if the device doesn't have the feature. */
export async function checkIsPermissionGranted(permission: DevicePermission): Promise<boolean | null> {
  try {
    const state = await permissions.check(permission)
    return state === 'unavailable' ? null : isGranted(state)
  } catch {
    return false // if the state is unknown, the app asks
  }
}

export const checkIsPermissionGrantedForPhoto = () => checkIsPermissionGranted(photoPermission)
export const checkIsPermissionGrantedForCamera = () => checkIsPermissionGranted('camera')

/** The result is reported through the callbacks. */
export async function askPermission(options: PermissionAskOptions): Promise<void> {
  const { permission, rationale, onGranted, onRequestStart, onRequestEnd } = options
  try {
    // Replaced by the system's answer below, so the branches after it serve both a known state and
    // a fresh one.
    let state = await permissions.check(permission)
    if (state === 'unavailable') return nativeToast('该功能不可用')
    if (state === 'denied') {
      onRequestStart?.()
      // The end is reported even if the request throws, so whatever the start callback set up can
      // be undone. The error then goes on to the outer catch.
      try {
        state = await permissions.request(permission, rationale)
      } finally {
        onRequestEnd?.()
      }
      // A plain refusal ends quietly. A state such as "blocked" goes on, because the system won't
      // ask again.
      if (state === 'denied') return
    }
    // An error thrown here at once ends in the toast below, but a promise returned by the callback
    // isn't awaited.
    if (isGranted(state)) onGranted()
    else if (options.blockedType === 'custom') options.blockFn()
    else showSettingsDialog(options.blockedTitle, options.blockedMessage)
  } catch (error) {
    // The fallback also covers a thrown null and an empty message.
    nativeToast((error as Error | null)?.message || '请求权限异常')
  }
}

export function askPermissionForPhoto(callbacks: PermissionCallbacks) {
  return askPermission({
    ...callbacks,
    permission: photoPermission,
    rationale: { title: '照片访问受限', message: '需要您的允许才能访问照片', buttonPositive: '好的' },
    blockedType: 'dialog',
    blockedTitle: '照片访问受限',
    blockedMessage: '点击 "设置"，允许访问您的照片',
  })
}

export function askPermissionForCamera(callbacks: PermissionCallbacks) {
  return askPermission({
    ...callbacks,
    permission: 'camera',
    rationale: { title: '相机访问受限', message: '需要您的允许才能访问相机', buttonPositive: '好的' },
    blockedType: 'dialog',
    blockedTitle: '相机访问受限',
    blockedMessage: '点击 "设置"，允许访问您的相机',
  })
}

/** On Android a notice first explains the reason. */
export async function askPermissionForPhotoWithTip({ onGranted }: { onGranted: () => void }): Promise<void> {
  // False and null both go on from here; for a missing feature, askPermission later shows its own
  // notice.
  if (await checkIsPermissionGrantedForPhoto()) return onGranted()
  if (isIOS) return askPermissionForPhoto({ onGranted })
  showAppDialog({
    title: '申请获取存储权限',
    message:
      '在接下来弹窗中选择允许后，您可以查看并选择相册里的图片以设置Orvela头像、上传证书。您还可以在其他场景中访问设备里的照片文件，以及保存内容到设备。',
    isAlert: true,
    alertOptions: {
      alertButtonText: '我知道了',
      // The notice is closed before asking, because a blocked permission opens the settings dialog
      // in the same overlay.
      onAlertPress: () => {
        dismissAppDialog()
        void askPermissionForPhoto({ onGranted })
      },
    },
  })
}
