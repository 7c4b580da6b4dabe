import { randomUUID } from 'node:crypto'
import { type Area, anyone, type Call, file, refuse, type UploadedFile } from '../area'
import { state } from '../data/state'

const uploads = state(() => new Map<string, UploadedFile>())

function keep({ files: [picture] }: Call) {
  if (!picture?.content.length) return refuse('请选择图片')
  const id = randomUUID()
  uploads.value.set(id, picture)
  const url = `/uploads/${id}`
  // Here the app accepts only the text "1" as a success.
  return { errorCode: '1', status: 'success', message: '上传成功', data: { url, TXPath: url } }
}

/** Pictures that the app uploads. They are kept until a restart. */
export const area: Area = {
  paths: {
    '/fundmobile/mobile/wdPicUploadController': keep,
    '/fundmobile/mobile/plannerCredentialsFileUploadController': keep,
    '/uploads/:id': anyone(({ params }) => {
      const picture = uploads.value.get(params.id ?? '')
      // Other files could contain scripts, which would run with the rights of this origin.
      const isPicture = /^image\/(png|jpe?g|gif|webp)$/.test(picture?.type ?? '')
      return picture ? file(isPicture ? picture.type : 'image/jpeg', picture.content) : refuse('图片不存在')
    }),
  },
}
