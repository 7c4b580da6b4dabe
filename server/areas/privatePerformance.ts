/*
 * Finds the requested product, takes its weekly prices over the chosen period and returns them in
 * whole, or as one page if the app sends PAGE_SIZE.
 */
import { type Area, ok, page, refuse } from '../area'
import { daysAgo } from '../data/days'
import { accumulated } from '../data/fundResults'
import { findProduct, weeklyPrices } from '../data/products'

/** The number of days for each code that the app sends. */
const periods: Record<string, number> = { '1': 30, '2': 91, '3': 182, '4': 365 }

/** The net values of private funds. */
export const area: Area = {
  rest: {
    '/fund/onlinePriFund/queryPerformance': (call) => {
      const { productId, dateFalg = '', navType, PAGE_SIZE } = call.params
      const product = findProduct(productId) ?? refuse('未找到该产品')
      const days = weeklyPrices(product, periods[dateFalg])
      // A navType of "2" selects the accumulated value. Other values, or none, leave the plain net
      // value of that day.
      const rows = days.map((day) => ({
        valueDate: daysAgo(day.daysAgo).valueOf(),
        netValue: navType === '2' ? accumulated(product, day) : day.netValue,
      }))
      return ok(PAGE_SIZE ? page(call, rows) : { total: rows.length, rows })
    },
  },
}
