import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { Layer } from '@/components/Layer'
import { NETWORK_BUSYNESS, type RequestError } from '@/core/http/errors'
import { GeneratingContainer } from './GeneratingContainer'

/** Opens the result, then calls back, so that the overlay closes when the result is below it. */
type GeneratingCompleted = (onPushCompleted: () => void) => void

export type GeneratingModalHandle = {
  start(): void
  dismiss(): void
  notifyRequestSuccess(result: { onGeneratingCompleted: GeneratingCompleted }): void
  notifyRequestFailed(error: Partial<RequestError>): void
}

type GeneratingModalProps = {
  ref?: Ref<GeneratingModalHandle>
  /** The steps that are ticked off once the plan is there, four at most. */
  texts: string[]
}

const FAILURE_TIME = 2000
/** The time that the result's screen needs to slide in. */
const PUSH_TIME = 800
const GENERATING = '正在生成...'

const holdBackKey = () => {}

/** Covers the questions of a plan while the server makes it. */
export function GeneratingModal({ ref, texts }: GeneratingModalProps) {
  const [isShown, setIsShown] = useState(false)
  const [message, setMessage] = useState(GENERATING)
  const [complete, setComplete] = useState<GeneratingCompleted | null>(null)
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(closing.current), [])

  const dismiss = () => setIsShown(false)
  const dismissAfter = (time: number) => {
    clearTimeout(closing.current)
    closing.current = setTimeout(dismiss, time)
  }
  useImperativeHandle(ref, () => ({
    start() {
      if (isShown) return
      clearTimeout(closing.current)
      Keyboard.dismiss()
      setMessage(GENERATING)
      setComplete(null)
      setIsShown(true)
    },
    dismiss,
    notifyRequestSuccess({ onGeneratingCompleted }) {
      setComplete(() => onGeneratingCompleted)
    },
    notifyRequestFailed(error) {
      setMessage(error.message || error.errorMessage || NETWORK_BUSYNESS)
      dismissAfter(FAILURE_TIME)
    },
  }))

  return (
    <Layer isShown={isShown} level="overlay" onBackKey={holdBackKey}>
      <GeneratingContainer
        texts={texts}
        message={message}
        isGenerated={complete !== null}
        onGeneratingCompleted={() => complete?.(() => dismissAfter(PUSH_TIME))}
      />
    </Layer>
  )
}
