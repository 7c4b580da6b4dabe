import type { PageLoad } from '@/components/lists/LoadMoreList'
import { type ExistingCustomerRow, requestExistingCoustomerList } from '@/core/requests/planningCustomers'
import { getUser } from '@/core/session/user'

type Question = { customerTag: '0' | '1' | '2'; queryText: string }

/** Loads the customers of one kind, page by page. */
export const loadCustomers =
  (question: Question) =>
  async ({ pageToLoad, pageSize, onSuccess }: PageLoad<ExistingCustomerRow>) => {
    const { userId } = await getUser()
    const page = { pageNo: String(pageToLoad), pageSize: String(pageSize) }
    onSuccess(await requestExistingCoustomerList({ ...page, ...question, userId }))
  }
