import { type Navigation, pushToScreen } from '@/core/navigation'

export const DATABASE = 'Database'
export const DATABASE_SEARCH = 'DatabaseSearch'
export const DATABASE_FILE_LIST = 'DatabaseFileList'

export function pushToDatabaseScreen(navigation: Navigation) {
  pushToScreen(navigation, DATABASE)
}

export function pushToDatabaseSearchScreen(navigation: Navigation) {
  pushToScreen(navigation, DATABASE_SEARCH)
}

/** A folder's id and name. */
export type DatabaseFileListParams = { id: string; title: string }

export function pushToDatabaseFileListScreen(navigation: Navigation, params: DatabaseFileListParams) {
  pushToScreen(navigation, DATABASE_FILE_LIST, params)
}
