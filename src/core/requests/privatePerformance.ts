import { figure, paged, record, requestData } from './requestData'

const readDay = record({
  /** In milliseconds. */
  valueDate: figure,
  netValue: figure,
})
export type PrivateNavRow = ReturnType<typeof readDay>

/** A net value that can be drawn. */
export type PrivateNavPoint = { valueDate: number; netValue: number }
export const toNavPoints = (rows: PrivateNavRow[]) =>
  rows.filter((row): row is PrivateNavPoint => row.valueDate !== null && row.netValue !== null)

/** A private fund's net values, the newest first. Without a page all rows come at once. */
export async function requestPrivateProductPerformance(params: {
  productId: string
  /** The last month "1", three months "2", six months "3", year "4", or all "5". */
  dateFalg: string
  /** "1" the value of a unit, "2" with the payouts. */
  navType?: string
  PAGE_NO?: string
  PAGE_SIZE?: string
}) {
  const reply = await requestData<{ rows?: unknown }>('/fund/onlinePriFund/queryPerformance', params)
  return {
    ...paged(readDay)(reply),
    /** The reply had a list, be it an empty one. */
    isListed: Array.isArray(reply?.rows),
  }
}
