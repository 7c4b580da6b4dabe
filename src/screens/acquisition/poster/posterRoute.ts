import { pushTo } from '@/core/navigation'

export const POSTER = 'Poster'
export const POSTER_DETAIL = 'PosterDetail'
export const FULL_POSTER = 'FullPoster'
export const pushToPosterScreen = pushTo(POSTER)

/** The posters of a tag, or of all tags if it is empty. The first one shown is at `currentIndex`. */
export type PosterDetailParams = { TAG_ID: string; secondTagId?: string; total: number; currentIndex: number }

export const pushToPosterDetailScreen = pushTo<PosterDetailParams>(POSTER_DETAIL)

export type FullPosterParams = { posterUrl: string }

export const pushToFullPosterScreen = pushTo<FullPosterParams>(FULL_POSTER)
