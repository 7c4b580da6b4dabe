import { useRef } from 'react'
import { toastError } from '@/core/http/toasts'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'

/**
 * Carries out what a button asks of the server, under the loading box. A second tap meanwhile does nothing, and a
 * refusal becomes a toast.
 */
export function useSubmit() {
  const isRunning = useRef(false)
  return async (work: () => Promise<void>, message = '加载中..') => {
    if (isRunning.current) return
    isRunning.current = true
    showAppLoading({ message })
    try {
      await work()
    } catch (error) {
      toastError(error)
    } finally {
      isRunning.current = false
      dismissAppLoading()
    }
  }
}
