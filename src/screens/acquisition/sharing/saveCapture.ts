import { toastError } from '@/core/http/toasts'
import { nativeToast } from '@/platform/host'
import { mediaLibrary } from '@/platform/mediaLibrary'
import { withAppLoading } from '@/platform/overlay'
import { isIOS } from '@/res/device'
import { askPermission } from '@/web/askPermission'

type Capture = () => Promise<string>
type Notices = {
  /** Of the dialog for a permission that was refused for good. */
  blockedTitle?: string
  blockedMessage?: string
  unavailable?: string
  saved?: string
  /** In place of the error's own sentence. */
  failed?: string
}

/** Puts a picture of what the screen shows into the phone's album. */
export function saveCapture(capture: Capture, notices: Notices = {}) {
  const {
    blockedTitle = '相册访问受限',
    blockedMessage = '点击“设置”，允许访问您的照片或授予文件存储权限',
    unavailable = '无相册访问受限',
  } = notices
  askPermission({
    permission: isIOS ? 'photoLibrary' : 'writeExternalStorage',
    blockedTitle,
    blockedMessage,
    onUnavailable: () => nativeToast(unavailable),
    onGranted: () => void save(capture, notices),
  })
}

async function save(capture: Capture, { saved = '已保存到相册', failed }: Notices) {
  try {
    await withAppLoading('保存中...', async () => mediaLibrary.save(await capture()))
    nativeToast(saved)
  } catch (error) {
    if (failed) nativeToast(failed)
    else toastError(error)
  }
}
