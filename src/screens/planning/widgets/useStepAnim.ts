import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import type { StepPage } from './StepAnimContainer'
import { STEP_ANIM_DELAY } from './stepAnimation'

type Pages = RefObject<StepPage | null>[]

type Start = {
  /** How far the questions were answered before: "0" is the first page that asks. Without it the first page shows. */
  currentNode?: string | null
  isReCheck?: boolean
  /** The first page only introduces the questions. */
  showGuid?: boolean
}

/** Leads through pages that stand in the same place. With `manual` none shows before a start is asked for. */
export function useStepAnim(pages: Pages, { manual = false } = {}) {
  const [step, setStep] = useState(0)
  // The pages and the step of now, also for those who hold on to an operation of an earlier drawing.
  const now = useRef({ pages, step })
  useLayoutEffect(() => {
    now.current.pages = pages
  })

  const changeTo = (target: number, isReCheck = false) => {
    const { step: from, pages: all } = now.current
    const [page, next] = [all[from]?.current, all[target]?.current]
    if (target === from || !page || !next) return
    if (target > from) page.invisible()
    else for (const left of isReCheck ? all.slice(target + 1, from + 1) : [all[from]]) left?.current?.gone()
    setTimeout(() => {
      next.visible()
      now.current.step = target
      setStep(target)
    }, STEP_ANIM_DELAY)
  }
  const autoStart = () => now.current.pages[0]?.current?.visible()
  const manualStart = ({ currentNode, isReCheck, showGuid = true }: Start = {}) => {
    if (currentNode) changeTo(Number(currentNode) + (showGuid ? 1 : 0), isReCheck)
    else autoStart()
  }

  const start = useEffectEvent(() => {
    if (!manual) autoStart()
  })
  useEffect(() => start(), [])
  return {
    step,
    autoStart,
    manualStart,
    prevStep: () => changeTo(now.current.step - 1),
    /** From the page that showed when this was drawn: a late answer doesn't lead on from another one. */
    nextStep: () => now.current.step === step && changeTo(step + 1),
  }
}
