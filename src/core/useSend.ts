import { useLayoutEffect, useRef, useState } from 'react'
import { type ActOptions, act } from './act'
import { inTurn } from './inTurn'

/**
 * `act` for what is filled in:
 *
 *     const send = useSend(form)
 *     const save = () => send('保存中..', () => requestSave(form), () => closeScreen(navigation))
 *
 * Whoever leaves the loading box can go on filling in. The next press sends the form as it then stands, after what is on
 * its way, and it leads on only when nothing has been changed since the press.
 */
export function useSend(form: unknown) {
  const contents = JSON.stringify(form)
  const latest = useRef(contents)
  useLayoutEffect(() => {
    latest.current = contents
  }, [contents])
  const [send] = useState(inTurn)
  return <Result>(
    message: string,
    work: () => Promise<Result>,
    then?: (result: Result) => void,
    options?: ActOptions,
  ) => {
    const goOn = (result: Result) => {
      if (latest.current === contents) then?.(result)
    }
    act(message, () => send(work), goOn, { about: contents, ...options })
  }
}
