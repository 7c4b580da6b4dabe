import { serverUrl } from '@/components/serverUrl'
import type { PosterReply } from '@/core/requests/posters'

/** A poster made for the advisor; `words` are what to write beside it. */
export type MadePoster = { address: string; name: string; words: string }

export const toMadePoster = ({ POSTER_URL, TEMPLATE_NAME, verbalTrick }: PosterReply, domain: string): MadePoster => ({
  address: serverUrl(POSTER_URL, domain),
  name: TEMPLATE_NAME,
  words: verbalTrick,
})
