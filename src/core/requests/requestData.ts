import { type DateInput, formatTimeWithFormatter } from '@/platform/dates'
import { type Figure, readFigure } from '@/platform/money'
import { ovlRequestCommon } from '../http/client'
import { NETWORK_BUSYNESS } from '../http/errors'
import type { FormParams } from '../http/formBody'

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

/** Reads one member of a reply. */
// biome-ignore lint/suspicious/noExplicitAny: each reader says what it expects
type Reader = (sent: any) => unknown

/**
 * Reads a reply into one of the app's own records. The members say all there is to know of it, each with a comment of
 * its own where the name doesn't tell:
 *
 *     const readStage = record({ fundCycle: text, ratio: figure })
 *     export type StagePerformanceItem = ReturnType<typeof readStage>
 *
 * Readers can be nested: `{ fund: record({ … }), days: list(readDay) }`. A missing record reads like an empty one.
 */
export function record<Members extends Record<string, Reader>>(members: Members) {
  const readers = Object.entries(members)
  return (reply?: object | null) =>
    Object.fromEntries(readers.map(([name, read]) => [name, read(reply?.[name as never])])) as {
      [Name in keyof Members]: ReturnType<Members[Name]>
    }
}

/** Empty where the server says nothing. */
export const text = (sent?: Figure) => String(sent ?? '')
/** Null where the server says nothing, or no number. */
export const figure = (sent?: Figure) => readFigure(sent)
/** For what is counted: 0 where the server says nothing. */
export const count = (sent?: Figure) => readFigure(sent) ?? 0
/** True for 1, be it a number or a text. */
export const flag = (sent?: Figure) => readFigure(sent) === 1
/** Left as the server writes it, where a number and a text mean different things. */
export const asSent = (sent?: Figure) => sent ?? null
/** Null where the server sends no record, which `record` alone would read as an empty one. */
export const optional =
  <Sent, Read>(read: (sent: Sent) => Read) =>
  (sent?: Sent | null) =>
    sent ? read(sent) : null
/** Without rows where the server sends none. */
export const list =
  <Row>(readRow: (row: never) => Row) =>
  (rows?: unknown[] | null) =>
    (rows ?? []).map((row) => readRow(row as never))
/** A page of a longer list; a missing one is empty. */
export const paged = <Row>(readRow: (row: never) => Row) => record({ total: count, rows: list(readRow) })

/** A reply whose members the app calls by names of its own. */
export type Fields = { [name: string]: Figure }

/** A reply that is handed on as it came: its members hold a text or a number, or are left out. */
export type Reply<Name extends string> = { [name in Name]?: Figure }

export type Page<Row> = { total: number; rows: Row[] }

/** A server's time in the given pattern; nothing where there is none. */
export const showTime = (time: DateInput, pattern: string) => (time ? formatTimeWithFormatter(time, pattern) : '')
