/*
 * Serves a fixed set of folders, one level deep, with the files in them. Folder rows carry the id
 * by which their files are requested, and the search looks through the names of both. File rows
 * link to the document route with the name URL-encoded, while size and upload time are drawn from
 * dice.
 */
import { type Area, ok } from '../area'
import { moment } from '../data/days'
import { dice } from '../data/random'

/**
 * Ids follow the position, starting at 501, so a folder inserted in the middle shifts the ids
 * after it.
 */
const folders = [
  {
    name: '产品资料',
    files: ['优选配置混合产品手册.pdf', '稳益纯债产品手册.pdf', '投顾组合月报.xlsx', '私募产品说明.pdf'],
  },
  { name: '合规文件', files: ['理财师展业规范.pdf', '宣传材料使用须知.pdf'] },
  { name: '培训课件', files: ['资产配置基础课.pdf', '与好友沟通的三个场景.pdf', '定投计划跟踪表.xlsx'] },
  { name: '市场活动', files: [] },
].map((folder, index) => ({ ...folder, id: 501 + index }))

const showFolder = ({ id, name, files }: (typeof folders)[number]) => ({
  ID: id,
  FOLDER_NAME: name,
  count: files.length,
})

function showFile(name: string) {
  // The key is the file name alone, so the folder list and the search use the same one.
  const chance = dice(`file ${name}`)
  return {
    FILE_NAME: name,
    FILE_SERVER_ADDRESS: `/documents/${encodeURIComponent(name)}`,
    UPLOAD_TIME: moment(chance.int(5, 300), '14:20:00'),
    FILE_SIZE: `${chance.int(120, 980)}KB`,
  }
}

/** The company's document library with its folders and files. */
export const area: Area = {
  rest: {
    /** Without an id, the folders. They contain no other folders. */
    '/wd/dataManager/getFolderListById': ({ params }) => ok(params.FOLDER_ID ? [] : folders.map(showFolder)),
    '/wd/dataManager/getFileListById': ({ params }) =>
      ok(folders.find(({ id }) => String(id) === params.FOLDER_ID)?.files.map(showFile) ?? []),
    '/wd/dataManager/searchByKeyWord': ({ params: { keyWord = '' } }) => {
      // Matching folders don't bring their files along. "产品" finds one folder and three files by
      // name, so totalCount is 4.
      const folderList = folders.filter(({ name }) => name.includes(keyWord)).map(showFolder)
      const files = folders.flatMap((folder) => folder.files).filter((name) => name.includes(keyWord))
      return ok({ folderList, fileList: files.map(showFile), totalCount: folderList.length + files.length })
    },
  },
}
