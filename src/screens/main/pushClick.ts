import type { Navigation } from '@/core/navigation'
import type { PushClick } from '@/platform/hostModule'
import { logger } from '@/platform/logger'
import { handlePlannerAction } from '@/web/handlePlannerAction'
import type { PlannerAction } from '@/web/plannerAction'

/** The app's own server sends the action itself; campaigns of the analytics service wrap theirs. */
type PushContent = PlannerAction & { sf_data?: string; customParamsJson?: string }

let last = { text: '', time: Number.NEGATIVE_INFINITY }
const MINUTE = 60_000

/**
 * The host may report one tap twice, by its event and as the pending one. The same notification comes again on another
 * day, and is a tap of its own.
 */
export function handlePushClick(navigation: Navigation, payload: PushClick | null) {
  const text = JSON.stringify(payload)
  const time = Date.now()
  const isSameTap = text === last.text && Math.abs(time - last.time) < MINUTE
  if (isSameTap) return
  last = { text, time }
  if (!payload?.customContent) return
  try {
    handlePlannerAction(navigation, parsePushClick(JSON.parse(payload.customContent)))
  } catch (error) {
    logger('Push', 'unreadable push', error)
  }
}

export function parsePushClick(content: PushContent | null): PlannerAction | null {
  if (!content || Object.keys(content).length === 0) return null
  if (!content.sf_data) return content
  const { sf_link_url: url } = JSON.parse(content.sf_data) as { sf_link_url?: string }
  if (url) return { actionCode: '0', url }
  return content.customParamsJson ? JSON.parse(content.customParamsJson) : null
}
