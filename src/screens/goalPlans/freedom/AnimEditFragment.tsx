import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { toastError } from '@/core/http/toasts'
import type { InvestmentPlanInput, RateResult } from '@/core/requests/planRecords'
import {
  type FreedomPlanDetail,
  getFreedomPlanStageGoalRate,
  getFreedomPlanTargetNeedAmount,
  getTargetPlanFixedRate,
  requestGenerateProgramme,
} from '@/core/requests/wealth'
import { formatSmallAmountInput, trimAllSpace } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { readFigure } from '@/platform/money'
import { trackVqFreedomResult, trackVqFreedomSettingsView } from '@/platform/trackers'
import { dimensions } from '@/res'
import { ArrangeAnimContainer } from '@/screens/planning/widgets/ArrangeAnimContainer'
import { GeneratingModal, type GeneratingModalHandle } from '@/screens/planning/widgets/GeneratingModal'
import { generatePlan } from '@/screens/planning/widgets/generatePlan'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { VQRobotBar } from '@/screens/planning/widgets/VQRobotBar'
import { useAfterChange } from '../afterChange'
import { GenerateButton } from '../GenerateButton'
import { InvestmentBlock, type InvestmentRules } from '../investment/InvestmentBlock'
import { newInvestment, readInvestment, sentInvestment } from '../investment/investmentPlan'
import { showRefusal } from '../notices'
import { planWriter } from '../planWriter'
import { RateCard } from '../RateCard'
import { useReckoning } from '../useReckoning'
import {
  ageFault,
  drawingOf,
  FinancialType,
  type FreedomGoal,
  isFree,
  missingAge,
  newGoal,
  readGoal,
  savingFault,
  termsOf,
} from './freedomGoal'
import { GoalCard, TargetCard } from './GoalCard'
import { PlanCategory } from './PlanCategory'

type AnimEditFragmentProps = {
  customerId: string
  /** Empty for a new plan. */
  planId: string
  /** The plan to make anew; null for a new one. */
  plan: FreedomPlanDetail | null
  onPlanMade: (plan: FreedomPlanDetail) => void
}

/** The kind of plan, its goal and the investment. */
export function AnimEditFragment(props: AnimEditFragmentProps) {
  const [type, setType] = useState(props.plan?.financialType ?? '')
  const kind = kinds.find(({ financialType }) => financialType === type)
  useEffect(() => trackVqFreedomSettingsView(), [])
  return (
    <QuestionPage title="请选择您的计划分类">
      <View style={styles.kinds}>
        {(kind ? [kind] : kinds).map(({ financialType, ...texts }) => (
          <PlanCategory
            key={financialType}
            {...texts}
            isSelected={kind !== undefined}
            style={{ flexShrink: 1, width: kind ? 195 : 155 }}
            onItemPress={() => setType(financialType)}
          />
        ))}
      </View>
      {kind && <Questions type={type} {...props} />}
    </QuestionPage>
  )
}

function Questions({ type, customerId, planId, plan, onPlanMade }: AnimEditFragmentProps & { type: string }) {
  const [goal, setGoal] = useState(() => (plan ? readGoal(plan) : newGoal))
  const [investment, setInvestment] = useState(() =>
    plan ? readInvestment(plan, plan.inDingTouPeriod) : newInvestment,
  )
  const [write] = useState(() => planWriter(customerId, planId))
  const changeGoal = (part: Partial<FreedomGoal>) => setGoal((old) => ({ ...old, ...part }))
  const changeInvestment = (part: Partial<InvestmentPlanInput>) => setInvestment((old) => ({ ...old, ...part }))
  const dialog = useRef<DialogModalHandle>(null)
  const refGeneratingModal = useRef<GeneratingModalHandle>(null)

  const isDrawn = isFree(type)
  const drawing = isDrawn ? drawingOf(goal) : null
  const target = useReckoning(
    getFreedomPlanTargetNeedAmount,
    toastError,
    drawing && plan && { params: drawing, result: plan.inTargetAmount },
  )
  const drawnAmount = target.isFor(drawing) ? String(target.result ?? '') : ''
  const answers = {
    inTargetName: goal.inTargetName,
    inTargetAmount: isDrawn ? drawnAmount : goal.inTargetAmount,
    ...freedomInvestment(investment),
    customerId,
    financialType: type,
    ...drawing,
  }
  const rateParams = answers.inTargetName && answers.inTargetAmount ? answers : null
  const rate = useReckoning<typeof answers, RateResult>(
    isDrawn ? getFreedomPlanStageGoalRate : getTargetPlanFixedRate,
    (error) => showRefusal(dialog.current, error),
  )

  const reckonRate = useAfterChange(() => {
    rate.clear()
    if (!rateParams) return
    const fault = savingFault(investment)
    if (fault) nativeToast(fault)
    if (fault === null) void rate.ask(rateParams)
  })
  const reckonTarget = useAfterChange(
    async () => {
      target.clear()
      rate.clear()
      const fault = ageFault(goal)
      if (fault) return nativeToast(fault)
      if (drawing && (await target.ask(drawing)) !== null) reckonRate()
    },
    { isDoneFirst: false },
  )
  const generate = () => {
    const sent = { ...NO_DRAWING, ...answers, inTargetName: trimAllSpace(answers.inTargetName) }
    return generatePlan(refGeneratingModal.current, {
      request: () => write(({ planId }) => requestGenerateProgramme({ ...sent, planId })),
      track: trackVqFreedomResult,
      open: (made) => onPlanMade({ ...made, ...namedIn(sent) }),
    })
  }

  const isCurrent = rate.isFor(rateParams)
  const canMake = Boolean(rate.result?.rateFlag && rate.result.outIncomeRate)
  return (
    <>
      <ArrangeAnimContainer>
        <VQRobotBar anim title="请输入您的目标信息" />
        <GoalCard
          goal={goal}
          isFree={isDrawn}
          onChange={changeGoal}
          onAgeChange={(part) => {
            changeGoal(part)
            changeInvestment({ inDingTouPeriod: '', intervalTime: '', increaseTarget: '' })
          }}
          onSettled={reckonRate}
          onDrawingSettled={reckonTarget}
        />
        {isDrawn && <TargetCard amount={target.result} isLoading={target.isRunning} />}
      </ArrangeAnimContainer>
      <ArrangeAnimContainer>
        <VQRobotBar title="请输入您的投资计划" />
        <InvestmentBlock
          plan={investment}
          onChange={changeInvestment}
          onSettled={reckonRate}
          terms={termsOf(type, goal)}
          onTermMissing={() => nativeToast(missingAge(goal))}
          rules={RULES}
        />
        <RateCard rate={rate.result} isLoading={rate.isRunning} isGapHidden={isDrawn} />
        <GenerateButton
          isReady={isCurrent && canMake}
          isBehind={canMake && !isCurrent}
          onRetry={target.hasFailed ? reckonTarget : rate.hasFailed ? reckonRate : undefined}
          onPress={() => void generate()}
        />
      </ArrangeAnimContainer>
      <DialogModal ref={dialog} />
      <GeneratingModal ref={refGeneratingModal} texts={['分析目标金额', '分析投资计划', '推荐产品方案']} />
    </>
  )
}

/** The investment as it is sent. Without growth its details are left empty. */
function freedomInvestment(investment: InvestmentPlanInput): InvestmentPlanInput {
  const sent = sentInvestment(investment)
  const noGrowth = { increaseType: '', increase: '', intervalTime: '', increaseTarget: '' }
  return sent.isIncrease === '1' ? sent : { ...sent, ...noGrowth }
}

/** The answers that the server may leave out of its new plan. */
const namedIn = (answers: InvestmentPlanInput & Pick<FreedomGoal, 'inTargetName' | 'inTargetAmount'>) => ({
  inTargetName: answers.inTargetName,
  inTargetAmount: readFigure(answers.inTargetAmount),
  inFirstInvestAmount: readFigure(answers.inFirstInvestAmount),
  inDingTouAmount: readFigure(answers.inDingTouAmount),
  inDingTouTimes: answers.inDingTouTimes,
  inDingTouPeriod: readFigure(answers.inDingTouPeriod),
})

const NO_DRAWING = { currentAge: '', startingAge: '', endAge: '', annualAmount: '' }
const kinds = [
  { financialType: FinancialType.Free, title: '自由计划', content: '每月按需\n领取目标金额' },
  { financialType: FinancialType.Target, title: '目标计划', content: '到期一次性\n领取目标金额' },
]
const RULES: InvestmentRules = {
  name: '财务自由',
  filterAmount: formatSmallAmountInput,
  limitDependsOn: [],
  asksAgainFor: ['frequency', 'interval'],
  termRequest: '请选择投资期限',
}

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', justifyContent: 'center', gap: 25, marginHorizontal: dimensions.h },
})
