import { pushTo } from '@/core/navigation'
import type { FundNoticeType } from '@/core/requests/fundArchives'

export const FUND_ARCHIVES = 'FundArchives'

export type FundArchivesRouteParams = {
  fundCode: string
  /** The tab shown first, from "0" (summary) to "4" (dividends). */
  tabType: string
  /** "1" for a fund that the app sells; only then its size is shown. */
  fundSaleFlag: string
  /** The kind of notices shown first. */
  fundNoticeType?: FundNoticeType
}

export const pushToFundArchivesScreen = pushTo<FundArchivesRouteParams>(FUND_ARCHIVES)
