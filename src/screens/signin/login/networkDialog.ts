/*
 * A fixed dialog whose message and alignment depend on the platform: iOS names a single settings
 * path, centred, while other systems get a two-step checklist, aligned left.
 */
import type { DialogViewConfig } from '@/components/dialogs/DialogView'
import { linking } from '@/platform/linking'
import { logger } from '@/platform/logger'
import { colors } from '@/res'
import { isIOS } from '@/res/device'

/** Says what to do if the phone can't reach the servers. */
export const networkDialog: DialogViewConfig = {
  title: '当前 "Orvela" 无法访问网络',
  message: isIOS
    ? '您可以在 "设置 -> Orvela -> 无线数据" 中允许此 App 使用网络数据'
    : '请检查：\n1. 当前手机网络是否正常。\n2、是否已授予 "Orvela" 网络权限。',
  messageTextStyle: { textAlign: isIOS ? 'center' : 'left' },
  buttons: [
    { text: '我知道了', textStyle: { color: colors.content } },
    {
      text: '前往设置',
      // A failure to open the settings is logged here, so the voided promise can't end as an
      // unhandled rejection.
      onPress: () => void linking.openSettings().catch((error) => logger('Login', 'no settings page', error)),
    },
  ],
}
