import type { LibraryFolder } from '../store/slices/folderList'
import { type Reply, readTexts, requestData } from './requestData'

/** An empty id asks for the top level. */
export async function requestFolderListById(params: { FOLDER_ID: string }): Promise<LibraryFolder[]> {
  const folders = await requestData<Reply<keyof LibraryFolder>[]>('/wd/dataManager/getFolderListById', params)
  return (folders ?? []).map((folder) => readTexts(folder, ['ID', 'FOLDER_NAME', 'count']))
}
