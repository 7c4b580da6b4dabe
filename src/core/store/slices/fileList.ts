import { entryReducer } from './reducers'

/** A file of the file library. `UPLOAD_TIME` looks like "2030-05-01 09:30:00", and `FILE_SIZE` is ready to be shown. */
export type LibraryFile = { FILE_NAME: string; FILE_SERVER_ADDRESS: string; UPLOAD_TIME: string; FILE_SIZE: string }

export const SET_FILE_LIST = 'SET_FILE_LIST'
export const setFileList = (id: string, fileList: LibraryFile[]) => ({ type: SET_FILE_LIST, id, fileList })
export const fileListReducer = entryReducer(SET_FILE_LIST, ({ id, fileList }: ReturnType<typeof setFileList>) => [
  id,
  fileList,
])
