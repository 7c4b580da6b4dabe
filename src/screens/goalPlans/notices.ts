import type { DialogModalHandle } from '@/components/dialogs/DialogModal'
import type { RequestError } from '@/core/http/errors'
import { colors } from '@/res'

/** Answers that don't go together, and what to do about it. */
export const showNotice = (dialog: DialogModalHandle | null, message: string) =>
  dialog?.show({
    dialogView: { title: '提示', message, buttons: [{ text: '我知道了', textStyle: { color: '#3964CB' } }] },
  })

/** Why the server can't reckon; it speaks of what was entered. */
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
