import { type DateInput, formatTimeWithFormatter } from '@/platform/dates'
import { type Figure, readFigure } from '@/platform/money'
import { ovlRequestCommon } from '../http/client'
import type { FormParams } from '../http/formBody'
import type { PagedRows } from '../query/queryClient'

/** The data of an accepted reply, or null: the query cache would take undefined for an error. */
export async function requestData<Data>(path: string, params?: FormParams): Promise<Data | null> {
  return (await ovlRequestCommon<{ data?: Data | null }>({ path, params })).data ?? null
}

export type Page<Row> = { total: number; rows: Row[] }

/** A page of the server's rows as one of the app's own records; a missing page is an empty one. */
export function toPage<Reply, Row>(page: PagedRows<Reply> | null, toRow: (reply: Reply) => Row): Page<Row> {
  return { total: readFigure(page?.total) ?? 0, rows: (page?.rows ?? []).map(toRow) }
}

/** The named members as numbers, null where there is none. */
export function readFigures<Name extends string>(
  reply: { [name in Name]?: Figure },
  names: readonly Name[],
): Record<Name, number | null> {
  return Object.fromEntries(names.map((name) => [name, readFigure(reply[name])])) as Record<Name, number | null>
}

/** The named members as texts, empty where there is none. */
export function readTexts<Name extends string>(
  reply: { [name in Name]?: Figure },
  names: readonly Name[],
): Record<Name, string> {
  return Object.fromEntries(names.map((name) => [name, String(reply[name] ?? '')])) as Record<Name, string>
}

/** A server's time in the given pattern; nothing where there is none. */
export const showTime = (time: DateInput, pattern: string) => (time ? formatTimeWithFormatter(time, pattern) : '')
