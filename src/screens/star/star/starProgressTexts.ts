/*
 * Chooses between two texts by whether the next rating would raise the grade, and writes missing
 * numbers as "--".
 */
import type { StarDetail } from '@/core/requests/starAdvisor'
import { isKeepingGrade, progressPercent } from './starGrade'

/** The advisor's progress, and the reward of the next grade. */
export function progressMessage(starDetail: StarDetail): string {
  const { upgradeProgress, groupSubscribeAwardTarget } = starDetail
  const percent = progressPercent(upgradeProgress)
  if (!isKeepingGrade(starDetail)) {
    return `当前目标已完成${percent}，升星后服务费收入提升${groupSubscribeAwardTarget ?? '--'}%`
  }
  // The raw ratio decides, not the written percentage. A missing ratio counts as 0, so the target
  // is unmet.
  return `保星目标已完成${percent}，${(upgradeProgress ?? 0) >= 1 ? '恭喜达到最高星级！' : '暂未满足保星标准！'}`
}

/** "12.5 / 40" */
export const reachedOfTarget = (reached: number | null, target: number | null) =>
  `${reached ?? '--'} / ${target ?? '--'}`
