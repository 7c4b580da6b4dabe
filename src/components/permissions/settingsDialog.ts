import { toastError } from '@/core/http/toasts'
import { linking } from '@/platform/linking'
import { dismissAppDialog, showAppDialog } from '@/platform/overlay'
import { colors } from '@/res'

/** Shown after a final refusal, which can only be changed in the phone's settings. */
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
