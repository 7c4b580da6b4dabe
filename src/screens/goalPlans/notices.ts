import type { DialogModalHandle } from '@/components/dialogs/DialogModal'
import type { RequestError } from '@/core/http/errors'
import { colors } from '@/res'

/** Shows a message about answers that contradict each other. */
export const showNotice = (dialog: DialogModalHandle | null, message: string) =>
  dialog?.show({
    dialogView: { title: '提示', message, buttons: [{ text: '我知道了', textStyle: { color: '#3964CB' } }] },
  })

/** Shows the server's reason for refusing the answers. */
export function showRefusal(dialog: DialogModalHandle | null, error: unknown) {
  const { message } = error as Partial<RequestError>
  if (!message) return
  dialog?.show({
    dialogView: {
      message,
      messageTextStyle: { fontSize: 15, lineHeight: 24, color: colors.title },
      buttons: [{ text: '我知道了', textStyle: { fontSize: 16, color: '#666666' } }],
    },
  })
}
