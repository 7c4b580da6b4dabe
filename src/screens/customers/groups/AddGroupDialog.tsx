import { useState } from 'react'
import { FieldDialog } from '@/components/dialogs/FieldDialog'
import { GROUP_NAME_LENGTH } from '@/core/requests/groups'

type AddGroupDialogProps = { isShown: boolean; onClose: () => void; onConfirm: (name: string) => void }

export function AddGroupDialog({ isShown, onClose, onConfirm }: AddGroupDialogProps) {
  const [name, setName] = useState('')
  const cancel = () => {
    onClose()
    setName('')
  }
  const confirm = () => {
    cancel()
    onConfirm(name)
  }
  return (
    <FieldDialog
      isShown={isShown}
      backdropOpacity={0.7}
      title="添加分组"
      hint={`为分组起个名字，${GROUP_NAME_LENGTH}个字以内`}
      field={{
        maxLength: GROUP_NAME_LENGTH,
        placeholder: '分组名称',
        value: name,
        onChangeText: setName,
        style: { minHeight: 36 },
      }}
      isConfirmable={name !== ''}
      onConfirm={confirm}
      onClose={onClose}
      onCancel={cancel}
      style={{ width: 270, paddingTop: 12 }}
    />
  )
}
