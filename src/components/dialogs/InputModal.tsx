import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text, TextInput } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { trimAllSpace } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { isIOS } from '@/res/device'

type EditTarget = { customerUserId: string; remark?: string }

export type InputModalHandle = { show(target: EditTarget): void; dismiss(): void }

type InputModalProps = {
  ref?: Ref<InputModalHandle>
  title?: string
  subTitle?: string
  onConfirmPress?: (customerUserId: string, text: string) => void
  style?: StyleProp<ViewStyle>
}

/** Edits the short note that an advisor keeps on a friend. */
export function InputModal({
  ref,
  title = '编辑备注',
  subTitle = '请输入好友的备注信息',
  onConfirmPress,
  style,
}: InputModalProps) {
  const [target, setTarget] = useState<EditTarget | null>(null)
  const [text, setText] = useState('')
  const field = useRef<TextInput>(null)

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
    <Layer
      isShown={target !== null}
      animation="slideUp"
      level="dialog"
      onBackdropPress={dismiss}
      onBackKey={dismiss}
      // Not before: a browser would scroll the whole screen to a field that is still below its edge.
      onShown={() => field.current?.focus()}
      style={[styles.centred, style]}
    >
      <View style={styles.box}>
        {title !== '' && <Text style={styles.title}>{title}</Text>}
        {subTitle !== '' && <Text style={styles.subTitle}>{subTitle}</Text>}
        <View style={styles.frame}>
          <TextInput
            ref={field}
            multiline
            maxLength={20}
            placeholder="20字以内"
            placeholderTextColor={colors.placeholderGrey}
            value={text}
            onChangeText={setText}
            style={styles.field}
          />
        </View>
        <View style={styles.divider} />
        <View style={styles.buttons}>
          <KQTouchableOpacity activeOpacity={0.5} style={styles.button} onPress={dismiss}>
            <Text style={[styles.buttonText, styles.cancel]}>取消</Text>
          </KQTouchableOpacity>
          <View style={styles.upright} />
          <KQTouchableOpacity activeOpacity={0.5} style={styles.button} onPress={confirm}>
            <Text style={styles.buttonText}>确定</Text>
          </KQTouchableOpacity>
        </View>
      </View>
    </Layer>
  )
}

const WIDTH = dimensions.sw * 0.7
const LINE = 2 * dimensions.hair

const styles = StyleSheet.create({
  centred: { justifyContent: 'center', alignItems: 'center' },
  box: {
    width: WIDTH,
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 14,
    // The keyboard does not push the page up on iOS.
    marginBottom: isIOS ? 140 : 0,
  },
  title: { marginTop: 17, fontSize: 18, fontWeight: fontWeights.Bold, color: colors.title },
  subTitle: { marginTop: 7, fontSize: 13, color: colors.content },
  frame: {
    width: WIDTH - 40,
    minHeight: 40,
    marginTop: 13,
    marginBottom: 20,
    marginHorizontal: 16,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderWidth: 0.5,
    borderColor: '#CCCCCC',
    borderRadius: 4,
  },
  field: { padding: 0, lineHeight: 20, color: colors.title },
  divider: { width: '100%', height: LINE, backgroundColor: colors.line },
  buttons: { flexDirection: 'row', width: '100%' },
  upright: { width: LINE, height: 48, backgroundColor: colors.line },
  button: { flex: 1, height: 48, justifyContent: 'center', alignItems: 'center' },
  buttonText: { fontSize: 16, color: colors.title },
  cancel: { color: colors.grey },
})
