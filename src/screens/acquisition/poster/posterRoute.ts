import { type Navigation, pushToScreen } from '@/core/navigation'

export const POSTER = 'Poster'
export const POSTER_DETAIL = 'PosterDetail'
export const FULL_POSTER = 'FullPoster'

export function pushToPosterScreen(navigation: Navigation) {
  pushToScreen(navigation, POSTER)
}

/** The posters of a tag, or of all without one, and the place of the one to begin with. */
export type PosterDetailParams = { TAG_ID: string; secondTagId?: string; total: number; currentIndex: number }

export function pushToPosterDetailScreen(navigation: Navigation, params: PosterDetailParams) {
  pushToScreen(navigation, POSTER_DETAIL, params)
}

export type FullPosterParams = { posterUrl: string }

export function pushToFullPosterScreen(navigation: Navigation, params: FullPosterParams) {
  pushToScreen(navigation, FULL_POSTER, params)
}
