import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { toastError } from '@/core/http/toasts'
import { inTurn } from '@/core/inTurn'
import {
  type PensionNeeds,
  type PensionPlanDetail,
  requestPensionGap,
  requestPensionGeneratePlan,
  requestPensionProfit,
} from '@/core/requests/pensionPlans'
import type { InvestmentPlanInput } from '@/core/requests/planRecords'
import { inputFilter } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { trackVqPensionResult, trackVqPensionSettingsView } from '@/platform/trackers'
import { useToday } from '@/platform/useNow'
import { dimensions } from '@/res'
import { plansOf } from '@/screens/planning/plansOf'
import { refreshPlans } from '@/screens/planning/refreshPlans'
import { GeneratingModal, type GeneratingModalHandle } from '@/screens/planning/widgets/GeneratingModal'
import { generatePlan } from '@/screens/planning/widgets/generatePlan'
import { InputCell } from '@/screens/planning/widgets/InputCell'
import { PensionGapView } from '@/screens/planning/widgets/PensionGapView'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { VQRobotBar } from '@/screens/planning/widgets/VQRobotBar'
import { useAfterChange } from '../afterChange'
import { GenerateButton } from '../GenerateButton'
import { DateCell } from '../inputs/DateCell'
import { FieldCard } from '../inputs/FieldCard'
import { PickerCell } from '../inputs/PickerCell'
import { InvestmentBlock, type InvestmentRules } from '../investment/InvestmentBlock'
import { countTo, investmentFault, newInvestment, readInvestment, sentInvestment } from '../investment/investmentPlan'
import { showNotice, showRefusal } from '../notices'
import type { PlanWriter } from '../planWriter'
import { RateCard } from '../RateCard'
import { useReckoning } from '../useReckoning'
import { InsuranceCard } from './InsuranceCard'
import { getFixedRetireAge, type PensionMember } from './pensionMember'
import {
  areNeedsComplete,
  getCurrentAge,
  needsFault,
  newNeeds,
  RETIRED_ALREADY,
  sentNeeds,
  storedNeeds,
} from './pensionNeeds'
import { SpendingCard } from './SpendingCard'

type PensionEditInfoFragmentProps = {
  member: PensionMember
  /** The plan to go on with; null for a new one. */
  plan: PensionPlanDetail | null
  write: PlanWriter
  onPlanMade: (plan: PensionPlanDetail) => void
}

/** The member's needs in old age, the gap in the pension, and the investment that closes it. */
export function PensionEditInfoFragment({ member, plan, write, onPlanMade }: PensionEditInfoFragmentProps) {
  const [needs, setNeeds] = useState(() => (plan ? storedNeeds(plan, member) : newNeeds(member)))
  const [investment, setInvestment] = useState(() =>
    plan ? readInvestment(plan, plan.inDingTouPeriod) : newInvestment,
  )
  const changeNeeds = (part: Partial<PensionNeeds>) => setNeeds((old) => ({ ...old, ...part }))
  const changeInvestment = (part: Partial<InvestmentPlanInput>) => setInvestment((old) => ({ ...old, ...part }))
  const today = useToday()
  const dialog = useRef<DialogModalHandle>(null)
  const refGeneratingModal = useRef<GeneratingModalHandle>(null)
  useEffect(() => trackVqPensionSettingsView(), [])

  const gap = useReckoning(async (params: PensionNeeds) => {
    const saved = await write(({ planId }) => requestPensionGap({ ...params, planId }))
    refreshPlans()
    return saved
  }, toastError)
  // In turn, because the server makes the plan from the investment that reached it last.
  const profit = useReckoning(
    (params: InvestmentPlanInput & { planId: string; memberId: string }) =>
      inTurn(plansOf(member.customerId), () => requestPensionProfit(params)),
    (error) => showRefusal(dialog.current, error),
  )
  const profitParams = gap.result && {
    planId: gap.result.planId,
    memberId: gap.result.memberId,
    ...sentInvestment(investment),
  }

  const reckonProfit = useAfterChange(() => {
    profit.clear()
    if (!profitParams) return
    const fault = investmentFault(investment, LEAST)
    if (fault) nativeToast(fault)
    if (fault === null) void profit.ask(profitParams)
  })
  const reckonGap = useAfterChange(async () => {
    gap.clear()
    profit.clear()
    const fault = needsFault(needs, today)
    if (fault) return showNotice(dialog.current, fault)
    if (areNeedsComplete(needs) && (await gap.ask(sentNeeds(needs)))) reckonProfit()
  })
  /** Changes an answer on which the years left to invest depend, so that the term has to be chosen again. */
  const changeYears = (part: Partial<PensionNeeds>) => {
    changeNeeds(part)
    changeInvestment({ inDingTouPeriod: '', intervalTime: '', increaseTarget: '' })
    reckonGap()
  }
  const generate = (planId: string) =>
    generatePlan(refGeneratingModal.current, {
      // Not through `write`: later answers go on with the gap's plan, whatever the id of the finished one is.
      request: () => inTurn(plansOf(member.customerId), () => requestPensionGeneratePlan({ planId })),
      track: trackVqPensionResult,
      open: onPlanMade,
    })

  const isInsured = needs.socialInsurance === '1'
  const isCovered = gap.result !== null && gap.result.pensionGap !== null && gap.result.pensionGap <= 0
  const isCurrent = gap.isFor(sentNeeds(needs)) && profit.isFor(profitParams)
  const { rateFlag, outIncomeRate = null } = profit.result ?? {}
  // A negative return is shown as 0: the money is enough without any.
  const rate = profit.result && { ...profit.result, outIncomeRate: outIncomeRate && Math.max(0, outIncomeRate) }
  const retireAges = countTo(needs.memberSex === '1' ? 65 : 60).slice(39)
  return (
    <>
      <QuestionPage title={`请输入您${member.memberDesc}的信息`}>
        <FieldCard>
          <InputCell
            title="姓名"
            placeholder={`请输入您${member.memberDesc}的姓名`}
            keyboardType="default"
            value={needs.memberName}
            onChangeText={(memberName) => changeNeeds({ memberName })}
            onCommit={reckonGap}
          />
          <DateCell
            title="出生日期"
            date={needs.birthday}
            yearStart={1950}
            onChange={(birthday) => changeYears({ birthday, inFirstWorkAge: '' })}
          />
          <PickerCell
            title="预计退休年龄"
            valueText={`${needs.inRetireAge}岁`}
            rows={retireAges.map((age) => `${age}岁`)}
            selectedIndex={retireAges.indexOf(Number(needs.inRetireAge))}
            onPick={(index) => {
              const inRetireAge = String(retireAges[index])
              if (inRetireAge !== needs.inRetireAge) changeYears({ inRetireAge })
            }}
          />
        </FieldCard>
        <SpendingCard
          amount={needs.inMonthCost}
          onChange={(inMonthCost) => changeNeeds({ inMonthCost })}
          onSettled={reckonGap}
        />
        <InsuranceCard needs={needs} onChange={changeNeeds} onSettled={reckonGap} />
        <PensionGapView
          isEdit
          pensionGapData={gap.result}
          retirementAge={needs.inRetireAge}
          fixedRetireAge={getFixedRetireAge(needs.memberSex)}
          isGetGap={gap.isRunning}
          haveSocialSecurity={isInsured}
          amountUsePerMonth={needs.inMonthCost}
          style={styles.gap}
        />
        {isInsured && isCovered && (
          <Text style={styles.congratulation}>
            恭喜您！预计您领取的国家养老金能满足您退休后的期望花销，建议您对闲置资金进行更多规划。
          </Text>
        )}
        <VQRobotBar title="请输入您的投资计划" style={styles.investment} />
        <InvestmentBlock
          plan={investment}
          onChange={changeInvestment}
          onSettled={reckonProfit}
          terms={countTo(Number(needs.inRetireAge) - getCurrentAge(needs.birthday, today))}
          onTermMissing={() => showNotice(dialog.current, RETIRED_ALREADY)}
          rules={RULES}
        />
        <RateCard rate={rate} isLoading={profit.isRunning} />
        <GenerateButton
          isReady={isCurrent && Boolean(rateFlag) && Number(outIncomeRate) > 0}
          isBehind={profit.result !== null && !isCurrent}
          onRetry={gap.hasFailed ? reckonGap : profit.hasFailed ? reckonProfit : undefined}
          onPress={() => gap.result && void generate(gap.result.planId)}
        />
      </QuestionPage>
      <DialogModal ref={dialog} />
      <GeneratingModal ref={refGeneratingModal} texts={['分析养老缺口', '分析投资计划', '推荐产品方案']} />
    </>
  )
}

const RULES: InvestmentRules = {
  name: '养老计划',
  filterAmount: (text) => inputFilter(text),
  limitDependsOn: ['mode', 'interval'],
  asksAgainFor: [],
  termRequest: '请先选择投资期限',
}
const LEAST = { of: ['inFirstInvestAmount', 'inDingTouAmount'], refusal: '请输入大于1000的金额' } as const

const styles = StyleSheet.create({
  gap: { marginTop: 20 },
  congratulation: {
    marginTop: 20,
    marginHorizontal: dimensions.h + 4,
    fontSize: 14,
    lineHeight: 22,
    color: '#E84A68',
  },
  investment: { marginTop: 49 },
})
