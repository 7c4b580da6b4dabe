import { serverUrl } from '@/components/serverUrl'
import { AppEvents, EventBus } from '@/core/appEvents'
import type { PosterReply } from '@/core/requests/posters'
import { createSharedState } from '@/core/sharedState'

/** A poster with the advisor's name on it; `verbalTrick` is a text to send with it. */
export type PosterDetail = { posterUrl: string; templateName: string; verbalTrick: string }

export const toPosterDetail = (
  { POSTER_URL, TEMPLATE_NAME, verbalTrick }: PosterReply,
  domain: string,
): PosterDetail => ({
  posterUrl: serverUrl(POSTER_URL, domain),
  templateName: TEMPLATE_NAME,
  verbalTrick,
})

/**
 * The posters that the server has made, by their place in the library. They are shown at once when they are opened
 * again, until the library loads anew: each poster that the company adds moves the others.
 */
export const madePosters = createSharedState<Record<string, PosterReply>>({})
// Posters show the advisor's card.
EventBus.on(AppEvents.OnEditPersonalInfo, () => madePosters.set({}))
