import type { StarDetail } from '@/core/requests/starAdvisor'

/** The next rating is about the grade that the advisor has, not about a higher one. */
export const isKeepingGrade = ({ currentStar, nextStar }: Pick<StarDetail, 'currentStar' | 'nextStar'>) =>
  Number(nextStar) <= Number(currentStar)
