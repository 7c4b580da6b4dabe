import type { Figure } from '@/platform/money'
import { list, record, requestData, text } from './requestData'

const readFolders = list(record({ ID: text, FOLDER_NAME: text, count: text }))
const readFiles = list(record({ FILE_NAME: text, FILE_SERVER_ADDRESS: text, UPLOAD_TIME: text, FILE_SIZE: text }))

/** An empty id asks for the top level. */
export const requestFolderListById = async (params: { FOLDER_ID: string }) =>
  readFolders(await requestData('/wd/dataManager/getFolderListById', params))

export const requestFileListById = async (params: { FOLDER_ID: string }) =>
  readFiles(await requestData('/wd/dataManager/getFileListById', params))

const readFound = record({
  folderList: readFolders,
  fileList: readFiles,
  totalCount: (sent?: Figure) => text(sent ?? 0),
})
export type LibrarySearchReply = ReturnType<typeof readFound>

export const requestSearchFiles = async (params: { keyWord: string }) =>
  readFound(await requestData('/wd/dataManager/searchByKeyWord', params))
