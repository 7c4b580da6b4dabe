import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { Text, TextInput } from '@/components/basics'
import type { CustomModalHandle } from '@/components/dialogs/CustomModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { act } from '@/core/act'
import { colors, dimensions, fontWeights } from '@/res'
import { isIOS } from '@/res/device'
import { saveRemark } from '@/screens/customers/friends/saveRemark'

type RemarkDialogProps = {
  ref: Ref<CustomModalHandle>
  customerId: string
  /** What the friend is called. */
  name: string
  /** The remark that the friend has when the screen opens. */
  initialRemark: string
  onSaved: (remark: string) => void
}

/** Edits the remark on a friend. What was typed stays for the next time when it isn't saved. */
export function RemarkDialog({ ref, customerId, name, initialRemark, onSaved }: RemarkDialogProps) {
  const [isShown, setIsShown] = useState(false)
  const [remark, setRemark] = useState(initialRemark)
  const field = useRef<TextInput>(null)
  const dismiss = () => {
    setIsShown(false)
    Keyboard.dismiss()
  }
  useImperativeHandle(ref, () => ({ show: () => setIsShown(true), dismiss }))

  const save = () => {
    dismiss()
    act('提交数据中...', async () => {
      await saveRemark(customerId, remark)
      onSaved(remark)
    })
  }

  const isEmpty = remark === ''
  return (
    <Layer
      isShown={isShown}
      level="dialog"
      backdropOpacity={0.7}
      onBackdropPress={dismiss}
      onBackKey={dismiss}
      onShown={() => field.current?.focus()}
    >
      <View style={styles.box}>
        <Text style={styles.title}>编辑备注</Text>
        <Text style={styles.hint}>{`请输入“${name}”的备注信息`}</Text>
        <TextInput
          ref={field}
          style={styles.field}
          maxLength={20}
          placeholder="请输入备注信息(20字以内)"
          placeholderTextColor={colors.placeholderGrey}
          value={remark}
          onChangeText={setRemark}
        />
        <View style={styles.buttons}>
          <KQTouchableOpacity activeOpacity={0.5} style={styles.button} onPress={dismiss}>
            <Text style={[styles.buttonText, styles.cancel]}>取消</Text>
          </KQTouchableOpacity>
          <View style={styles.upright} />
          <KQTouchableOpacity activeOpacity={0.5} style={styles.button} disabled={isEmpty} onPress={save}>
            <Text style={[styles.buttonText, isEmpty && styles.disabled]}>确定</Text>
          </KQTouchableOpacity>
        </View>
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  box: {
    width: dimensions.sw * 0.8,
    paddingTop: 22,
    borderRadius: 14,
    backgroundColor: colors.white,
    // The keyboard does not push the page up on iOS.
    marginBottom: isIOS ? 140 : 0,
  },
  title: { fontSize: 18, fontWeight: fontWeights.Bold, color: colors.title, textAlign: 'center' },
  hint: {
    marginTop: 10,
    marginHorizontal: 20,
    fontSize: 13,
    lineHeight: 19,
    color: colors.content,
    textAlign: 'center',
  },
  field: {
    height: 42,
    marginHorizontal: 20,
    marginTop: 14,
    marginBottom: 20,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderRadius: 6,
    fontSize: 14,
    color: colors.title,
    backgroundColor: colors.background,
  },
  buttons: { flexDirection: 'row', borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  upright: { width: dimensions.hair, backgroundColor: colors.line },
  button: { flex: 1, height: 48, justifyContent: 'center', alignItems: 'center' },
  buttonText: { fontSize: 16, color: colors.primary },
  cancel: { color: colors.contentLight },
  disabled: { color: colors.disabled },
})
