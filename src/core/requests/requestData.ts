import { type DateInput, formatTimeWithFormatter } from '@/platform/dates'
import { type Figure, readFigure } from '@/platform/money'
import { ovlRequestCommon } from '../http/client'
import { NETWORK_BUSYNESS } from '../http/errors'
import type { FormParams } from '../http/formBody'
import type { PagedRows } from '../query/queryClient'

/** The data of an accepted reply, or null: the query cache would take undefined for an error. */
export async function requestData<Data>(path: string, params?: FormParams): Promise<Data | null> {
  return (await ovlRequestCommon<{ data?: Data | null }>({ path, params })).data ?? null
}

/** The same for what a screen can't do without: an accepted reply without data counts as a failure. */
export async function requestRecord<Data>(path: string, params?: FormParams): Promise<Data> {
  const data = await requestData<Data>(path, params)
  if (!data) throw new Error(NETWORK_BUSYNESS)
  return data
}

/** Members that may hold a text or a number, or be left out. */
export type Reply<Name extends string> = { [name in Name]?: Figure }

/** What becomes of them: texts are empty and figures null where the server says nothing. */
export type Texts<Name extends string> = Record<Name, string>
export type Figures<Name extends string> = Record<Name, number | null>

export type Page<Row> = { total: number; rows: Row[] }

/** A page of the server's rows as one of the app's own records; a missing page is an empty one. */
export function toPage<Sent, Row>(page: PagedRows<Sent> | null, toRow: (sent: Sent) => Row): Page<Row> {
  return { total: readFigure(page?.total) ?? 0, rows: (page?.rows ?? []).map(toRow) }
}

export function readFigures<Name extends string>(reply: Reply<Name>, names: readonly Name[]): Figures<Name> {
  return Object.fromEntries(names.map((name) => [name, readFigure(reply[name])])) as Figures<Name>
}

export function readTexts<Name extends string>(reply: Reply<Name>, names: readonly Name[]): Texts<Name> {
  return Object.fromEntries(names.map((name) => [name, String(reply[name] ?? '')])) as Texts<Name>
}

/** A server's time in the given pattern; nothing where there is none. */
export const showTime = (time: DateInput, pattern: string) => (time ? formatTimeWithFormatter(time, pattern) : '')
