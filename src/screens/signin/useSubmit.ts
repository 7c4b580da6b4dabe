import { useRef } from 'react'
import { toastError } from '@/core/http/toasts'
import { withAppLoading } from '@/platform/overlay'

/**
 * Carries out what a button asks of the server, under the loading box. A second tap meanwhile does nothing, and a
 * refusal becomes a toast.
 */
export function useSubmit(onError: (error: unknown) => void = toastError) {
  const isRunning = useRef(false)
  return async (work: () => Promise<void>, message = '加载中..') => {
    if (isRunning.current) return
    isRunning.current = true
    await withAppLoading(message, work).catch(onError)
    isRunning.current = false
  }
}
