import { type Ref, useImperativeHandle, useState } from 'react'
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native'
import { REMARK_LENGTH } from '@/core/saveRemark'
import { trimAllSpace } from '@/platform/formatters'
import { dimensions } from '@/res'
import { FieldDialog } from './FieldDialog'

type EditTarget = { customerUserId: string; remark?: string }

export type InputModalHandle = { show(target: EditTarget): void; dismiss(): void }

type InputModalProps = {
  ref?: Ref<InputModalHandle>
  title?: string
  subTitle?: string
  onConfirmPress?: (customerUserId: string, text: string) => void
  style?: StyleProp<ViewStyle>
}

/** Edits an advisor's note about a friend. */
export function InputModal({
  ref,
  title = '编辑备注',
  subTitle = '请输入好友的备注信息',
  onConfirmPress,
  style,
}: InputModalProps) {
  const [target, setTarget] = useState<EditTarget | null>(null)
  const [text, setText] = useState('')

  const dismiss = () => {
    setTarget(null)
    Keyboard.dismiss()
  }
  const confirm = () => {
    if (!target) return
    dismiss()
    onConfirmPress?.(target.customerUserId, trimAllSpace(text))
  }
  useImperativeHandle(ref, () => ({
    show: (next) => {
      setTarget(next)
      setText(next.remark ?? '')
    },
    dismiss,
  }))

  return (
    <FieldDialog
      isShown={target !== null}
      animation="slideUp"
      title={title}
      hint={subTitle}
      field={{
        multiline: true,
        maxLength: REMARK_LENGTH,
        placeholder: `${REMARK_LENGTH}字以内`,
        value: text,
        onChangeText: setText,
        style: LINES,
      }}
      onConfirm={confirm}
      onClose={dismiss}
      style={[{ width: dimensions.sw * 0.7 }, style]}
    />
  )
}

const LINES = { paddingVertical: 11, lineHeight: 20 }
