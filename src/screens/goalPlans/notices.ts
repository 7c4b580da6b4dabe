import type { DialogModalHandle } from '@/components/DialogModal'
import type { RequestError } from '@/core/http/errors'
import { colors } from '@/res'

/** Says something that the advisor has to know before going on. */
export function showNotice(dialog: DialogModalHandle | null, message: string) {
  dialog?.show({
    dialogView: {
      message,
      messageTextStyle: { fontSize: 15, lineHeight: 24 },
      buttons: [{ text: '我知道了', textStyle: { color: colors.primaryBlue } }],
    },
  })
}

/** Why the server can't reckon; it speaks of what was entered. */
export function showRefusal(dialog: DialogModalHandle | null, error: unknown) {
  const { message } = error as Partial<RequestError>
  if (message) showNotice(dialog, message)
}
