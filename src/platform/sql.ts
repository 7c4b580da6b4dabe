export type SqlValue = string | number | null

/** Values are always bound, never written into the statement. */
export type SqlDatabase = {
  /** Runs one statement in a transaction of its own; gives the id of the row it inserted. */
  run(statement: string, values?: SqlValue[]): Promise<{ insertedId: number }>
  select<Row>(statement: string, values?: SqlValue[]): Promise<Row[]>
  close(): Promise<void>
}

/** The engine is large, in a browser above all, and loads with the first database. */
export async function openSqlDatabase(name: string): Promise<SqlDatabase> {
  const { defaultDatabaseDirectory, openDatabaseAsync } = await import('expo-sqlite')
  // Databases lie among the app's documents, not in the folder of its own that the library makes there.
  const documents = String(defaultDatabaseDirectory).replace(/\/SQLite\/?$/, '')
  const database = await openDatabaseAsync(name, {}, documents)
  return {
    async run(statement, values = []) {
      const { lastInsertRowId } = await database.runAsync(statement, values)
      return { insertedId: lastInsertRowId }
    },
    select: (statement, values = []) => database.getAllAsync(statement, values),
    close: () => database.closeAsync(),
  }
}
