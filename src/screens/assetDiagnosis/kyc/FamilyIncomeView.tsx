import { StyleSheet, View } from 'react-native'
import { Cell } from '@/components/Cell'
import { KQCard } from '@/components/KQCard'
import type { EducationPlanSettings } from '@/core/store/slices/kycAnswers'
import { inputFilter } from '@/platform/formatters'
import { rowStyle } from '@/screens/planning/widgets/rowStyle'
import { VQSelectRadius } from '@/screens/planning/widgets/VQSelectRadius'
import { FieldCell, PickCell } from './FieldCell'

type FamilyIncomeViewProps = {
  education: EducationPlanSettings | undefined
  onYearPickPress: () => void
  onEducationChange: (part: EducationPlanSettings) => void
}

/** The growth of the family's income, and its plans for more children and other education. */
export function FamilyIncomeView({ education = {}, onYearPickPress, onEducationChange }: FamilyIncomeViewProps) {
  const {
    incomeIncreaseRate = '',
    incomeIncreaseYears = '',
    moreChildren,
    childrenCount,
    otherChildrenProject,
  } = education
  const areMoreWanted = moreChildren === '1'
  return (
    <KQCard>
      <FieldCell
        title="家庭收入增长率"
        maxLength={5}
        value={incomeIncreaseRate}
        unit="%"
        onChangeText={(text) => onEducationChange({ incomeIncreaseRate: inputFilter(text, true) })}
      />
      <PickCell title="家庭收入增长持续时间" value={incomeIncreaseYears} unit="年" onPress={onYearPickPress} />
      <Cell
        style={rowStyle}
        title="是否要多个子女"
        valueElement={
          <View style={styles.choices}>
            <VQSelectRadius
              text="是"
              isSelected={areMoreWanted}
              onSelected={() => onEducationChange({ moreChildren: '1' })}
            />
            <VQSelectRadius
              text="否"
              isSelected={!areMoreWanted}
              onSelected={() => onEducationChange({ moreChildren: '0', childrenCount: '0' })}
            />
          </View>
        }
      />
      <FieldCell
        style={rowStyle}
        title="子女数量"
        disabled={!areMoreWanted}
        value={childrenCount ?? '0'}
        unit="个"
        onChangeText={(text) => onEducationChange({ childrenCount: text })}
      />
      <FieldCell
        style={rowStyle}
        title="其他教育规划"
        keyboardType="default"
        value={otherChildrenProject ?? ''}
        onChangeText={(text) => onEducationChange({ otherChildrenProject: text })}
      />
    </KQCard>
  )
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: 24 },
})
