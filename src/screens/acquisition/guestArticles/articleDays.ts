import type { AcquisitionArticle } from '@/core/requests/guestArticles'

/** An article, or the day above a group of them. */
export type ArticleEntry = string | AcquisitionArticle

/** Puts all articles of a day together, even if they came on different pages. */
export function dataTransformer(articles: AcquisitionArticle[]): ArticleEntry[] {
  const days = new Map<string, AcquisitionArticle[]>()
  for (const article of articles) {
    const { articleCtime: day } = article
    days.set(day, [...(days.get(day) ?? []), article])
  }
  return [...days].flatMap(([day, written]) => [day, ...written])
}

export const stickyHeaderIndicesGenerater = (entries: ArticleEntry[]) =>
  entries.flatMap((entry, index) => (typeof entry === 'string' ? [index] : []))
