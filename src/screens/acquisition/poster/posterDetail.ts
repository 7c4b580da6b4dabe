import { serverUrl } from '@/components/serverUrl'
import type { PosterReply } from '@/core/requests/posters'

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
