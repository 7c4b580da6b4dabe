import { useEffect, useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { KQCard } from '@/components/KQCard'
import { KQIndicator } from '@/components/KQIndicator'
import { act } from '@/core/act'
import { toastError } from '@/core/http/toasts'
import {
  type EducationPlanDetail,
  requestEducationCost,
  requestGenerateProgramme,
  requestMultiEduLocationList,
  requestOutIncomeRate,
  requestSaveEduInfo,
} from '@/core/requests/educationPlans'
import type { InvestmentPlanInput } from '@/core/requests/planRecords'
import { formatMoney, inputFilter } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { trackVqEducationResult, trackVqEducationSettingsView } from '@/platform/trackers'
import { useNow } from '@/platform/useNow'
import { colors, fontWeights } from '@/res'
import { refreshPlans } from '@/screens/planning/refreshPlans'
import { GeneratingModal, type GeneratingModalHandle } from '@/screens/planning/widgets/GeneratingModal'
import { generatePlan } from '@/screens/planning/widgets/generatePlan'
import { InputCell } from '@/screens/planning/widgets/InputCell'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { VQRobotBar } from '@/screens/planning/widgets/VQRobotBar'
import { useAfterChange } from '../afterChange'
import { GenerateButton } from '../GenerateButton'
import { DateCell } from '../inputs/DateCell'
import { FieldCard } from '../inputs/FieldCard'
import { InvestmentBlock, type InvestmentRules } from '../investment/InvestmentBlock'
import { countTo, investmentFault, LOW_REGULAR_AMOUNT } from '../investment/investmentPlan'
import { showRefusal } from '../notices'
import { planWriter } from '../planWriter'
import { RateCard } from '../RateCard'
import { useReckoning } from '../useReckoning'
import { chooseType, sentStages, stagesText, usualStages } from './educationStages'
import { type EducationStart, educationInvestment } from './educationStart'
import { StagesCard } from './StagesCard'

type AnimFirstStepFragmentProps = {
  customerId: string
  start: EducationStart
  onPlanMade: (plan: EducationPlanDetail) => void
}

/** The child, the stages of its education and the investment. */
export function AnimFirstStepFragment({ customerId, start, onPlanMade }: AnimFirstStepFragmentProps) {
  const [child, setChild] = useState(start.child)
  const [lists, setLists] = useState(start.lists)
  const [stagePlan, setStagePlan] = useState(start.stagePlan)
  const [investment, setInvestment] = useState(start.investment)
  const [write] = useState(() => planWriter(customerId, start.planId, start.memberId))
  const changeInvestment = (part: Partial<InvestmentPlanInput>) => setInvestment((old) => ({ ...old, ...part }))
  const dialog = useRef<DialogModalHandle>(null)
  const refGeneratingModal = useRef<GeneratingModalHandle>(null)
  const thisYear = useNow().getFullYear()
  useEffect(() => trackVqEducationSettingsView(), [])

  const childrenEdu = sentStages(stagePlan.stages)
  const stages = childrenEdu ? { birthday: child.birthday, childrenEdu } : null
  const rateParams = stages && { ...educationInvestment(investment), ...stages }
  const cost = useReckoning(requestEducationCost, toastError, start.cost)
  const rate = useReckoning(requestOutIncomeRate, (error) => showRefusal(dialog.current, error), start.rate)

  const isStored = Boolean(start.rate?.result.rateFlag)
  const getRate = useAfterChange(
    () => {
      rate.clear()
      if (!rateParams) return
      const fault = investmentFault(investment, LEAST)
      if (fault) nativeToast(fault)
      if (fault === null) void rate.ask(rateParams)
    },
    { isDoneFirst: !isStored },
  )
  const getEduCosts = useAfterChange(
    () => {
      cost.clear()
      if (stages) void cost.ask(stages)
      getRate()
    },
    { isDoneFirst: !isStored },
  )

  const answers = {
    customerId,
    eduType: stagePlan.eduType,
    ...child,
    ...educationInvestment(investment),
    childrenEdu: stagesText(stagePlan.stages),
  }
  const saveEduInfo = useAfterChange(
    async () => {
      if (!child.memberName || answers.childrenEdu === '[]') return
      try {
        await write(({ planId }) => requestSaveEduInfo({ ...answers, planId }))
        refreshPlans()
      } catch (error) {
        toastError(error)
      }
    },
    { isDoneFirst: false },
  )
  const changeBirthday = (birthday: string) =>
    act('加载中..', { birthday }, requestMultiEduLocationList, (next) => {
      if (!next) return nativeToast('暂无数据')
      // The back key closes the loading box. Further digits for a cost that is being typed would go into the new one.
      Keyboard.dismiss()
      setChild((old) => ({ ...old, birthday }))
      setLists(next)
      setStagePlan(usualStages(next))
      changeInvestment({ inDingTouPeriod: '' })
      getEduCosts()
      saveEduInfo()
    })
  const generate = () =>
    generatePlan(refGeneratingModal.current, {
      request: () => write((ids) => requestGenerateProgramme({ ...answers, ...ids })),
      track: trackVqEducationResult,
      open: onPlanMade,
    })

  const isCurrent = rate.isFor(rateParams)
  const canMake = Boolean(rate.result?.rateFlag) && rate.result?.generate !== '0'
  return (
    <>
      <QuestionPage title="请输入您子女的信息">
        <FieldCard>
          <InputCell
            title="子女名字"
            keyboardType="default"
            value={child.memberName}
            onChangeText={(memberName) => setChild((old) => ({ ...old, memberName }))}
            onCommit={saveEduInfo}
          />
          <DateCell title="出生日期" date={child.birthday} yearStart={thisYear - 22} onChange={changeBirthday} />
        </FieldCard>
        <StagesCard
          plan={stagePlan}
          onTypePress={(type) => {
            setStagePlan(chooseType(stagePlan, type, lists))
            getEduCosts()
          }}
          onChange={setStagePlan}
          onSettled={getEduCosts}
        />
        <KQCard style={styles.cost}>
          <Text style={styles.costTitle}>预估所需教育费用</Text>
          <View style={styles.amountRow}>
            {cost.isRunning ? (
              <KQIndicator />
            ) : (
              <Text style={styles.amount}>{`${cost.result === null ? '- -' : formatMoney(cost.result)}元`}</Text>
            )}
          </View>
        </KQCard>
        <VQRobotBar title="请输入您的投资计划" style={styles.investment} />
        <InvestmentBlock
          plan={investment}
          onChange={changeInvestment}
          onSettled={getRate}
          terms={TERMS}
          rules={RULES}
        />
        <RateCard isGapHidden rate={rate.result} isLoading={rate.isRunning} />
        <GenerateButton
          isReady={isCurrent && canMake && child.memberName !== ''}
          isBehind={canMake && !isCurrent}
          onRetry={cost.hasFailed ? getEduCosts : rate.hasFailed ? getRate : undefined}
          onPress={() => void generate()}
        />
      </QuestionPage>
      <DialogModal ref={dialog} />
      <GeneratingModal ref={refGeneratingModal} texts={['分析教育经费', '分析投资计划', '推荐产品方案']} />
    </>
  )
}

const TERMS = countTo(99)
const RULES: InvestmentRules = {
  name: '子女教育',
  filterAmount: (text) => inputFilter(text),
  limitDependsOn: ['mode'],
  asksAgainFor: ['frequency'],
  termRequest: '请先选择投资期限',
}
const LEAST = { of: ['inDingTouAmount'], refusal: LOW_REGULAR_AMOUNT } as const

const styles = StyleSheet.create({
  cost: { alignItems: 'center', marginTop: 20, paddingTop: 20, paddingBottom: 14 },
  costTitle: { fontSize: 14, color: colors.content },
  amountRow: { height: 48, justifyContent: 'center' },
  amount: { fontSize: 28, fontWeight: fontWeights.Bold, color: colors.gold, fontVariant: ['tabular-nums'] },
  investment: { marginTop: 50, marginBottom: 23 },
})
