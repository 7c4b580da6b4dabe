/*
 * Fetches a link, opens it in the web screen and waits for the result, which comes back as a
 * device event rather than as a return value. The isPending flag ties the two halves together.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { act } from '@/core/act'
import type { Navigation } from '@/core/navigation'
import { requestFaceAuth } from '@/core/requests/agreements'
import { deviceEvents } from '@/platform/deviceEvents'
import { nativeToast } from '@/platform/host'
import { pushToWebScreen } from '@/web/webRoute'

/** The message of the page for face recognition; `result` 1 means success. */
type FaceAuthResult = { userId?: string; result?: number | string; msg?: string }

/** Opens the page for face recognition, and calls `onPassed` after a success. */
export function useFaceAuth(navigation: Navigation, onPassed: (userId: string | undefined) => void) {
  // True from opening the page until the first answer, so repeated answers, or ones this hook did
  // not ask for, are ignored.
  const isPending = useRef(false)

  const takeResult = useEffectEvent((answer: FaceAuthResult | null) => {
    if (!isPending.current) return
    isPending.current = false
    // The result may be 1 or '1'; a null answer counts as 0 and so as a failure.
    if (Number(answer?.result ?? 0) === 1) onPassed(answer?.userId)
    else nativeToast(answer?.msg || '认证失败，请稍后重试')
  })
  useEffect(() => {
    const subscription = deviceEvents.on<FaceAuthResult | null>('EQBFaceAuthResult', (answer) => takeResult(answer))
    return () => subscription.remove()
  }, [])

  return () =>
    act(
      '加载中...',
      null,
      requestAuthUrl,
      (uri) => {
        isPending.current = true
        pushToWebScreen(navigation, { uri, title: '' })
      },
      { onError: () => nativeToast('获取认证链接失败') },
    )
}

async function requestAuthUrl() {
  const authUrl = (await requestFaceAuth())?.authUrl
  // A reply without a link is turned into an error, as there is no page to open.
  if (!authUrl) throw new Error('No page for the face')
  return authUrl
}
