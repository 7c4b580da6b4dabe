import type { RingItem } from '@/components/charts/ringArcs'
import type { StarDetail } from '@/core/requests/starAdvisor'
import { numCount } from '@/platform/money'
import { images } from '@/res'

/** By the grade's code. Badges are drawn 19 high. */
const grades = {
  '1': { name: '财富顾问', source: images.icCfgwLevelVip0, width: 71 },
  '2': { name: '一星财富顾问', source: images.icCfgwLevelVip1, width: 94 },
  '3': { name: '二星财富顾问', source: images.icCfgwLevelVip2, width: 94 },
  '4': { name: '三星财富顾问', source: images.icCfgwLevelVip3, width: 94 },
  '5': { name: '四星财富顾问', source: images.icCfgwLevelVip4, width: 94 },
  '6': { name: '五星财富顾问', source: images.icCfgwLevelVip5, width: 94 },
}

const gradeOf = (grade: string | undefined) => grades[grade as keyof typeof grades] ?? grades['1']

export const getStarWealthName = (grade: string | undefined) => gradeOf(grade).name

export function generateCurrentStarVipIcon(grade: string | undefined) {
  const { source, width } = gradeOf(grade)
  return { source, width }
}

/** The grades' pictures, from the lowest to the highest. */
export const BANNER_CONFIG = {
  vip0: { grade: '1', imagePath: images.icCfgwLevelVip0Bg },
  vip1: { grade: '2', imagePath: images.icCfgwLevelVip1Bg },
  vip2: { grade: '3', imagePath: images.icCfgwLevelVip2Bg },
  vip3: { grade: '4', imagePath: images.icCfgwLevelVip3Bg },
  vip4: { grade: '5', imagePath: images.icCfgwLevelVip4Bg },
  vip5: { grade: '6', imagePath: images.icCfgwLevelVip5Bg },
}

/** The next rating is about the grade that the advisor has, not about a higher one. */
export const isKeepingGrade = ({ currentStar, nextStar }: Pick<StarDetail, 'currentStar' | 'nextStar'>) =>
  Number(nextStar) <= Number(currentStar)

/** A ratio as the star programme writes it: "0.00%" stands for nothing, and "100%" for a target that is really met. */
export function progressPercent(ratio: number | null | undefined): string {
  if (!ratio) return '0.00%'
  return `${Math.min(Math.floor(numCount(ratio, 10_000, '*')) / 100, 100)}%`
}

const conditions = ['stockCustomerNumProgress', 'stockScaleProgress', 'fundQualificationCertificateProgress'] as const

/** The met part of a condition as slices of a ring: 0 stock friends, 1 stock scale, 2 certificate. */
export function generateStockItems(index: 0 | 1 | 2, starDetail: StarDetail): RingItem[] {
  const met = Math.min(Math.max(starDetail[conditions[index]] ?? 0, 0), 1)
  return [
    { value: met, color: '#968366' },
    { value: 1 - met, color: '#1E2236' },
  ]
}
