/*
 * Collects the family's yearly income, the years of income lost and the living costs in one form
 * object. Every cell reads from that form and writes back through change, while the year cells go
 * through a shared wheel and the other incomes through a dialog. Each render derives the draft and
 * the list of gaps from the form. Gaps keep the button disabled; once there are none, a press
 * checks for a fault before anything is sent, and the next page follows the request.
 */
import { useEffect, useRef, useState } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { PopoTip, type PopoTipHandle } from '@/components/dialogs/PopoTip'
import { KQCard } from '@/components/KQCard'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { generateSecurityProgrammerStepFour } from '@/core/requests/insurance'
import { useSend } from '@/core/useSend'
import { nativeToast } from '@/platform/host'
import { trackVqInsuranceMemberIncomeView } from '@/platform/trackers'
import { colors } from '@/res'
import { plansOf } from '@/screens/planning/plansOf'
import { AddOtherIncomeDialog, type AddOtherIncomeDialogHandle } from '@/screens/planning/widgets/AddOtherIncomeDialog'
import { ChoiceCell } from '@/screens/planning/widgets/ChoiceCell'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { rowStyle } from '@/screens/planning/widgets/rowStyle'
import { TipTitle } from '@/screens/planning/widgets/TipTitle'
import { useWheel, yearsUpTo } from '@/screens/planning/widgets/useWheel'
import { VQButton } from '@/screens/planning/widgets/VQButton'
import { AmountCell } from './AmountCell'
import { type Drafts, useDraft } from './drafts'
import {
  formAnswers,
  formDraft,
  formFault,
  formGaps,
  type InputAndOutput,
  type OtherIncome,
  restoreInputAndOutput,
} from './inputAndOutput'

type CustomerRevenueInfoFragmentProps = {
  customerId: string
  insurancePlanId: string
  /**
   * Decides whether the spouse's income is shown, and is also passed to the functions that build
   * the draft, gaps, fault and answers, so that the checks and the visible cells go by the same
   * condition.
   */
  haveMate: boolean
  inputAndOutput: InputAndOutput
  drafts: Drafts
  onNextStepPress: () => void
}

/** The family's income and living costs. */
export function CustomerRevenueInfoFragment({
  customerId,
  insurancePlanId,
  haveMate,
  inputAndOutput,
  drafts,
  onNextStepPress,
}: CustomerRevenueInfoFragmentProps) {
  // Starts from the plan's answers and then belongs to this page. A new inputAndOutput object on a
  // later render of the parent does not overwrite what was typed.
  const [form, setForm] = useState(inputAndOutput)
  // Merges into the latest form rather than the one of this render, so two changes in quick
  // succession both survive.
  const change = (part: Partial<InputAndOutput>) => setForm((known) => ({ ...known, ...part }))
  const { pick, wheel } = useWheel()
  // One popup serves the three titles. Each title gets this ref together with its own tip.
  const tip = useRef<PopoTipHandle>(null)
  useEffect(() => trackVqInsuranceMemberIncomeView(), [])
  // A restored draft replaces the whole form, not single fields.
  useDraft(drafts, 'inputAndOutput', formDraft(form, haveMate), (draft) => setForm(restoreInputAndOutput(draft)))

  const send = useSend(form, plansOf(customerId))
  // Reached when the button is enabled, that is, without gaps. A fault is shown as a toast and
  // ends the press, so the request is not sent and the page stays.
  const next = () => {
    const fault = formFault(form, haveMate)
    if (fault) return nativeToast(fault)
    const answers = { customerId, insurancePlanId, ...formAnswers(form, haveMate) }
    send('加载中...', () => generateSecurityProgrammerStepFour(answers), onNextStepPress)
  }
  // Worked out anew on each render, so the button becomes enabled as soon as the last gap is
  // filled. Pressing it while disabled shows a toast for each gap.
  const gaps = formGaps(form, haveMate)
  return (
    <>
      <QuestionPage title="请输入收入支出情况">
        <KQCard style={styles.card}>
          <TipTitle text="收入" tip={tips.income} popup={tip} />
          <AmountCell
            title="本人税后年收入"
            unit="万元"
            value={form.inYearIncomeMe}
            onChangeText={(inYearIncomeMe) => change({ inYearIncomeMe })}
          />
          {haveMate && (
            <AmountCell
              title="配偶税后年收入"
              unit="万元"
              value={form.inYearIncomeMate}
              onChangeText={(inYearIncomeMate) => change({ inYearIncomeMate })}
            />
          )}
          <OtherIncomes
            incomes={form.insuranceIncomeList}
            onChange={(insuranceIncomeList) => change({ insuranceIncomeList })}
          />
        </KQCard>
        <KQCard style={styles.card}>
          <TipTitle text="影响收入时长" tip={tips.lostIncome} popup={tip} />
          <ChoiceCell
            title="影响收入时长"
            unit="年"
            value={form.inIncomeLost}
            onPress={() =>
              pick({
                data: yearsUpTo(5),
                selected: form.inIncomeLost,
                onPick: (inIncomeLost) => change({ inIncomeLost }),
              })
            }
          />
        </KQCard>
        <KQCard style={styles.card}>
          <TipTitle text="支出" tip={tips.expenses} popup={tip} />
          <AmountCell
            title="每月生活支出"
            unit="元"
            value={form.inMonthLivingCost}
            onChangeText={(inMonthLivingCost) => change({ inMonthLivingCost })}
          />
          <ChoiceCell
            title="预计持续年限"
            unit="年"
            value={form.inYearLimit}
            onPress={() =>
              pick({
                data: yearsUpTo(50),
                selected: form.inYearLimit,
                onPick: (inYearLimit) => change({ inYearLimit }),
              })
            }
          />
        </KQCard>
        <VQButton
          type="gradient"
          text="下一步(4/5)"
          disable={gaps.length > 0}
          style={styles.next}
          onPress={next}
          onDisablePress={() => gaps.forEach((gap) => void nativeToast(gap))}
        />
      </QuestionPage>
      {wheel}
      <PopoTip ref={tip} />
    </>
  )
}

type OtherIncomesProps = { incomes: OtherIncome[]; onChange: (incomes: OtherIncome[]) => void }

/**
 * Lists the incomes as rows and edits them through a single dialog. The list stays with the
 * parent: saving and deleting each pass a new array to onChange and leave the old one unchanged.
 */
function OtherIncomes({ incomes, onChange }: OtherIncomesProps) {
  const dialog = useRef<AddOtherIncomeDialogHandle>(null)
  /** The index of the income in the dialog. A new one comes last. */
  const [place, setPlace] = useState(0)
  // Used for both editing and adding. For an index equal to the length there is no income, so the
  // dialog is shown with undefined instead of values and a delete button. The place is set first
  // because save, which gets no index, depends on it.
  const open = (index: number) => {
    Keyboard.dismiss()
    setPlace(index)
    const income = incomes[index]
    dialog.current?.show(income && { index, name: income.incomeName, amount: income.incomeAmount, showDelete: true })
  }
  // Replaces or appends with the same expression. With three incomes and place 1, the first and
  // third stay around the new entry. With place 3, the first slice holds all three and the second
  // is empty, so the new entry is added at the end.
  const save = (incomeName: string, incomeAmount: string) =>
    onChange([...incomes.slice(0, place), { incomeName, incomeAmount }, ...incomes.slice(place + 1)])
  return (
    <>
      {incomes.map(({ incomeName, incomeAmount }, index) => (
        <ChoiceCell key={index} title={incomeName} unit="万元" value={incomeAmount} onPress={() => open(index)} />
      ))}
      <KQTouchableOpacity activeOpacity={0.6} style={[rowStyle, styles.add]} onPress={() => open(incomes.length)}>
        <Text style={styles.addText}>添加其他收入</Text>
      </KQTouchableOpacity>
      <AddOtherIncomeDialog
        ref={dialog}
        onSavePress={save}
        onDeletePress={(index) => onChange(incomes.filter((_, each) => each !== index))}
      />
    </>
  )
}

/**
 * The income-loss tip speaks of 3 years, a figure written into the text, while the wheel of that
 * cell is built with yearsUpTo(5). A change to one does not carry over to the other.
 */
const tips = {
  income: {
    text: '提示：\n1、家庭成员的收入占比，决定了该成员所需要担负的家庭保障责任有多少，即寿险保额有多少；\n2、重疾保额计算中包含成员年收入补偿；\n3、合理的保费预算应在家庭年收入的5%-10%之间。',
    width: 300,
    height: 210,
  },
  lostIncome: {
    text: '提示：发生重疾导致无法工作产生的收入损失，建议保障方案覆盖家庭3年的年收入，可自行调整。',
    width: 300,
    height: 110,
  },
  expenses: {
    text: '提示：包含维持家人原有生活支出，子女生活教育的开销，可根据您实际的需要调整金额和年限。',
    width: 300,
    height: 110,
  },
}

const styles = StyleSheet.create({
  card: { marginBottom: 12 },
  add: { height: 52, justifyContent: 'center', alignItems: 'center' },
  addText: { fontSize: 15, color: colors.primaryBlue },
  next: { marginTop: 18 },
})
