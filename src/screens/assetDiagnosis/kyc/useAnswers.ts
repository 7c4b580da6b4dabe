import { useStore } from 'react-redux'
import type { Action } from 'redux'
import { useRootSelector } from '@/core/store/hooks'
import type { RootState } from '@/core/store/rootReducer'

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

/**
 * One part of an order's answers, which outlasts the app's run. `change` is given it as it is at that moment: leaving
 * one field and entering the next may change two rows before the page is drawn again. `keep` takes over what
 * the server made of the answers, if it says so and they still are what was sent; else it gives false.
 */
export function useAnswers<Slice extends keyof KycSlices>(
  slice: Slice,
  orderId: string,
  set: (orderId: string, answers: AnswersIn[Slice]) => Action,
) {
  type Answers = AnswersIn[Slice]
  const store = useStore<RootState>()
  const read = (state: RootState) => (state[slice] as Record<string, Answers | undefined>)[orderId]
  const answers = useRootSelector(read)
  const change = (update: (now: Answers | undefined) => Answers) =>
    void store.dispatch(set(orderId, update(read(store.getState()))))
  const keep = (kept: Answers | undefined) => {
    if (JSON.stringify(read(store.getState())) !== JSON.stringify(answers)) return false
    if (kept) change(() => kept)
    return true
  }
  return { answers, change, keep }
}
