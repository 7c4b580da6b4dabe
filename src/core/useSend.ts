import { delay } from 'es-toolkit/promise/delay'
import { useId, useLayoutEffect, useRef } from 'react'
import { type ActOptions, act } from './act'
import { pictureOnItsWay } from './http/uploadPicture'
import { inTurn } from './inTurn'

/**
 * `act` for forms:
 *
 *     const send = useSend(form)
 *     const save = () => send('保存中..', requestSave, () => closeScreen(navigation))
 *
 * After closing the loading box, the advisor can edit the form while it is being sent. The next press then sends the
 * edited form after the first request has ended. `then` is called only if the form hasn't changed since the press.
 *
 * If a picture of the form is still being uploaded, the form is sent after that, with the picture. This is why `work`
 * receives the form as its argument.
 *
 * `subject` is that of `inTurn`. Give it where something else may save or read the same data meanwhile.
 */
export function useSend<Form>(form: Form, subject?: string) {
  const latest = useRef(form)
  useLayoutEffect(() => {
    latest.current = form
  }, [form])
  const id = useId()

  return <Result>(
    message: string,
    work: (form: Form) => Promise<Result>,
    then?: (result: Result) => void,
    options?: ActOptions,
  ) => {
    const picture = pictureOnItsWay()
    let sent = form
    const save = async () => {
      if (picture) sent = await withPicture(picture, latest)
      return inTurn(subject ?? id, () => work(sent))
    }
    const goOn = (result: Result) => {
      if (isSame(latest.current, sent)) then?.(result)
    }
    act(picture ? '上传中..' : message, form, save, goOn, options)
  }
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/**
 * Returns the form once the picture is in it. The screen needs a moment to draw again after the upload; if it doesn't,
 * because it was closed, the form is returned unchanged.
 */
async function withPicture<Form>(picture: Promise<void>, latest: { current: Form }) {
  await picture
  const before = latest.current
  for (let turn = 0; turn < 20 && isSame(latest.current, before); turn++) await delay(16)
  return latest.current
}
