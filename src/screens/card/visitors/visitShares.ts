/*
 * Turns raw counts per content type into labelled, coloured shares, and sums the visits for the
 * total. The shares and the total filter the types by separate rules.
 */
import { materials, NewspaperType } from '@/core/requests/materials'
import type { VisitTypeCount } from '@/core/requests/visitors'

export type VisitShare = { label: string; value: number; color: string }

const { MorningPaper, WeekPaper, PartnerArticle } = NewspaperType
/** Kinds that are no longer shared. Their visits don't count in the total. */
const bygone: number[] = [MorningPaper, WeekPaper, PartnerArticle]

const { SecurityPlan, EducationPlan, PensionPlan, FreedomPlan } = NewspaperType
const plans: number[] = [SecurityPlan, EducationPlan, PensionPlan, FreedomPlan]

/**
 * Colours go by position and start over after nine, so a tenth share gets the first one again.
 */
const palette = ['#1FC5A2', '#1DA5FC', '#21CF57', '#FD643F', '#C59A42', '#F1C128', '#0288D1', '#8A6FE8', '#A3B94E']

/** The visits by kind of content. All plans count as one kind. */
export function visitShares(visits: VisitTypeCount[]): VisitShare[] {
  // With 3 visits for SecurityPlan and 4 for PensionPlan, neither gets its own share; one entry of
  // 7 is added at the end.
  const shown = visits.filter(({ type }) => type !== WeekPaper && !plans.includes(type))
  const planVisits = totalOf(visits.filter(({ type }) => plans.includes(type)))
  const shares = shown.map(({ type, count }) => ({ label: labelOf(type), value: count }))
  if (planVisits > 0) shares.push({ label: 'Miravo统计', value: planVisits })
  return shares.map((share, index) => ({ ...share, color: palette[index % palette.length]! }))
}

const labelOf = (type: number) => materials[type]?.visits ?? materials[type]?.name ?? '其他'

/**
 * Plans are counted here; an empty list gives 0.
 */
export const visitTotal = (visits: VisitTypeCount[]) => totalOf(visits.filter(({ type }) => !bygone.includes(type)))

const totalOf = (visits: VisitTypeCount[]) => visits.reduce((sum, { count }) => sum + count, 0)
