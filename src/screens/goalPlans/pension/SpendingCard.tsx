import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text, type TextInput } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { PickerModal, type PickerModalHandle } from '@/components/pickers/PickerModal'
import { inputFilter } from '@/platform/formatters'
import { colors, dimensions, fontWeights, images } from '@/res'
import { RequestInput } from '@/screens/planning/widgets/RequestInput'
import { MONTHLY_EXP, MONTHLY_EXP_AMOUNT } from './monthlyExpenses'

type SpendingCardProps = {
  /** In yuan a month. */
  amount: string
  editable?: boolean
  onChange: (amount: string) => void
  onSettled?: () => void
}

/** The monthly spending in retirement, typed or chosen from a list of ways to live. */
export function SpendingCard({ amount, editable = true, onChange, onSettled }: SpendingCardProps) {
  const input = useRef<TextInput>(null)
  const picker = useRef<PickerModalHandle>(null)
  /** Longer than the amount while zeros stand first, behind a deleted first digit. */
  const [typed, setTyped] = useState('')
  const place = MONTHLY_EXP_AMOUNT.indexOf(amount)
  const pick = (index: number) => {
    if (index === place) return
    onChange(MONTHLY_EXP_AMOUNT[index]!)
    onSettled?.()
  }
  return (
    <KQCard style={styles.card}>
      <Text style={styles.title}>期望退休后每月花销 (以当前物价计算)</Text>
      <View style={styles.amountRow}>
        <View>
          {/* A field doesn't grow with its text: it lies over one that does. */}
          <Text aria-hidden style={[styles.amount, styles.measure]}>
            {typed.length > amount.length ? typed : amount || '0'}
          </Text>
          <RequestInput
            ref={input}
            aria-label="期望退休后每月花销"
            value={amount}
            editable={editable}
            onChange={({ nativeEvent }) => setTyped(nativeEvent.text)}
            onChangeText={(text) => onChange(inputFilter(text, true))}
            onBlur={() => setTyped('')}
            onRequestTrigger={onSettled}
            keyboardType="number-pad"
            maxLength={7}
            inputStyle={[styles.amount, styles.input]}
            style={styles.field}
          />
        </View>
        <Text style={styles.unit}>元</Text>
        {editable && (
          <KQTouchableOpacity
            accessibilityLabel="修改每月花销"
            hitSlop={dimensions.hitSlop}
            onPress={() => input.current?.focus()}
          >
            <Image source={images.icVqEdit} style={styles.pencil} />
          </KQTouchableOpacity>
        )}
      </View>
      <KQTouchableOpacity
        activeOpacity={0.6}
        hitSlop={dimensions.hitSlop}
        style={styles.wayRow}
        onPress={editable ? () => picker.current?.show() : undefined}
      >
        <Text style={styles.way}>{MONTHLY_EXP[place] ?? '自定义'}</Text>
        {editable && <Image source={images.icArrowRight} tintColor={colors.primary} style={styles.arrow} />}
      </KQTouchableOpacity>
      <PickerModal
        ref={picker}
        pickerConfigs={{ data: MONTHLY_EXP, selectedIndex: place }}
        onRightPress={(_text, index) => pick(index)}
      />
    </KQCard>
  )
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', marginTop: 20, paddingVertical: 20 },
  title: { fontSize: 14, color: colors.content },
  amountRow: { flexDirection: 'row', alignItems: 'center', marginTop: 10, marginBottom: 8 },
  field: { position: 'absolute', width: '100%', height: '100%', marginBottom: 0 },
  input: { flex: 1, minWidth: 0 },
  measure: { paddingHorizontal: 4, opacity: 0 },
  unit: { marginRight: 10, fontSize: 16, color: colors.title },
  amount: {
    height: 42,
    fontSize: 31,
    fontWeight: fontWeights.Bold,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
  pencil: { width: 19, height: 19 },
  wayRow: { flexDirection: 'row', alignItems: 'center' },
  way: { fontSize: 14, color: colors.primary },
  arrow: { width: 16, height: 16 },
})
