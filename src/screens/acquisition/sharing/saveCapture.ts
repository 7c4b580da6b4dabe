import { toastError } from '@/core/http/toasts'
import { nativeToast } from '@/platform/host'
import { mediaLibrary } from '@/platform/mediaLibrary'
import { withAppLoading } from '@/platform/overlay'
import { isIOS } from '@/res/device'
import { askPermission } from '@/web/askPermission'

/** Puts a picture of what the screen shows into the phone's album. */
export function saveCapture(capture: () => Promise<string>) {
  askPermission({
    permission: isIOS ? 'photoLibrary' : 'writeExternalStorage',
    blockedTitle: '相册访问受限',
    blockedMessage: '点击“设置”，允许访问您的照片或授予文件存储权限',
    onUnavailable: () => nativeToast('无相册访问受限'),
    onGranted: () => void save(capture),
  })
}

async function save(capture: () => Promise<string>) {
  try {
    await withAppLoading('保存中...', async () => mediaLibrary.save(await capture()))
    nativeToast('已保存到相册')
  } catch (error) {
    toastError(error)
  }
}
