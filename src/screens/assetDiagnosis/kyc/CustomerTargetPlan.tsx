import { LinearGradient } from 'expo-linear-gradient'
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { TargetPlan } from '@/core/store/slices/kycAnswers'
import { setTargetPlansById } from '@/core/store/slices/targetPlans'
import { nativeToast } from '@/platform/host'
import { colors, dimensions } from '@/res'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { useWheel } from '@/screens/planning/widgets/useWheel'
import { Answers, useIsEditable } from './Answers'
import type { KycPageProps } from './kycPages'
import { NextButton } from './NextButton'
import { TargetPlanView } from './TargetPlanView'
import { hasFinished, sentTargets, targetName, targetTypes, withType } from './targets'
import { useAnswers } from './useAnswers'

/** The purchases and wishes that the family plans for. */
export function CustomerTargetPlan({ orderId, onNextStepPress }: KycPageProps) {
  const { answers: kept = [], change, save } = useAnswers('targetPlans', orderId, setTargetPlansById)
  const isEditable = useIsEditable()
  const { pick, wheel } = useWheel()
  /** "否" hides the plans. They are only given up when that has been saved. */
  const [isRefused, setIsRefused] = useState(false)
  /** The present answer, for a save that ends after it has changed. */
  const latest = useRef(isRefused)
  const plans = isRefused ? [] : kept
  const isWanted = plans.length > 0

  const add = () => change((now = []) => [...now, {}])
  const edit = (index: number, update: (plan: TargetPlan) => TargetPlan) =>
    change((now = []) => now.map((plan, place) => (place === index ? update(plan) : plan)))
  const answer = (isNo: boolean) => {
    latest.current = isNo
    setIsRefused(isNo)
  }
  const want = () => {
    answer(false)
    change((now = []) => (now.length > 0 ? now : [{}]))
  }
  const nextStep = () => {
    if (isWanted && !hasFinished(plans)) return nativeToast('请填写目标计划信息')
    save({
      toStep: (now = []) => ({ step: '8', orderId, targetPlans: JSON.stringify(isRefused ? [] : sentTargets(now)) }),
      // A "是" pressed meanwhile keeps the plans.
      savedIn: (reply) => (isRefused ? (latest.current ? [] : undefined) : reply.targetPlans),
      next: () => latest.current === isRefused && onNextStepPress(),
    })
  }
  return (
    <>
      <QuestionPage title="是否需要制定目标计划">
        <Answers style={styles.answers}>
          <Pill text="是" isChosen={isWanted} onPress={want} />
          <Pill text="否" isChosen={isRefused} onPress={() => answer(true)} />
        </Answers>
        <Answers>
          {plans.map((plan, index) => (
            <TargetPlanView
              key={index}
              index={index}
              targetPlan={plan}
              onTargetTypePress={() =>
                pick({
                  data: targetTypes,
                  selected: targetName(plan),
                  onPick: (_text, type) => edit(index, (now) => withType(now, type)),
                })
              }
              onTargetPlanChange={(part) => edit(index, (now) => ({ ...now, ...part }))}
              onDeletePlan={() => change((now = []) => now.toSpliced(index, 1))}
            />
          ))}
          {isEditable && (plans.length > 1 || plans[0]?.targetType) && (
            <KQCard style={styles.add}>
              <KQTouchableOpacity activeOpacity={0.6} style={styles.addButton} onPress={add}>
                <Text style={styles.addText}>+添加其他目标</Text>
              </KQTouchableOpacity>
            </KQCard>
          )}
        </Answers>
        <NextButton onSkip={onNextStepPress} onSave={nextStep} />
      </QuestionPage>
      {wheel}
    </>
  )
}

const Pill = ({ text, isChosen, onPress }: { text: string; isChosen: boolean; onPress: () => void }) => (
  <KQTouchableOpacity
    accessibilityState={{ selected: isChosen }}
    aria-pressed={isChosen}
    activeOpacity={0.8}
    style={styles.pill}
    onPress={onPress}
  >
    {isChosen && <LinearGradient colors={CHOSEN} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />}
    <Text style={[styles.pillText, isChosen && styles.chosenText]}>{text}</Text>
  </KQTouchableOpacity>
)

const CHOSEN = ['#5882D6', '#5F6FEE'] as const
const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

const styles = StyleSheet.create({
  answers: { flexDirection: 'row', gap: 12, marginHorizontal: dimensions.h },
  pill: {
    flex: 1,
    height: 44,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 22,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  pillText: { fontSize: 16, color: '#5E70EE' },
  chosenText: { color: colors.white },
  add: { marginTop: 12 },
  addButton: { height: 52, justifyContent: 'center', alignItems: 'center' },
  addText: { fontSize: 16, color: colors.primaryBlue },
})
