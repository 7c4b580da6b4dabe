import { valueReducer } from './reducers'

/** A top folder of the file library. `count` is the number of files and folders in it. */
export type LibraryFolder = { ID: string; FOLDER_NAME: string; count: string }

export const SET_FOLDER_LIST = 'SET_FOLDER_LIST'
export const setFolderList = (folderList?: LibraryFolder[] | null) => ({ type: SET_FOLDER_LIST, folderList })
export const folderListReducer = valueReducer(
  SET_FOLDER_LIST,
  (action: ReturnType<typeof setFolderList>) => [...(action.folderList ?? [])],
  [],
)
