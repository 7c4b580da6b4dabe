import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { PopoTip, type PopoTipHandle } from '@/components/dialogs/PopoTip'
import { KQCard } from '@/components/KQCard'
import { KQIndicator } from '@/components/KQIndicator'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { amountInput, formatMoney, inputFilter } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { colors, dimensions, fontWeights, images } from '@/res'
import { InputCell } from '@/screens/planning/widgets/InputCell'
import { FieldCard } from '../inputs/FieldCard'
import { type FreedomGoal, LONGEST_NAME, nameInput } from './freedomGoal'

type GoalCardProps = {
  goal: FreedomGoal
  isFree: boolean
  onChange: (part: Partial<FreedomGoal>) => void
  /** Called when an age changes, and with it the years left to invest. */
  onAgeChange: (part: Partial<FreedomGoal>) => void
  /** Called when a field is left and the needed return can be worked out anew. */
  onSettled: () => void
  /** Called when a field is left and the needed amount can be worked out anew. */
  onDrawingSettled: () => void
}

/** The customer's goal. */
export function GoalCard({ goal, isFree, onChange, onAgeChange, onSettled, onDrawingSettled }: GoalCardProps) {
  const typeCurrentAge = (text: string) => {
    const currentAge = inputFilter(text)
    if (Number(currentAge) > 98) nativeToast('当前年龄最高98岁')
    onAgeChange({ currentAge, startingAge: '', endAge: '' })
  }
  const typeStartingAge = (text: string) => {
    const startingAge = inputFilter(text)
    if (Number(startingAge) > 99) nativeToast('开始领取年龄最高99岁')
    onAgeChange({ startingAge, endAge: '' })
  }
  const typeEndAge = (text: string) => {
    const endAge = inputFilter(text)
    if (Number(endAge) > 100) nativeToast('结束领取年龄最高100岁')
    else onAgeChange({ endAge })
  }
  const age = { unit: '岁', maxLength: 3, onCommit: onDrawingSettled }
  return (
    <FieldCard>
      <InputCell
        title="目标名称"
        keyboardType="default"
        maxLength={LONGEST_NAME}
        value={goal.inTargetName}
        onChangeText={(text) => onChange({ inTargetName: nameInput(text) })}
        onCommit={onSettled}
      />
      {isFree && <InputCell title="当前年龄" value={goal.currentAge} onChangeText={typeCurrentAge} {...age} />}
      {isFree && <InputCell title="开始领取年龄" value={goal.startingAge} onChangeText={typeStartingAge} {...age} />}
      {isFree && <InputCell title="结束领取年龄" value={goal.endAge} onChangeText={typeEndAge} {...age} />}
      {isFree && (
        <InputCell
          title="每月领取金额"
          subTitle="(按当前物价)"
          keyboardType="decimal-pad"
          unit="元"
          maxLength={8}
          value={goal.annualAmount}
          onChangeText={(text) => onChange({ annualAmount: amountInput(text) })}
          onCommit={onDrawingSettled}
        />
      )}
      {!isFree && (
        <InputCell
          title="目标所需金额"
          unit="元"
          maxLength={8}
          value={goal.inTargetAmount}
          onChangeText={(text) => onChange({ inTargetAmount: inputFilter(text) })}
          onCommit={onSettled}
        />
      )}
    </FieldCard>
  )
}

/** The total amount needed for the monthly payments. */
export function TargetCard({ amount, isLoading }: { amount: number | null; isLoading: boolean }) {
  const tip = useRef<PopoTipHandle>(null)
  const title = useRef<Text>(null)
  return (
    <KQCard style={styles.card}>
      <KQTouchableOpacity
        accessibilityLabel="目标所需金额说明"
        hitSlop={dimensions.hitSlop}
        style={styles.titleRow}
        onPress={() => tip.current?.show({ ...TARGET_TIP, refBase: title })}
      >
        <Text ref={title} style={styles.title}>
          目标所需金额
        </Text>
        <Image source={images.icVqInfo} style={styles.info} />
      </KQTouchableOpacity>
      <View style={styles.amountRow}>
        {isLoading ? (
          <KQIndicator />
        ) : (
          <Text style={styles.amount}>{`${amount === null ? '- -' : formatMoney(amount)}元`}</Text>
        )}
      </View>
      <PopoTip ref={tip} />
    </KQCard>
  )
}

const TARGET_TIP = {
  text: '目标所需金额为：按每年2.5%的通货膨胀率，从开始领取年龄到结束领取年龄间，累计每月领取金额。',
  width: 300,
  height: 110,
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', marginTop: 20, paddingTop: 20, paddingBottom: 14 },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 14, color: colors.content },
  info: { width: 16, height: 16, marginLeft: 6 },
  amountRow: { height: 50, justifyContent: 'center' },
  amount: { fontSize: 28, fontWeight: fontWeights.Bold, color: colors.gold, fontVariant: ['tabular-nums'] },
})
