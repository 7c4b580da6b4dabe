import { isEqual } from 'es-toolkit/predicate'
import { use } from 'react'
import { useStore } from 'react-redux'
import type { Action } from 'redux'
import { act } from '@/core/act'
import { inTurn } from '@/core/inTurn'
import type { KycSettingDetail, KycSettingStep } from '@/core/requests/kyc'
import { useRootSelector } from '@/core/store/hooks'
import type { RootState } from '@/core/store/rootReducer'
import { OrderContext } from './Answers'
import { takeIds } from './savedIds'
import { answersOf, saveStep } from './saveStep'

type KycSlices = Pick<
  RootState,
  | 'familyMembersByOrderId'
  | 'familyBudgetsByOrderId'
  | 'customerAssetsDebtById'
  | 'membersInsurance'
  | 'membersEducation'
  | 'membersPension'
  | 'targetPlans'
  | 'planPriorities'
>
type AnswersIn = {
  [slice in keyof KycSlices]: KycSlices[slice] extends Record<string, infer Answers> ? Answers : never
}

type Saving<Answers> = {
  toStep: (answers: Answers | undefined) => KycSettingStep
  /** The answers as the server keeps them, if it says so. */
  savedIn: (reply: KycSettingDetail) => Answers | undefined
  /** Goes on to the next page. */
  next: () => void
}

/**
 * One part of an order's answers, which outlasts the app's run. `change` is given it as it is at that moment: leaving
 * one field and entering the next may change two rows before the page is drawn again.
 *
 * `save` sends the answers and goes on from the page. Answers corrected meanwhile stay, get the ids under which the
 * server has saved them, and wait for the next press.
 */
export function useAnswers<Slice extends keyof KycSlices>(
  slice: Slice,
  orderId: string,
  set: (orderId: string, answers: AnswersIn[Slice]) => Action,
) {
  type Answers = AnswersIn[Slice]
  const { customerId } = use(OrderContext)
  const store = useStore<RootState>()
  const select = (state: RootState) => (state[slice] as Record<string, Answers | undefined>)[orderId]
  const read = () => select(store.getState())
  const answers = useRootSelector(select)
  const change = (update: (now: Answers | undefined) => Answers) => void store.dispatch(set(orderId, update(read())))

  const save = ({ toStep, savedIn, next }: Saving<Answers>) => {
    const send = async () => {
      const sent = takeIds(answers, read())
      const saved = savedIn(await saveStep(toStep(sent)))
      const isCorrected = !isEqual(read(), sent)
      if (saved) change((now) => (isCorrected && now ? takeIds(now, saved) : saved))
      return !isCorrected
    }
    act(
      '加载中...',
      toStep(answers),
      () => inTurn(answersOf(customerId), send),
      (isDone) => isDone && next(),
    )
  }
  return { answers, change, save }
}
