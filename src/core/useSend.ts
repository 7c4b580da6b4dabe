import { useId, useLayoutEffect, useRef } from 'react'
import { type ActOptions, act } from './act'
import { inTurn } from './inTurn'

/** Puts something into a form. */
export type Change<Form> = (form: Form) => Form

/**
 * `act` for forms:
 *
 *     const send = useSend(form)
 *     const save = () => send('保存中..', requestSave, () => closeScreen(navigation))
 *
 * After closing the loading box, the advisor can edit the form while it is being sent. The next press then sends the
 * edited form after the first request has ended. `then` is called only if the form hasn't changed since the press.
 *
 * `subject` is that of `inTurn`. Give it where something else may save or read the same data meanwhile.
 *
 * `uploads` are pictures that are still being uploaded (see `useForm`). The form is sent after them, as it was pressed and
 * with the pictures. This is why `work` receives it as its argument.
 */
export function useSend<Form>(form: Form, subject?: string, uploads: Promise<Change<Form>>[] = []) {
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
    let sent = form
    const save = async () => {
      sent = await withPictures(form, uploads)
      return inTurn(subject ?? id, () => work(sent))
    }
    const goOn = (result: Result) => {
      if (isSame(latest.current, sent)) then?.(result)
    }
    act(uploads.length > 0 ? '上传中..' : message, form, save, goOn, options)
  }
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

async function withPictures<Form>(form: Form, uploads: Promise<Change<Form>>[]) {
  // If one fails, nothing is sent: the form would be saved without its picture.
  const changes = await Promise.all(uploads)
  return changes.reduce((now, change) => change(now), form)
}
