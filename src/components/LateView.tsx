import { type ComponentType, type ReactElement, useEffect, useState } from 'react'
import { logger } from '@/platform/logger'
import { StatefulContainer } from './StatefulContainer'

export type LateCode<Props> = {
  /** The component, once its code has arrived. */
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
  /** Puts a frame around the notice that the code did not arrive. */
  frameError?: (notice: ReactElement) => ReactElement
}

/** A component whose code arrives when it is first shown, so that whatever holds it opens sooner. */
export function LateView<Props extends object>({ code, props, frameError }: LateViewProps<Props>) {
  const [Component, setComponent] = useState(() => code.component)
  const [tries, setTries] = useState(1)
  const [failedTry, setFailedTry] = useState(0)
  useEffect(() => {
    code.load().then(
      (component) => setComponent(() => component),
      (error) => {
        logger('LateView', 'code did not arrive', error)
        setFailedTry(tries)
      },
    )
  }, [code, tries])

  if (Component) return <Component {...props} />
  if (failedTry < tries) return null
  const notice = <StatefulContainer type="error" onErrorPress={() => setTries(tries + 1)} />
  return frameError ? frameError(notice) : notice
}
