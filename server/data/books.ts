import dayjs from 'dayjs'
import { type Advisor, findAdvisor } from './advisors'
import type { Colleague } from './colleagues'
import { dynamicsOf } from './dynamics'
import { isMoney, isPortfolio, isPrivate } from './friendFacts'
import type { Product } from './products'
import { dice } from './random'
import { state } from './state'
import { isRatedPublic, type Stock, stockOn } from './stockHistory'
import { monthOf, type Period } from './summaries'
import { soldBy } from './weeklyReport'

/** The sales and holdings of everybody in the company, by month and without money-market funds. Amounts are in yuan. */

export type Person = Colleague | Advisor
/** `public` includes the portfolios. */
export type Sales = { portfolios: number; public: number; private: number; buyers: number }

/** The sales of all these people in the month `monthsAgo`. */
export const salesIn = (people: readonly Person[], monthsAgo: number) =>
  people.reduce(
    (sum, person) => {
      const sales = salesOf(person, monthsAgo)
      return {
        portfolios: sum.portfolios + sales.portfolios,
        public: sum.public + sales.public,
        private: sum.private + sales.private,
        buyers: sum.buyers + sales.buyers,
      }
    },
    { portfolios: 0, public: 0, private: 0, buyers: 0 },
  )

/** The holdings of their friends at the end of the month. */
export const stockIn = (people: readonly Person[], monthsAgo: number) =>
  people.reduce(
    (sum, person) => {
      const stock = stockOf(person, monthsAgo)
      return {
        public: sum.public + stock.public,
        private: sum.private + stock.private,
        holders: sum.holders + stock.holders,
      }
    },
    { public: 0, private: 0, holders: 0 },
  )

const periodOf = (monthsAgo: number) => monthOf(dayjs().subtract(monthsAgo, 'month'))

function stockOf(person: Person, monthsAgo: number): Stock {
  const advisor = findAdvisor(person.id)
  return advisor ? stockOn(advisor, Math.max(periodOf(monthsAgo).until, 0)) : bookOf(person)[monthsAgo]!.stock
}

function salesOf(person: Person, monthsAgo: number): Sales {
  const advisor = findAdvisor(person.id)
  if (!advisor) return bookOf(person)[monthsAgo]!.sales
  const key = `${person.id} ${monthsAgo}`
  const sales = readSales.value.get(key) ?? readSalesOf(advisor, periodOf(monthsAgo))
  readSales.value.set(key, sales)
  return sales
}

const readSales = state(() => new Map<string, Sales>())

/** Accounts that can sign in have friends, so their sales follow from the friends' trades. */
function readSalesOf(advisor: Advisor, { from, until }: Period): Sales {
  const purchases = dynamicsOf(advisor).filter(
    ({ trade }) =>
      trade.daysAgo <= from && trade.daysAgo >= until && trade.kind !== 'redeem' && !isMoney(trade.product),
  )
  const total = (fits: (product: Product) => boolean) =>
    purchases.filter(({ trade }) => fits(trade.product)).reduce((sum, { trade }) => sum + trade.amount, 0)
  return {
    portfolios: total(isPortfolio),
    public: total(isRatedPublic),
    private: total(isPrivate),
    buyers: new Set(purchases.map(({ friend }) => friend)).size,
  }
}

type MonthBook = { sales: Sales; stock: Stock }
export const KNOWN_MONTHS = 36
const books = state(() => new Map<string, MonthBook[]>())

/**
 * The sales of other colleagues follow from the rankings, and their friends keep the funds for some months. The running
 * month comes first.
 */
function bookOf(colleague: Colleague): MonthBook[] {
  const known = books.value.get(colleague.id)
  if (known) return known
  const chance = dice(`book of ${colleague.id}`)
  const privateShare = chance.happens(0.4) ? 0 : chance.next() * 0.4
  const portfolioShare = 0.2 + chance.next() * 0.5
  const leaving = 0.04 * 20 ** chance.next()
  const perFriend = chance.amount(40_000, 400_000)
  let held = chance.amount(500_000, 30_000_000)
  const book: MonthBook[] = []
  for (let monthsAgo = KNOWN_MONTHS - 1; monthsAgo >= 0; monthsAgo--) {
    const sold = soldBy(colleague, periodOf(monthsAgo))
    held = held * (1 - leaving) + sold
    const [publicly, privately] = [1 - privateShare, privateShare]
    book[monthsAgo] = {
      sales: {
        portfolios: sold * publicly * portfolioShare,
        public: sold * publicly,
        private: sold * privately,
        buyers: Math.ceil(sold / perFriend / 2),
      },
      stock: { public: held * publicly, private: held * privately, holders: Math.ceil(held / perFriend) },
    }
  }
  books.value.set(colleague.id, book)
  return book
}
