import { type RefObject, useRef } from 'react'
import { toastError } from '@/core/http/toasts'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'

type Work = () => Promise<void>

/**
 * Carries out what a button asks of the server, under the loading box. A second tap meanwhile does nothing, and a
 * refusal becomes a toast.
 */
export function useSubmit(onError: (error: unknown) => void = toastError) {
  const isRunning = useRef(false)
  return (work: Work, message = '加载中..') => runOnce(isRunning, work, message, onError)
}

async function runOnce(isRunning: RefObject<boolean>, work: Work, message: string, onError: (error: unknown) => void) {
  if (isRunning.current) return
  isRunning.current = true
  showAppLoading({ message })
  try {
    await work()
  } catch (error) {
    onError(error)
  } finally {
    isRunning.current = false
    dismissAppLoading()
  }
}
