import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import type { StepPage } from './StepAnimContainer'
import { STEP_ANIM_DELAY } from './stepAnimation'

type Pages = RefObject<StepPage | null>[]

type Start = {
  /** The last answered page; "0" leads to the first page with questions. Without it the first page shows. */
  currentNode?: string | null
  isReCheck?: boolean
  /** The first page only introduces the questions. */
  showGuid?: boolean
}

/** Leads through pages of which one shows at a time. With `manual` none shows before `manualStart`. */
export function useStepAnim(pages: Pages, { manual = false } = {}) {
  const [step, setStep] = useState(0)
  // The present pages and step, for functions that were kept from an earlier render.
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
    /** Does nothing if another page shows by now, so that a late reply doesn't skip one. */
    nextStep: () => now.current.step === step && changeTo(step + 1),
  }
}
