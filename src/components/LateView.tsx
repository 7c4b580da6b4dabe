import { type ComponentType, type ReactElement, useEffect, useState } from 'react'
import { logger } from '@/platform/logger'
import { StatefulContainer } from './lists/StatefulContainer'

export type LateCode<Props> = {
  /** The component; undefined until its code has been loaded. */
  component?: ComponentType<Props>
  load(): Promise<ComponentType<Props>>
}

export function lateCode<Props>(load: () => Promise<ComponentType<Props>>): LateCode<Props> {
  return {
    async load() {
      this.component ??= await load()
      return this.component
    },
  }
}

type LateViewProps<Props> = {
  code: LateCode<Props>
  props: Props
  /** For a whole screen: draws the frame around the spinner or the error while the code isn't there. */
  frame?: (notice: ReactElement) => ReactElement
}

/** A component whose code is loaded when it is first shown, so that the screen around it opens sooner. */
export function LateView<Props extends object>({ code, props, frame }: LateViewProps<Props>) {
  const [Component, setComponent] = useState(() => code.component)
  const [tries, setTries] = useState(1)
  const [failedTry, setFailedTry] = useState(0)
  const [isSlow, setIsSlow] = useState(false)
  useEffect(() => {
    code.load().then(
      (component) => setComponent(() => component),
      (error) => {
        logger('LateView', 'code did not arrive', error)
        setFailedTry(tries)
      },
    )
  }, [code, tries])

  useEffect(() => {
    if (Component) return
    const timer = setTimeout(() => setIsSlow(true), PATIENCE)
    return () => clearTimeout(timer)
  }, [Component])

  if (Component) return <Component {...props} />
  const isLoading = failedTry < tries
  if (isLoading && !(isSlow && frame)) return null
  const notice = <StatefulContainer type={isLoading ? 'loading' : 'error'} onErrorPress={() => setTries(tries + 1)} />
  return frame ? frame(notice) : notice
}

/** In milliseconds. A spinner that appeared earlier would often only flicker. */
const PATIENCE = 400
