import type { LibraryFolder } from '../store/slices/folderList'
import { requestData } from './requestData'

/** An empty id asks for the top level. */
export const requestFolderListById = async (params: { FOLDER_ID: string }) =>
  (await requestData<LibraryFolder[]>('/wd/dataManager/getFolderListById', params)) ?? []
