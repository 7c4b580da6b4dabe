/*
 * Collects debts, support of parents, education and assets, and hands the finished answers to the
 * parent, which generates the plan. Two versions of the answers live side by side: duty is the
 * state that the amount cells edit, and counted is derived from it by forFamily on each render.
 * The year cells, the draft and the final answers use counted, while changes go into duty. The
 * education card is shown just for families with a child and links a chosen level to its cost.
 */
import { useEffect, useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { Cell } from '@/components/Cell'
import { PopoTip, type PopoTipHandle } from '@/components/dialogs/PopoTip'
import { KQCard } from '@/components/KQCard'
import { Table } from '@/components/Table'
import { trackVqInsuranceMemberDutyView } from '@/platform/trackers'
import { colors } from '@/res'
import { ChoiceCell } from '@/screens/planning/widgets/ChoiceCell'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { rowStyle } from '@/screens/planning/widgets/rowStyle'
import { TipTitle } from '@/screens/planning/widgets/TipTitle'
import { useWheel, yearsUpTo } from '@/screens/planning/widgets/useWheel'
import { VQButton } from '@/screens/planning/widgets/VQButton'
import { VQSelectRadius } from '@/screens/planning/widgets/VQSelectRadius'
import { AmountCell } from './AmountCell'
import { type Drafts, useDraft } from './drafts'
import {
  dutyAnswers,
  educationOf,
  educations,
  type FamilyEconomicDuty,
  forFamily,
  restoreDuty,
  withEducationCost,
} from './familyEconomicDuty'

type EnconomicDutyFragmentProps = {
  haveChild: boolean
  familyEconomicDuty: FamilyEconomicDuty
  drafts: Drafts
  /**
   * The type follows the result of dutyAnswers, so a change there is checked against the parent's
   * handler.
   */
  onStartPress: (answers: ReturnType<typeof dutyAnswers>) => void
}

/** The family's debts, duties and assets: the last page, after which the plan is made. */
export function EnconomicDutyFragment({
  haveChild,
  familyEconomicDuty,
  drafts,
  onStartPress,
}: EnconomicDutyFragmentProps) {
  // The function form runs withEducationCost on mount alone. Later changes of familyEconomicDuty
  // or haveChild do not rebuild the state, although haveChild still affects counted.
  const [duty, setDuty] = useState(() => withEducationCost(familyEconomicDuty, haveChild))
  const change = (part: Partial<FamilyEconomicDuty>) => setDuty((known) => ({ ...known, ...part }))
  const { pick, wheel } = useWheel()
  const tip = useRef<PopoTipHandle>(null)
  // Kept apart from duty so that adjustments for the family never overwrite what was typed. Read
  // this, not duty, for anything that is stored or sent.
  const counted = forFamily(duty, haveChild)
  useEffect(() => trackVqInsuranceMemberDutyView(), [])
  // The draft is written from counted but restored into duty, so restoreDuty has to turn it back
  // into a state the cells can edit.
  useDraft(drafts, 'familyEconomicDuty', counted, (draft) => setDuty(restoreDuty(draft, haveChild)))

  // Builds the shared props of the three year cells, where last is the bound given to the wheel:
  // 30 for the mortgage, 5 for the car loan and 50 for the parents. For the car loan, the wheel
  // opens at counted.carLoanYearLimit and the choice is written to duty.carLoanYearLimit.
  const years = (field: 'mortgageYearLimit' | 'carLoanYearLimit' | 'parentSupportYearLimit', last: number) => ({
    unit: '年',
    value: counted[field],
    // An amount of 0 has no years to choose.
    disabled: counted[field] === '0',
    onPress: () =>
      pick({ data: yearsUpTo(last), selected: counted[field], onPick: (chosen) => change({ [field]: chosen }) }),
  })
  // Derived from the stored level instead of being kept in its own state, so the name on the cell
  // cannot drift from the level that is sent.
  const education = educationOf(duty.inEduLevelType)
  // The wheel shows names, but the choice is read by index, so its data must keep the order of
  // educations.
  const pickEducation = () =>
    pick({
      data: educations.map(({ name }) => name),
      selected: education.name,
      // Choosing a level also replaces the cost, including one typed by hand. The cost can be
      // edited again afterwards. An index outside the list falls back to the education of this
      // render.
      onPick(_name, index) {
        const { level, cost } = educations[index] ?? education
        change({ inEduLevelType: level, inEducationCost: cost })
      },
    })
  // Closes the keyboard before the parent starts generating, since the last amount cell may still
  // have focus. There is no check for gaps here, and the button has no disabled state.
  const start = () => {
    Keyboard.dismiss()
    onStartPress(dutyAnswers(counted))
  }
  return (
    <>
      <QuestionPage title="请输入家庭经济责任">
        <KQCard style={styles.card}>
          <TipTitle text="家庭负债" tip={tips.debts} popup={tip} />
          <AmountCell
            title="每月房贷"
            unit="元"
            value={duty.inMonthMortgage}
            onChangeText={(inMonthMortgage) => change({ inMonthMortgage })}
          />
          <ChoiceCell title="剩余年限" {...years('mortgageYearLimit', 30)} />
          <View style={styles.gap} />
          <AmountCell
            style={styles.first}
            title="每月车贷"
            unit="元"
            value={duty.inMonthCarLoan}
            onChangeText={(inMonthCarLoan) => change({ inMonthCarLoan })}
          />
          <ChoiceCell title="剩余年限" {...years('carLoanYearLimit', 5)} />
          <View style={styles.gap} />
          <AmountCell
            style={styles.first}
            title="其他负债"
            unit="元"
            value={duty.inOtherDebt}
            onChangeText={(inOtherDebt) => change({ inOtherDebt })}
          />
        </KQCard>
        <KQCard style={styles.card}>
          <TipTitle text="赡养责任" tip={tips.support} popup={tip} />
          <AmountCell
            title="每月赡养费用"
            unit="元"
            value={duty.inParentSupport}
            onChangeText={(inParentSupport) => change({ inParentSupport })}
          />
          <ChoiceCell title="持续年限" {...years('parentSupportYearLimit', 50)} />
        </KQCard>
        {haveChild && (
          <KQCard style={styles.card}>
            <TipTitle text="教育责任" tip={tips.education} popup={tip} />
            <Cell style={rowStyle} title="教育规划" valueText={education.name} showArrow onPress={pickEducation} />
            <AmountCell
              title="教育花费"
              unit="万元"
              value={duty.inEducationCost}
              onChangeText={(inEducationCost) => change({ inEducationCost })}
            />
          </KQCard>
        )}
        <KQCard style={styles.card}>
          <TipTitle text="可变现资产" tip={tips.assets} popup={tip} />
          <AmountCell
            title="可变现资产"
            unit="万元"
            value={duty.realAssets}
            onChangeText={(realAssets) => change({ realAssets })}
          />
          <Cell
            style={rowStyle}
            title="纳入保额需求"
            valueElement={
              <View style={styles.answers}>
                {[1, 0].map((flag) => (
                  <VQSelectRadius
                    key={flag}
                    text={flag ? '是' : '否'}
                    isSelected={duty.realizableAssetsIncludeAssure === flag}
                    onSelected={() => change({ realizableAssetsIncludeAssure: flag })}
                  />
                ))}
              </View>
            }
          />
        </KQCard>
        <VQButton type="gradient" text="开始测算" style={styles.start} onPress={start} />
      </QuestionPage>
      {wheel}
      <PopoTip ref={tip} />
    </>
  )
}

/**
 * The costs come from educations, while the labels on the left are fixed text. Rows pair up by
 * position, so a new or moved education needs the same change in the labels. The first item of
 * each column is the heading.
 */
const EducationCosts = () => (
  <Table
    style={styles.costs}
    data={{
      columns: [
        {
          itemStyle: { width: 220 },
          items: [
            { text: '教育规划' },
            { text: '普通教育(公立学校为主)' },
            { text: '精英教育(私立学校为主)' },
            { text: '海外教育(私立学校+海外学院)' },
          ],
        },
        {
          itemStyle: { width: 100, justifyContent: 'flex-end' },
          items: [{ text: '教育花费' }, ...educations.map(({ cost }) => ({ text: `${cost}万元/人` }))],
        },
      ],
    }}
  />
)

/**
 * Must stay below EducationCosts: the education tip creates that element while the module loads,
 * and a const cannot be read before its declaration has run.
 */
const tips = {
  debts: {
    text: '提示：家庭负债也是保障需求组成的重要成分，建议保额可以覆盖房贷、车贷等债务，避免出现无力偿还，影响家庭经济稳定。',
    width: 300,
    height: 125,
  },
  support: {
    text: '提示：维持老人后续老年生活有基本保障，可根据您实际的需要调整金额和年限。',
    width: 300,
    height: 80,
  },
  education: {
    text: '提示：教育花费包含学费、生活费等关联费用，不同教育规划，所需的费用也不一样。',
    textBelow: <EducationCosts />,
    width: 350,
    height: 240,
  },
  assets: {
    text: '提示：\n1、可变现资产包括储蓄、投资、公积金、投资性房产等可变现资产，用于应对紧急情况；\n2、纳入保额需求的意思是：在计算家庭总保额需求时减去可变现资产。',
    width: 300,
    height: 180,
  },
}

/**
 * The style first removes the top border of an amount cell that directly follows a gap, where the
 * band already separates the parts.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 12 },
  // Divides the card of the debts into three parts.
  gap: { height: 8, backgroundColor: colors.background },
  first: { borderTopWidth: 0 },
  answers: { flexDirection: 'row', gap: 24 },
  start: { marginTop: 18 },
  costs: { marginTop: 10 },
})
