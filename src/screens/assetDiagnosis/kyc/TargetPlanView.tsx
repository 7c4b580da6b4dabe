import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Cell } from '@/components/Cell'
import { KQCard } from '@/components/KQCard'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { TargetPlan } from '@/core/store/slices/kycAnswers'
import { inputFilter } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { rowStyle } from '@/screens/planning/widgets/rowStyle'
import { VQSelectRadius } from '@/screens/planning/widgets/VQSelectRadius'
import { useIsEditable } from './Answers'
import { FieldCell, PickCell } from './FieldCell'
import { dueTitle, INSTALMENTS, isWish, targetName } from './targets'

type TargetPlanViewProps = {
  index: number
  targetPlan: TargetPlan
  onTargetTypePress: () => void
  onTargetPlanChange: (part: Partial<TargetPlan>) => void
  onDeletePlan: () => void
}

export function TargetPlanView(props: TargetPlanViewProps) {
  const { index, targetPlan, onTargetTypePress, onTargetPlanChange, onDeletePlan } = props
  const { payType, payStageRate = '0' } = targetPlan
  const isEditable = useIsEditable()
  const title = `目标${index + 1}`
  const type = targetName(targetPlan)
  const isPaidInParts = payType === INSTALMENTS
  const figure = (name: 'targetYears' | 'budgetMoney' | 'payStageRate') => ({
    keyboardType: 'number-pad' as const,
    onChangeText: (text: string) => onTargetPlanChange({ [name]: inputFilter(text, true) }),
    style: rowStyle,
  })
  return (
    <KQCard style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <PickCell title="目标类型" value={type} onPress={onTargetTypePress} />
      {isWish(targetPlan) && (
        <FieldCell
          title="目标名称"
          label={`${title}名称`}
          keyboardType="default"
          value={targetPlan.targetName ?? ''}
          onChangeText={(text) => onTargetPlanChange({ targetName: text })}
          style={rowStyle}
        />
      )}
      {type !== '' && (
        <>
          <FieldCell
            {...figure('targetYears')}
            title={dueTitle(targetPlan)}
            label={`${title}时间`}
            maxLength={2}
            value={String(targetPlan.targetYears ?? '')}
            unit="年后"
          />
          <FieldCell
            {...figure('budgetMoney')}
            title="预算金额"
            label={`${title}预算金额`}
            value={String(targetPlan.budgetMoney ?? '')}
            unit="元"
          />
          <Cell
            title="付款方式"
            style={rowStyle}
            valueElement={
              <View style={styles.choices}>
                <VQSelectRadius
                  text="全款"
                  isSelected={!isPaidInParts}
                  onSelected={() => onTargetPlanChange({ payType: '1' })}
                />
                <VQSelectRadius
                  text="分期"
                  isSelected={isPaidInParts}
                  onSelected={() => onTargetPlanChange({ payType: INSTALMENTS })}
                />
              </View>
            }
          />
          {isPaidInParts && (
            <FieldCell
              {...figure('payStageRate')}
              title="首付比例"
              label={`${title}首付比例`}
              value={String(payStageRate)}
              unit="%"
            />
          )}
          {isEditable && (
            <KQTouchableOpacity activeOpacity={0.6} style={[rowStyle, styles.delete]} onPress={onDeletePlan}>
              <Text style={styles.deleteText}>删除目标</Text>
            </KQTouchableOpacity>
          )}
        </>
      )}
    </KQCard>
  )
}

const styles = StyleSheet.create({
  card: { marginTop: 12 },
  title: {
    paddingTop: 16,
    paddingBottom: 12,
    paddingHorizontal: dimensions.h,
    fontSize: 17,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  choices: { flexDirection: 'row', gap: 24 },
  delete: { height: 48, justifyContent: 'center', alignItems: 'center' },
  deleteText: { fontSize: 15, color: colors.warning },
})
