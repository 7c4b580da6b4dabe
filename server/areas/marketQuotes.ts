/*
 * Imitates two text services for market indices and lists the latest values of the company's
 * portfolios. A request names codes, a table assigns each code an index and a way of writing it,
 * and answer joins the resulting lines into one text. All the writers start from quote, so the
 * same index has the same figures in either service.
 */
import { type Area, anyone, file, ok } from '../area'
import { marketIndices, quote } from '../data/marketIndices'
import { navHistory, type Product, portfolios, type Series } from '../data/products'

const { shanghai, shenzhen, growthBoard, largeCaps, hongKong, dowJones, nasdaq } = marketIndices

type MarketIndex = (typeof marketIndices)[keyof typeof marketIndices]
/**
 * Writes the text between the quotation marks. Readers find the values by position, so their order
 * and number must stay as they are.
 */
type Line = (index: MarketIndex) => string
type Lines = Record<string, [MarketIndex, Line]>

const short: Line = (index) => {
  const { point, price, ratio } = quote(index)
  return [index.name, point, price, ratio, '3120456', '41208830'].join()
}
const full: Line = (index) => {
  const { point, close, date, time } = quote(index)
  // The closing value and the current point fill several positions, as quote supplies no other
  // prices here.
  return [index.name, close, close, point, point, close, date, time, '00'].join()
}
const fromHongKong: Line = (index) => {
  const { point, price, ratio, close, date, time } = quote(index)
  // This form starts with the code and has slashes in the date: 2000-01-31 becomes 2000/01/31.
  return [
    index.code,
    index.name,
    close,
    close,
    point,
    close,
    point,
    price,
    ratio,
    date.replaceAll('-', '/'),
    time,
  ].join()
}
const fromNewYork: Line = (index) => {
  const { point, price, ratio, date, time } = quote(index)
  // Here the ratio comes before the time, and the change in price is last.
  return [index.name, point, ratio, `${date} ${time}`, price].join()
}
/**
 * The same index can appear under two codes: `s_sh000001` gives the short line and `sh000001` the
 * full one.
 */
const firstService: Lines = {
  s_sh000001: [shanghai, short],
  s_sz399001: [shenzhen, short],
  s_sz399006: [growthBoard, short],
  s_sh000300: [largeCaps, short],
  sh000001: [shanghai, full],
  sz399001: [shenzhen, full],
  sz399006: [growthBoard, full],
  sh000300: [largeCaps, full],
  rt_hkHSI: [hongKong, fromHongKong],
  gb_dji: [dowJones, fromNewYork],
}

const brief: Line = (index) => {
  const { point, price, ratio } = quote(index)
  return ['1', index.name, index.code, point, price, ratio].join('~')
}
const long: Line = (index) => {
  const { point, price, ratio } = quote(index)
  // Four values and 27 empty ones put the price change at index 31 and the ratio at index 32.
  return ['100', index.name, index.code, point, ...Array(27).fill(''), price, ratio].join('~')
}
const otherService: Lines = {
  s_sh000300: [largeCaps, brief],
  s_sz399001: [shenzhen, brief],
  s_sz399006: [growthBoard, brief],
  r_hkHSI: [hongKong, long],
  s_usDJI: [dowJones, brief],
  s_usIXIC: [nasdaq, brief],
}

/** One line for each requested code. It is empty if the service doesn't know the code. */
const answer = (lines: Lines, variable: string) =>
  anyone(({ params: { codes = '' } }) => {
    const text = codes.split(',').map((code) => {
      // An unknown code yields an empty pair, so both parts are undefined and nothing stands
      // between the quotation marks.
      const [index, line] = lines[code] ?? []
      return `${variable}${code}="${index && line ? line(index) : ''}";\n`
    })
    return file('text/plain; charset=utf-8', text.join(''))
  })

const seriesNames: Record<Series, string> = {
  CV: 'Corvane',
  OZ: 'Ostrel',
  DK: 'Dunmore',
  HQW: 'Hearthly',
  PQ: 'Pellow',
  QZ: 'Quinsey',
}

/** The value of the last completed trading day. */
function latestValue(portfolio: Product) {
  // Takes the first day before today, which is the latest only if the history starts with the
  // newest. The 14 days must include such a day, as the `!` depends on it.
  const { netValue, growth, date } = navHistory(portfolio, 14).find(({ daysAgo }) => daysAgo > 0)!
  return {
    groupName: portfolio.name,
    groupNetValue: netValue,
    groupNewestNetDate: date,
    groupIncrease: Number(growth.toFixed(4)),
  }
}

/** The two public services for market indices, and the values of the company's portfolios. */
export const area: Area = {
  paths: {
    '/list=:codes': answer(firstService, 'var hq_str_'),
    '/q=:codes': answer(otherService, 'v_'),
  },
  rest: {
    '/wd/index/getGroupSeriesMarketList': () =>
      ok(
        Object.entries(seriesNames).map(([seriesCode, seriesName]) => {
          const groupInfo = portfolios.filter(({ series }) => series === seriesCode).map(latestValue)
          // The first portfolio's date stands for the whole series. Without portfolios the date is
          // undefined and the list empty.
          return { seriesCode, seriesName, groupMaxTradeDate: groupInfo[0]?.groupNewestNetDate, groupInfo }
        }),
      ),
  },
}
