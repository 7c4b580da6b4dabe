import { type Ref, useImperativeHandle, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { formatLargeAmountInput } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { useKeyboardDidHide, useKeyboardDidShow } from '@/platform/useKeyboard'
import { colors, dimensions, hairs } from '@/res'
import { isIOS } from '@/res/device'
import { RequestInput } from './RequestInput'

const defaults = {
  /** The income's index among the others. */
  index: 0,
  title: '添加其他收入',
  nameTitle: '名称',
  namePlaceholder: '请输入名称',
  name: '',
  amountTitle: '年收入',
  amountPlaceholder: '请输入年收入',
  amount: '',
  unit: '万元',
  showDelete: false,
}
type Income = typeof defaults

/** `showDelete` is for an income that exists already. */
export type AddOtherIncomeDialogHandle = { show(income?: Partial<Income>): void; dismiss(): void }

type AddOtherIncomeDialogProps = {
  ref?: Ref<AddOtherIncomeDialogHandle>
  onSavePress: (name: string, amount: string) => void
  onDeletePress: (index: number) => void
}

export function AddOtherIncomeDialog({ ref, onSavePress, onDeletePress }: AddOtherIncomeDialogProps) {
  const [isShown, setIsShown] = useState(false)
  const [income, setIncome] = useState<Income>(defaults)
  const marginBottom = useRoomForKeyboard()

  const dismiss = () => {
    setIsShown(false)
    Keyboard.dismiss()
  }
  useImperativeHandle(ref, () => ({
    show(next) {
      if (isShown) return
      setIncome({ ...defaults, ...next })
      setIsShown(true)
    },
    dismiss,
  }))

  const { name, amount } = income
  const save = () => {
    if (!name) return nativeToast('请输入名称')
    if (!amount) return nativeToast('请输入年收入')
    onSavePress(name, amount)
    dismiss()
  }
  const remove = () => {
    onDeletePress(income.index)
    dismiss()
  }
  return (
    <Layer isShown={isShown} level="dialog" onBackdropPress={dismiss}>
      <View style={[styles.card, { marginBottom }]}>
        <Text accessibilityRole="header" style={styles.title}>
          {income.title}
        </Text>
        <View style={styles.line} />
        <View style={styles.row}>
          <Text style={styles.label}>{income.nameTitle}</Text>
          <RequestInput
            value={name}
            onChangeText={(text) => setIncome({ ...income, name: text })}
            placeholder={income.namePlaceholder}
            maxLength={10}
            style={styles.field}
            inputStyle={styles.input}
          />
        </View>
        <View style={[styles.line, styles.inset]} />
        <View style={styles.row}>
          <Text style={styles.label}>{income.amountTitle}</Text>
          <RequestInput
            value={amount}
            onChangeText={(text) => setIncome({ ...income, amount: formatLargeAmountInput({ value: text }) })}
            placeholder={income.amountPlaceholder}
            keyboardType="numeric"
            maxLength={7}
            unit={income.unit}
            style={styles.field}
            inputStyle={styles.input}
          />
        </View>
        <View style={styles.line} />
        <View style={styles.buttons}>
          {income.showDelete && (
            <>
              <KQTouchableOpacity activeOpacity={0.5} style={styles.button} onPress={remove}>
                <Text style={[styles.buttonText, styles.delete]}>删除</Text>
              </KQTouchableOpacity>
              <View style={styles.upright} />
            </>
          )}
          <KQTouchableOpacity activeOpacity={0.5} style={styles.button} onPress={save}>
            <Text style={styles.buttonText}>保存</Text>
          </KQTouchableOpacity>
        </View>
      </View>
    </Layer>
  )
}

/** On iOS the keyboard covers the page; elsewhere the page becomes smaller by itself. */
function useRoomForKeyboard() {
  const [room, setRoom] = useState(0)
  useKeyboardDidShow(({ endCoordinates: { height } }) => {
    // Twice, because the card is centred in what the margin leaves.
    if (isIOS) setRoom(2 * Math.max(0, height - dimensions.topBarsHeight))
  })
  useKeyboardDidHide(() => setRoom(0))
  return room
}

const LINE = hairs(2)

const styles = StyleSheet.create({
  card: { width: dimensions.cw, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.background },
  title: { paddingVertical: 16, fontSize: 16, textAlign: 'center', color: colors.title },
  line: { height: LINE, backgroundColor: colors.line },
  inset: { marginHorizontal: 15 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    paddingHorizontal: 15,
    backgroundColor: colors.white,
  },
  label: { width: 75, fontSize: 16, color: colors.title },
  field: { flex: 1, marginBottom: 0 },
  input: { flex: 1, textAlign: 'left' },
  buttons: { flexDirection: 'row', backgroundColor: colors.white },
  upright: { width: LINE, backgroundColor: colors.line },
  button: { flex: 1, height: 50, justifyContent: 'center', alignItems: 'center' },
  buttonText: { fontSize: 16, color: colors.primaryBlue },
  delete: { color: colors.warning },
})
