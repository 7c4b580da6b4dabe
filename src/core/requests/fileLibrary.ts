import type { LibraryFile } from '../store/slices/fileList'
import type { LibraryFolder } from '../store/slices/folderList'
import { type Reply, readTexts, requestData } from './requestData'

type FolderReply = Reply<keyof LibraryFolder>
type FileReply = Reply<keyof LibraryFile>

const toFolder = (folder: FolderReply): LibraryFolder => readTexts(folder, ['ID', 'FOLDER_NAME', 'count'])
const toFile = (file: FileReply): LibraryFile =>
  readTexts(file, ['FILE_NAME', 'FILE_SERVER_ADDRESS', 'UPLOAD_TIME', 'FILE_SIZE'])

/** An empty id asks for the top level. */
export async function requestFolderListById(params: { FOLDER_ID: string }): Promise<LibraryFolder[]> {
  return ((await requestData<FolderReply[]>('/wd/dataManager/getFolderListById', params)) ?? []).map(toFolder)
}

export async function requestFileListById(params: { FOLDER_ID: string }): Promise<LibraryFile[]> {
  return ((await requestData<FileReply[]>('/wd/dataManager/getFileListById', params)) ?? []).map(toFile)
}

export type LibrarySearchReply = { folderList: LibraryFolder[]; fileList: LibraryFile[]; totalCount: string }

export async function requestSearchFiles(params: { keyWord: string }): Promise<LibrarySearchReply> {
  type Found = Reply<'totalCount'> & { folderList?: FolderReply[] | null; fileList?: FileReply[] | null }
  const found = await requestData<Found>('/wd/dataManager/searchByKeyWord', params)
  return {
    folderList: (found?.folderList ?? []).map(toFolder),
    fileList: (found?.fileList ?? []).map(toFile),
    totalCount: String(found?.totalCount ?? 0),
  }
}
