import { logger } from '@/platform/logger'
import { openSqlDatabase, type SqlDatabase, type SqlValue } from '@/platform/sql'
import { getUser } from './session/user'
import type { AssistantMessage } from './store/slices/assistantMessages'

/** The table with the assistant's messages on this device. Each row belongs to the advisor who was signed in. */
const TABLE = 'smartassistant8'
const PAGE_SIZE = 10

/** The history, perhaps still opening. Reading and writing wait for it. */
let database: Promise<SqlDatabase> | null = null

export function initDB(): Promise<boolean> {
  const opening = openHistory()
  database = opening
  return succeeds(() => opening)
}

async function openHistory(): Promise<SqlDatabase> {
  const history = await openSqlDatabase('zezare.da')
  await history.run(
    `CREATE TABLE IF NOT EXISTS ${TABLE}
      (id INTEGER PRIMARY KEY AUTOINCREMENT, time BIGINT(20), type CHAR(20), userId CHAR(50), data TEXT)`,
  )
  return history
}

export async function closeDB(): Promise<void> {
  const opened = database
  database = null
  await succeeds(async () => (await opened)?.close())
}

/** The row ids of new messages. A message is in the store before it has a row, and can't be changed there. */
const rowIds = new WeakMap<AssistantMessage, number>()

/** The message's row id, from which the history is read on; null until the message is stored. */
export function historyIdOf(message: AssistantMessage): number | null {
  return message.id ?? rowIds.get(message) ?? null
}

export async function insertDataToTable(message: AssistantMessage): Promise<boolean> {
  const { userId } = await getUser()
  return succeeds(async () => {
    const { insertedId } = await (await opened()).run(
      `INSERT INTO ${TABLE} (time, type, userId, data) VALUES (?, ?, ?, ?)`,
      [message.time, message.type, userId, JSON.stringify(message.data)],
    )
    rowIds.set(message, insertedId)
  })
}

type Row = { id: number; time: number; type: string; userId: string; data: string }

/** The advisor's ten messages before the given one, newest first; null when they can't be read. */
export async function loadHistoryFormTable(beforeId?: number | null): Promise<AssistantMessage[] | null> {
  const { userId } = await getUser()
  try {
    const rows = await (await opened()).select<Row>(
      `SELECT * FROM ${TABLE} WHERE userId = ? AND id < ? ORDER BY id DESC LIMIT ${PAGE_SIZE}`,
      [userId, beforeId || Number.MAX_SAFE_INTEGER],
    )
    return rows.flatMap(readMessage)
  } catch (error) {
    logger('AssistantHistory', 'not read', error)
    return null
  }
}

/** Skips a damaged row, so that the others still show. */
function readMessage(row: Row): AssistantMessage[] {
  try {
    const data = JSON.parse(row.data)
    if (data && typeof data === 'object') return [{ ...row, data, history: true }]
  } catch (error) {
    logger('AssistantHistory', 'row not read', error)
  }
  return []
}

export function updateTableData(id: number, column: 'time' | 'type' | 'userId' | 'data', value: SqlValue) {
  return succeeds(async () => (await opened()).run(`UPDATE ${TABLE} SET ${column} = ? WHERE id = ?`, [value, id]))
}

async function opened(): Promise<SqlDatabase> {
  if (!database) throw new Error('The history is closed')
  return database
}

async function succeeds(work: () => Promise<unknown>): Promise<boolean> {
  try {
    await work()
    return true
  } catch (error) {
    logger('AssistantHistory', 'failed', error)
    return false
  }
}
