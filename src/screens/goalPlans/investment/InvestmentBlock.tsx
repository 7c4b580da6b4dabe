import { useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Text } from '@/components/basics'
import { Cell } from '@/components/Cell'
import { PopoTip, type PopoTipHandle } from '@/components/dialogs/PopoTip'
import { fadeNextChange } from '@/components/fadeNextChange'
import type { InvestmentPlanInput } from '@/core/requests/planRecords'
import { formatIncreaseAmountInput, inputFilter } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { trackVqPlanIncreaseButton } from '@/platform/trackers'
import { colors, images } from '@/res'
import { IncreaseModeCell } from '@/screens/planning/widgets/IncreaseModeCell'
import { InputCell } from '@/screens/planning/widgets/InputCell'
import { FieldCard } from '../inputs/FieldCard'
import { PickerCell } from '../inputs/PickerCell'
import { AipCode, countTo, frequencies, getInvestOptionName, isNothing } from './investmentPlan'

/** The differences between the kinds of plan. */
export type InvestmentRules = {
  /** The plan's name in analytics events. */
  name: string
  filterAmount: (text: string) => string
  /** The choices that empty the amount at which growth ends. */
  limitDependsOn: readonly ('mode' | 'interval')[]
  /** The choices after which the server is asked even if they stayed the same. */
  asksAgainFor: readonly ('frequency' | 'interval')[]
  /** The message when an interval is to be chosen before the term. */
  termRequest: string
}

type InvestmentBlockProps = {
  plan: InvestmentPlanInput
  onChange: (part: Partial<InvestmentPlanInput>) => void
  /** Called when something is chosen or a field is left, so that the server can be asked anew. */
  onSettled: () => void
  /** The terms to choose from, in years. */
  terms: number[]
  /** Called when there are no terms to choose from. */
  onTermMissing?: () => void
  rules: InvestmentRules
  style?: StyleProp<ViewStyle>
}

/** The customer's investment towards the goal. */
export function InvestmentBlock({
  plan,
  onChange,
  onSettled,
  terms,
  onTermMissing,
  rules,
  style,
}: InvestmentBlockProps) {
  const tip = useRef<PopoTipHandle>(null)
  const limitTitle = useRef<Text>(null)
  const settle = (part: Partial<InvestmentPlanInput> = {}) => {
    onChange(part)
    onSettled()
  }

  const hasRegular = !isNothing(plan.inDingTouAmount)
  const term = Number(plan.inDingTouPeriod)
  const intervals = countTo(term - 1)
  const isGrowing = plan.isIncrease === '1'
  const isByRatio = plan.increaseType === '0'

  const typeRegular = (text: string) => {
    const inDingTouAmount = rules.filterAmount(text)
    const isOnce = plan.inDingTouTimes === AipCode.Once
    onChange({ inDingTouAmount, ...(isOnce && { inDingTouTimes: AipCode.Month }) })
  }
  // Not while it is typed: between 2000 and 3000 the amount may be 000.
  const leaveRegular = (amount: string) => settle({ increaseTarget: '', ...(isNothing(amount) && { isIncrease: '0' }) })
  const pickFrequency = (index: number) => {
    const inDingTouTimes = frequencies[index]!
    const isAsked = inDingTouTimes !== plan.inDingTouTimes || rules.asksAgainFor.includes('frequency')
    if (isAsked) settle({ inDingTouTimes })
  }
  const pickTerm = (index: number) => {
    const inDingTouPeriod = String(terms[index])
    const growth = inDingTouPeriod === '1' ? { isIncrease: '0' } : {}
    settle({ inDingTouPeriod, intervalTime: '', increaseTarget: '', ...growth })
  }
  const switchGrowth = (isOn: boolean) => {
    if (isOn) trackVqPlanIncreaseButton({ vq_type: rules.name })
    fadeNextChange()
    settle({ isIncrease: isOn ? '1' : '0' })
  }
  const pickMode = (mode: number) =>
    settle({
      increaseType: String(mode),
      increase: '',
      ...(rules.limitDependsOn.includes('mode') && { increaseTarget: '' }),
    })
  const pickInterval = (index: number) => {
    const intervalTime = String(intervals[index])
    if (intervalTime === plan.intervalTime && !rules.asksAgainFor.includes('interval')) return
    settle({ intervalTime, ...(rules.limitDependsOn.includes('interval') && { increaseTarget: '' }) })
  }
  const typeIncrease = (text: string) => {
    const amount = isByRatio ? formatIncreaseAmountInput(text) : inputFilter(text)
    onChange({ increase: isNothing(amount) ? '' : amount })
  }

  return (
    <>
      <FieldCard style={style}>
        <InputCell
          title="首笔投资"
          value={plan.inFirstInvestAmount}
          unit="元"
          maxLength={8}
          onChangeText={(text) => onChange({ inFirstInvestAmount: rules.filterAmount(text) })}
          onCommit={() => settle()}
        />
        <InputCell
          title="定期投资"
          value={plan.inDingTouAmount}
          unit="元"
          maxLength={8}
          onChangeText={typeRegular}
          onCommit={leaveRegular}
        />
        <PickerCell
          title="定投频次"
          valueText={getInvestOptionName(hasRegular ? plan.inDingTouTimes : AipCode.Once)}
          isFixed={!hasRegular}
          rows={frequencies.map(getInvestOptionName)}
          selectedIndex={frequencies.indexOf(plan.inDingTouTimes)}
          onPick={pickFrequency}
        />
        <PickerCell
          title="投资期限"
          valueText={term ? `${term}年` : ''}
          rows={terms.map((years) => `${years}年`)}
          selectedIndex={terms.indexOf(term)}
          onPick={pickTerm}
          onEmptyPress={onTermMissing}
        />
        <Cell
          title="增额定投"
          showSwitch
          switchValue={isGrowing}
          switchDisabled={!hasRegular || term === 1}
          activeColor={colors.primaryBlue}
          onSwitchChange={switchGrowth}
          onSwitchDisabledPress={() => term === 1 && nativeToast('投资期限为1年，无法进行增额定投')}
        />
        {isGrowing && <IncreaseModeCell checkIndex={Number(plan.increaseType)} onItemPress={pickMode} />}
        {isGrowing && (
          <PickerCell
            title="增额间隔"
            valueText={plan.intervalTime && `每${plan.intervalTime}年`}
            rows={intervals.map((years) => `每${years}年`)}
            selectedIndex={intervals.indexOf(Number(plan.intervalTime))}
            onPick={pickInterval}
            onEmptyPress={() => nativeToast(rules.termRequest)}
          />
        )}
        {isGrowing && (
          <InputCell
            key={plan.increaseType}
            title={isByRatio ? '增额比例' : '增额数值'}
            placeholder={isByRatio ? '请输入1~200' : '请输入'}
            value={plan.increase}
            unit={isByRatio ? '%' : '元'}
            maxLength={isByRatio ? 3 : 8}
            onChangeText={typeIncrease}
            onCommit={() => settle({ increaseTarget: '' })}
          />
        )}
        {isGrowing && (
          <InputCell
            title="定投金额达到"
            titleIcon={images.icVqInfo}
            refText={limitTitle}
            onTitleIconPress={() => tip.current?.show({ ...LIMIT_TIP, refBase: limitTitle })}
            value={plan.increaseTarget}
            unit="元不再增长"
            maxLength={8}
            onChangeText={(text) => onChange({ increaseTarget: inputFilter(text) })}
            onCommit={() => settle()}
          />
        )}
      </FieldCard>
      <PopoTip ref={tip} />
    </>
  )
}
const LIMIT_TIP = {
  title: '定投金额达到',
  text: '指的是您可以指定一个最高的定投金额，当增额定投达到该数后，后续每期投资都会按该金额进行投资。',
  width: 300,
  height: 130,
}
