import { httpGet } from '@/platform/http'
import { settings } from '@/platform/settings'
import { figure, list, record, requestRecord, text } from './requestData'

/** The quote service's codes of the indices that the app shows. */
export const SinaJsType = {
  ShangZheng: 's_sh000001',
  ShenZheng: 's_sz399001',
  ChuangYe: 's_sz399006',
  HuShen: 's_sh000300',
  HengSeng: 'rt_hkHSI',
  DQS: 'gb_dji',
} as const

/** An index to ask for, and where its figures stand among the fields of the reply. */
export type IndexQuoteSpec = { type: string; name: string; pointIndex: number; priceIndex: number; ratioIndex: number }

/** Level, change in points and change in per cent as the service writes them; empty where it says nothing. */
export type IndexQuote = { name: string; point: string; price: string; ratio: string }

const spec = (type: string, name: string, pointIndex: number, priceIndex: number, ratioIndex: number) => ({
  type,
  name,
  pointIndex,
  priceIndex,
  ratioIndex,
})

export const MARKET_INDEX_LIST: readonly IndexQuoteSpec[] = [
  spec(SinaJsType.ShangZheng, '上证指数', 1, 2, 3),
  spec(SinaJsType.ShenZheng, '深证成指', 1, 2, 3),
  spec(SinaJsType.ChuangYe, '创业板指', 1, 2, 3),
  spec(SinaJsType.HuShen, '沪深300', 1, 2, 3),
  spec(SinaJsType.HengSeng, '恒生指数', 6, 7, 8),
  spec(SinaJsType.DQS, '道琼斯', 1, 4, 2),
]

const FALLBACK_INDEX_LIST: readonly IndexQuoteSpec[] = [
  spec('s_sh000300', '沪深300', 3, 4, 5),
  spec('s_sz399001', '深证成指', 3, 4, 5),
  spec('s_sz399006', '创业板指', 3, 4, 5),
  spec('r_hkHSI', '恒生指数', 3, 31, 32),
  spec('s_usDJI', '道琼斯', 3, 4, 5),
  spec('s_usIXIC', '纳斯达克', 3, 4, 5),
]

/** When the first service is down the other answers, with its own six indices. */
export async function requestSinaJsData(specs: readonly IndexQuoteSpec[]): Promise<IndexQuote[]> {
  const text = await askPrimary(specs.map(({ type }) => type)).catch(() => null)
  return text === null ? requestQtJsData() : parseQuotes(text, ',', specs)
}

export async function requestQtJsData(): Promise<IndexQuote[]> {
  const codes = FALLBACK_INDEX_LIST.map(({ type }) => type).join(',')
  return parseQuotes(readReply(await httpGet(`${settings.quotes.fallback}/q=${codes}`)), '~', FALLBACK_INDEX_LIST)
}

/** The time of the latest quote on any of six markets, "YYYY-MM-DD HH:mm:ss", or "--". */
export async function requestSinaJsLatestDate(): Promise<string> {
  try {
    const text = await askPrimary(['sh000001', 'sz399001', 'sz399006', 'sh000300', 'rt_hkHSI', 'gb_dji'])
    const times = linesOf(text).map((line, index) => quoteTime(fieldsOf(line, ','), index))
    return (
      times
        .filter((time) => time.length === 19)
        .sort()
        .at(-1) ?? '--'
    )
  } catch {
    return '--' // nobody waits for this time
  }
}

async function askPrimary(codes: string[]): Promise<string> {
  const headers = { Referer: settings.quotes.primaryReferer }
  return readReply(await httpGet(`${settings.quotes.primary}/list=${codes.join(',')}`, headers))
}

/** A page that says something else than quotes must not be taken for an index without values. */
function readReply({ status, text }: { status: number; text: string }): string {
  if (status !== 200 || !text.includes('=')) throw new Error('No quotes')
  return text
}

/** Lines look like `var hq_str_s_sh000001="上证指数,3301.20,12.34,0.38";` */
const linesOf = (text: string) => text.split('\n').filter((line) => line.trim())

function fieldsOf(line: string, separator: string): string[] {
  const quoted = line.split('=')[1]
  return quoted ? quoted.replace('"', '').replace('"', '').replace(';', '').split(separator) : []
}

function parseQuotes(text: string, separator: string, specs: readonly IndexQuoteSpec[]): IndexQuote[] {
  return linesOf(text).map((line, index) => {
    const fields = fieldsOf(line, separator)
    const asked = specs[index]
    if (!asked) throw new Error('More quotes than were asked for')
    const read = (place: number) => (fields[place] ?? '').trim()
    return {
      name: asked.name,
      point: read(asked.pointIndex),
      price: read(asked.priceIndex),
      ratio: read(asked.ratioIndex),
    }
  })
}

const isDate = (field: string) => /^.{4}[-/]..[-/]..$/.test(field)

/** The first five markets send date and time one after the other, the last in one field. */
function quoteTime(fields: string[], market: number): string {
  if (market === 5) return fields[3] ?? ''
  const place = fields.findIndex(isDate)
  return place < 0 ? '' : `${fields[place]} ${fields[place + 1] ?? ''}`.replaceAll('/', '-')
}

/** A portfolio and its net value. */
const readGroup = record({
  groupName: text,
  groupNewestNetDate: text,
  groupNetValue: figure,
  /** A fraction. */
  groupIncrease: figure,
})
export type GroupInfoItem = ReturnType<typeof readGroup>

const readSeries = record({ seriesCode: text, seriesName: text, groupMaxTradeDate: text, groupInfo: list(readGroup) })
export type GroupSeriesMarket = ReturnType<typeof readSeries>

/** The company's own portfolios by series. */
export const requestIndexData = async () => list(readSeries)(await requestRecord('/wd/index/getGroupSeriesMarketList'))
