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
  /** The remark when the screen opens. */
  initialRemark: string
  onSaved: (remark: string) => void
}

/** Edits the remark on a friend. Text that isn't saved is still there at the next opening. */
export function RemarkDialog({ ref, customerId, name, initialRemark, onSaved }: RemarkDialogProps) {
  const [isShown, setIsShown] = useState(false)
  const [remark, setRemark] = useState(initialRemark)
  const dismiss = () => {
    setIsShown(false)
    Keyboard.dismiss()
  }
  useImperativeHandle(ref, () => ({ show: () => setIsShown(true), dismiss }))

  const save = () => {
    dismiss()
    const send = async () => {
      await saveRemark(customerId, remark)
      onSaved(remark)
    }
    act('提交数据中...', { customerId, remark }, send)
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
        onChangeText: setRemark,
      }}
      isConfirmable={remark !== ''}
      onConfirm={save}
      onClose={dismiss}
    />
  )
}
