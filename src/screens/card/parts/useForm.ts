import { isEqual } from 'es-toolkit/predicate'
import { useRef, useState } from 'react'
import { act } from '@/core/act'

type SendOptions = { message: string; save: () => Promise<void>; close: () => void; onError?: (error: unknown) => void }

/**
 * What is filled in, and the way to save it. Who leaves the loading box can go on filling in: the form closes only when
 * it has been saved as it stands.
 */
export function useForm<Form extends object>(opened: Form) {
  const [form, setForm] = useState(opened)
  const latest = useRef(form)
  const change = (part: Partial<Form> | ((latest: Form) => Partial<Form>)) => {
    latest.current = { ...latest.current, ...(typeof part === 'function' ? part(latest.current) : part) }
    setForm(latest.current)
  }
  const send = ({ message, save, close, onError }: SendOptions) =>
    act(message, save, () => latest.current === form && close(), { onError })
  return { form, change, send, isChanged: !isEqual(form, opened) }
}
