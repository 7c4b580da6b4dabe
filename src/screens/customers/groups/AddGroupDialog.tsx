import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text, TextInput } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { GROUP_NAME_LENGTH } from '@/core/requests/groups'
import { colors, dimensions, fontWeights } from '@/res'

type AddGroupDialogProps = { isShown: boolean; onClose: () => void; onConfirm: (name: string) => void }

export function AddGroupDialog({ isShown, onClose, onConfirm }: AddGroupDialogProps) {
  const [name, setName] = useState('')
  const field = useRef<TextInput>(null)
  const cancel = () => {
    onClose()
    setName('')
  }
  const confirm = () => {
    cancel()
    onConfirm(name)
  }
  return (
    <Layer
      isShown={isShown}
      level="dialog"
      backdropOpacity={0.7}
      onBackdropPress={onClose}
      onBackKey={onClose}
      onShown={() => field.current?.focus()}
    >
      <View style={styles.card}>
        <Text accessibilityRole="header" style={styles.title}>
          添加分组
        </Text>
        <Text style={styles.hint}>为分组起个名字，8个字以内</Text>
        <TextInput
          ref={field}
          style={styles.field}
          value={name}
          onChangeText={setName}
          maxLength={GROUP_NAME_LENGTH}
          placeholder="分组名称"
          placeholderTextColor={colors.placeholderGrey}
        />
        <View style={styles.buttons}>
          <KQTouchableOpacity activeOpacity={0.5} style={styles.button} onPress={cancel}>
            <Text style={styles.cancel}>取消</Text>
          </KQTouchableOpacity>
          <View style={styles.upright} />
          <KQTouchableOpacity activeOpacity={0.5} disabled={name === ''} style={styles.button} onPress={confirm}>
            <Text style={[styles.confirm, name === '' && styles.disabled]}>确定</Text>
          </KQTouchableOpacity>
        </View>
      </View>
    </Layer>
  )
}

const LINE = 2 * dimensions.hair

const styles = StyleSheet.create({
  card: { width: 270, height: 186, alignItems: 'center', borderRadius: 12, backgroundColor: colors.white },
  title: { marginTop: 18, fontSize: 17, lineHeight: 24, fontWeight: fontWeights.Semibold, color: colors.title },
  hint: { marginTop: 4, fontSize: 13, lineHeight: 18, color: colors.contentLight },
  field: {
    width: 230,
    height: 38,
    marginTop: 16,
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderRadius: 6,
    fontSize: 15,
    color: colors.title,
    backgroundColor: colors.background,
  },
  buttons: {
    flexDirection: 'row',
    width: '100%',
    height: 48,
    marginTop: 'auto',
    borderTopWidth: LINE,
    borderTopColor: colors.line,
  },
  upright: { width: LINE, backgroundColor: colors.line },
  button: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  cancel: { fontSize: 16, color: colors.contentLight },
  confirm: { fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.primary },
  disabled: { color: colors.disable },
})
