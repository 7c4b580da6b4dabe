import { delay } from 'es-toolkit/promise/delay'
import { useId, useLayoutEffect, useRef } from 'react'
import { type ActOptions, act } from './act'
import { pictureOnItsWay } from './http/uploadPicture'
import { inTurn } from './inTurn'

/**
 * `act` for what is filled in:
 *
 *     const send = useSend(form)
 *     const save = () => send('保存中..', requestSave, () => closeScreen(navigation))
 *
 * Whoever leaves the loading box can go on filling in. The next press sends the form as it then stands, after what is on
 * its way, and it leads on only when nothing has been changed since. A picture that is still going up is waited for and
 * saved with the rest, which is why `work` takes the form from its argument.
 *
 * `subject` names what is saved, as for `inTurn`, where something else may save or read it meanwhile.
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

/** The form after the picture has come and the screen has been drawn with it; one that was closed stays as it was. */
async function withPicture<Form>(picture: Promise<void>, latest: { current: Form }) {
  await picture
  const before = latest.current
  for (let turn = 0; turn < 20 && isSame(latest.current, before); turn++) await delay(16)
  return latest.current
}
