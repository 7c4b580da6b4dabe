export type SqlValue = string | number | null

/** Pass values separately, never as part of the statement. */
export type SqlDatabase = {
  /** Runs one statement in its own transaction, and returns the id of the inserted row. */
  run(statement: string, values?: SqlValue[]): Promise<{ insertedId: number }>
  select<Row>(statement: string, values?: SqlValue[]): Promise<Row[]>
  close(): Promise<void>
}

/** The engine is large, above all in browsers, so it is loaded with the first database. */
export async function openSqlDatabase(name: string): Promise<SqlDatabase> {
  const { defaultDatabaseDirectory, openDatabaseAsync } = await import('expo-sqlite')
  // Databases are stored directly in the app's documents folder. The library's default is a folder inside it.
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
