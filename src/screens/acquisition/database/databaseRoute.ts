import { pushTo } from '@/core/navigation'

export const DATABASE = 'Database'
export const DATABASE_SEARCH = 'DatabaseSearch'
export const DATABASE_FILE_LIST = 'DatabaseFileList'
export const pushToDatabaseScreen = pushTo(DATABASE)
export const pushToDatabaseSearchScreen = pushTo(DATABASE_SEARCH)

/** A folder's id and name. */
export type DatabaseFileListParams = { id: string; title: string }

export const pushToDatabaseFileListScreen = pushTo<DatabaseFileListParams>(DATABASE_FILE_LIST)
