import { StyleSheet } from 'react-native'
import { KQCard } from '@/components/KQCard'
import { setFamilyBudgetListById } from '@/core/store/slices/familyBudgetsByOrderId'
import type { FamilyBudgetRow } from '@/core/store/slices/kycAnswers'
import { formatLargeAmountInput } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { useWheel, yearsUpTo } from '@/screens/planning/widgets/useWheel'
import { Answers } from './Answers'
import { budgetFault, hasMoney, sentBudgets, shownBudgets, withMoney, yearsOf } from './budget'
import { FieldCell, PickCell } from './FieldCell'
import type { KycPageProps } from './kycPages'
import { NextButton } from './NextButton'
import { useAnswers } from './useAnswers'

/** The family's yearly income and expenses, each with its number of years. */
export function FamilyBudgetDetail({ orderId, onNextStepPress }: KycPageProps) {
  const { answers, change, save } = useAnswers('familyBudgetsByOrderId', orderId, setFamilyBudgetListById)
  const { pick, wheel } = useWheel()
  const rows = shownBudgets(answers)
  const edit = (name: string, update: (row: FamilyBudgetRow) => FamilyBudgetRow) =>
    change((now) => shownBudgets(now).map((row) => (row.name === name ? update(row) : row)))

  const nextStep = () => {
    const fault = budgetFault(rows)
    if (fault) return nativeToast(fault)
    save({
      toStep: (now) => ({ step: '3', orderId, incomeAndExpenses: JSON.stringify(sentBudgets(now)) }),
      savedIn: (reply) => reply.incomeAndExpenses,
      next: onNextStepPress,
    })
  }
  return (
    <>
      <QuestionPage title="请输入好友家庭收支明细">
        {rows.map((row, index) => (
          <Answers key={row.name} style={index > 0 && styles.row}>
            <KQCard>
              <FieldCell
                title={row.name}
                keyboardType="decimal-pad"
                maxLength={5}
                value={row.money}
                unit="万元/年"
                onChangeText={(text) =>
                  edit(row.name, (now) => withMoney(now, formatLargeAmountInput({ value: text })))
                }
              />
              <PickCell
                title="预计持续年限"
                value={yearsOf(row)}
                unit="年"
                disabled={!hasMoney(row)}
                onPress={() =>
                  pick({
                    data: yearsUpTo(99),
                    selected: row.continueYears,
                    onPick: (continueYears) => edit(row.name, (now) => ({ ...now, continueYears })),
                  })
                }
              />
            </KQCard>
          </Answers>
        ))}
        <NextButton onSkip={onNextStepPress} onSave={nextStep} />
      </QuestionPage>
      {wheel}
    </>
  )
}

const styles = StyleSheet.create({ row: { marginTop: 12 } })
