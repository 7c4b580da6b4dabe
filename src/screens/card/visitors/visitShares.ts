import { NewspaperType } from '@/core/requests/clues'
import type { VisitTypeCount } from '@/core/requests/visitors'

export type VisitShare = { label: string; value: number; color: string }

const { MorningPaper, WeekPaper, PartnerArticle } = NewspaperType
/** Material that is no longer passed on. */
const bygone: number[] = [MorningPaper, WeekPaper, PartnerArticle]

const { SecurityPlan, EducationPlan, PensionPlan, FreedomPlan } = NewspaperType
const plans: number[] = [SecurityPlan, EducationPlan, PensionPlan, FreedomPlan]

const labels: Record<number, string> = {
  [NewspaperType.SharedArticle]: '分享助手',
  [NewspaperType.PersonalCard]: '个人名片',
  [NewspaperType.PartnerPaper]: 'Tavric早报',
  [NewspaperType.FamilyPlan]: '产品库',
  [NewspaperType.DailyPaper]: 'Tavric早报',
  [NewspaperType.OtherDailyPaper]: 'Tavric早报',
  [NewspaperType.Video]: '短视频',
  [NewspaperType.Article]: 'Tavric文章',
  [NewspaperType.Live]: '直播',
}

const palette = ['#1FC5A2', '#1DA5FC', '#21CF57', '#FD643F', '#C59A42', '#F1C128', '#0288D1', '#8A6FE8', '#A3B94E']

/** What friends opened, by kind. All plans count as one. */
export function visitShares(visits: VisitTypeCount[]): VisitShare[] {
  const shown = visits.filter(({ type }) => !bygone.includes(type) && !plans.includes(type))
  const planVisits = totalOf(visits.filter(({ type }) => plans.includes(type)))
  const shares = shown.map(({ type, count }) => ({ label: labels[type] ?? '其他', value: count }))
  if (planVisits > 0) shares.push({ label: 'Miravo统计', value: planVisits })
  return shares.map((share, index) => ({ ...share, color: palette[index % palette.length]! }))
}

const totalOf = (visits: VisitTypeCount[]) => visits.reduce((sum, { count }) => sum + count, 0)
