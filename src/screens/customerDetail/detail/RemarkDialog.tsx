import { type Ref, useImperativeHandle, useState } from 'react'
import { Keyboard } from 'react-native'
import type { CustomModalHandle } from '@/components/dialogs/CustomModal'
import { FieldDialog } from '@/components/dialogs/FieldDialog'
import { act } from '@/core/act'
import { REMARK_LENGTH, saveRemark } from '@/core/saveRemark'

type RemarkDialogProps = {
  ref: Ref<CustomModalHandle>
  customerId: string
  /** The friend's name. */
  name: string
  savedRemark: string
}

/** Edits the remark on a friend. Text that isn't saved is still there at the next opening. */
export function RemarkDialog({ ref, customerId, name, savedRemark }: RemarkDialogProps) {
  const [isShown, setIsShown] = useState(false)
  const [typed, setTyped] = useState<string | null>(null)
  const remark = typed ?? savedRemark
  const dismiss = () => {
    setIsShown(false)
    Keyboard.dismiss()
  }
  useImperativeHandle(ref, () => ({ show: () => setIsShown(true), dismiss }))

  const save = () => {
    dismiss()
    act('提交数据中...', { customerId, remark }, () => saveRemark(customerId, remark))
  }

  return (
    <FieldDialog
      isShown={isShown}
      backdropOpacity={0.7}
      title="编辑备注"
      hint={`请输入“${name}”的备注信息`}
      field={{
        maxLength: REMARK_LENGTH,
        placeholder: `请输入备注信息(${REMARK_LENGTH}字以内)`,
        value: remark,
        onChangeText: setTyped,
      }}
      isConfirmable={remark !== ''}
      onConfirm={save}
      onClose={dismiss}
    />
  )
}
