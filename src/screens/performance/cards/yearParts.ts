import type { RingItem } from '@/components/charts/ringArcs'
import type { YearAchievement } from '@/core/requests/performance'

export type YearPart = RingItem & { name: string }

/** Friends' new investments by kind. Private funds are left out if there are none, as many advisors don't sell them. */
export function yearParts(achievement: YearAchievement): YearPart[] {
  const { publicHjInvestAmount, publicFhjInvestAmount, privateInvestAmount } = achievement
  const parts = [
    { name: '公募货基', color: '#D98115', value: publicHjInvestAmount ?? 0 },
    { name: '公募非货基', color: '#06A4FF', value: publicFhjInvestAmount ?? 0 },
  ]
  const inPrivate = privateInvestAmount ?? 0
  return inPrivate > 0 ? [...parts, { name: '私募', color: '#00C5A2', value: inPrivate }] : parts
}
