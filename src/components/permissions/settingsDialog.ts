import { toastError } from '@/core/http/toasts'
import { linking } from '@/platform/linking'
import { dismissAppDialog, showAppDialog } from '@/platform/overlay'
import { colors } from '@/res'

/** For a permission refused for good, which only the phone's settings can change. */
export function showSettingsDialog(title: string, message: string) {
  showAppDialog({
    title,
    message,
    dialogOptions: {
      leftButtonText: '取消',
      leftButtonTextStyle: { color: colors.content },
      onLeftPress: dismissAppDialog,
      rightButtonText: '设置',
      rightButtonTextStyle: { color: colors.primary },
      onRightPress: () => {
        dismissAppDialog()
        linking.openSettings().catch(toastError)
      },
    },
  })
}
