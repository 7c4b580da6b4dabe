import type { Figure } from '@/platform/money'
import { readFigure } from '@/platform/money'
import type { PagedRows } from '../query/queryClient'
import { type Page, requestData, toPage } from './requestData'

/** `valueDate` is the day in milliseconds. */
export type PrivateNavPoint = { valueDate: number; netValue: number }
/** `isListed`: the reply had a list, be it an empty one. */
export type PrivateNavPage = Page<PrivateNavPoint> & { isListed: boolean }

/**
 * A private fund's net values, the newest first. `dateFalg`: the last month "1", three months "2", six months "3", year
 * "4", or all "5"; `navType`: "1" of one unit, "2" with what was paid out. Without a page all rows come at once.
 */
export async function requestPrivateProductPerformance(params: {
  productId: string
  dateFalg: string
  navType?: string
  PAGE_NO?: string
  PAGE_SIZE?: string
}): Promise<PrivateNavPage> {
  const reply = await requestData<PagedRows<{ valueDate?: Figure; netValue?: Figure }>>(
    '/fund/onlinePriFund/queryPerformance',
    params,
  )
  const { total, rows } = toPage(reply, ({ valueDate, netValue }) => ({
    valueDate: readFigure(valueDate),
    netValue: readFigure(netValue),
  }))
  return {
    total,
    rows: rows.filter((row): row is PrivateNavPoint => row.valueDate !== null && row.netValue !== null),
    isListed: Array.isArray(reply?.rows),
  }
}
