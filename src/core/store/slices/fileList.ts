import { entryReducer } from './reducers'

/** A file of the file library, as the server lists it. */
export type LibraryFile = { FILE_NAME?: string; FILE_SERVER_ADDRESS?: string; [member: string]: unknown }

export const SET_FILE_LIST = 'SET_FILE_LIST'
export const setFileList = (id: string, fileList: LibraryFile[]) => ({ type: SET_FILE_LIST, id, fileList })
export const fileListReducer = entryReducer(SET_FILE_LIST, ({ id, fileList }: ReturnType<typeof setFileList>) => [
  id,
  fileList,
])
