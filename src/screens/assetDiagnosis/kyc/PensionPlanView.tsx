import { StyleSheet } from 'react-native'
import { Cell } from '@/components/Cell'
import { KQCard } from '@/components/KQCard'
import type { MemberPensionPlan } from '@/core/store/slices/kycAnswers'
import { inputFilter } from '@/platform/formatters'
import { rowStyle } from '@/screens/planning/widgets/rowStyle'
import { Answers, useIsEditable } from './Answers'
import { FieldCell } from './FieldCell'
import { retireAge } from './pension'

type PensionPlanViewProps = {
  pensionPlan: MemberPensionPlan | undefined
  onSelectRetireAge: () => void
  onPensionChange: (part: Partial<MemberPensionPlan>) => void
}

/** The age of retirement, the years to provide for and the expected return. */
export function PensionPlanView({ pensionPlan, onSelectRetireAge, onPensionChange }: PensionPlanViewProps) {
  const isEditable = useIsEditable()
  const figure = (name: 'planYears' | 'planPayBack') => ({
    maxLength: 2,
    value: pensionPlan?.[name] ?? '',
    onChangeText: (text: string) => onPensionChange({ [name]: inputFilter(text, true) }),
    style: rowStyle,
  })
  return (
    <Answers style={styles.plan}>
      <KQCard>
        <Cell
          title="计划退休年龄"
          valueText={retireAge(pensionPlan)}
          showArrow={isEditable}
          onPress={onSelectRetireAge}
        />
        <FieldCell {...figure('planYears')} title="预计准备多少年的养老金" unit="年" />
        <FieldCell {...figure('planPayBack')} title="退休资金预计回报" unit="%" />
      </KQCard>
    </Answers>
  )
}

const styles = StyleSheet.create({ plan: { marginTop: 20 } })
