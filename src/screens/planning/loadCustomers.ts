import type { PageLoad } from '@/components/lists/LoadMoreList'
import { requestExistingCoustomerList } from '@/core/requests/planningCustomers'
import { getUser } from '@/core/session/user'

type Question = { customerTag: '0' | '1' | '2'; queryText: string }

/** Loads the customers of one kind, page by page. */
export const loadCustomers =
  (question: Question) =>
  async ({ pageToLoad, pageSize }: PageLoad) => {
    const { userId } = await getUser()
    const page = { pageNo: String(pageToLoad), pageSize: String(pageSize) }
    return requestExistingCoustomerList({ ...page, ...question, userId })
  }
