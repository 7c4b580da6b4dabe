import { act } from '../act'
import { screenInFront } from '../appNavigation'
import { inTurn } from '../inTurn'
import { ovlUpload } from './client'
import { NETWORK_BUSYNESS } from './errors'

/** The picture's path on the server, and the address at which it can be shown. */
export type StoredPicture = { url: string; TXPath: string }

const controllers = {
  avatar: 'wdPicUploadController',
  personalStyle: 'wdPicUploadController?operateType=selfPic',
  certificate: 'plannerCredentialsFileUploadController',
}
export type PictureKind = keyof typeof controllers

/**
 * Uploads a chosen picture under the loading box. `use` gets it even if another screen is in front by then. Forms take
 * `useForm` instead.
 */
export function uploadPicture<Result>(
  kind: PictureKind,
  fileUri: string,
  use: (upload: Promise<StoredPicture>) => Promise<Result>,
) {
  // One after the other, so that the picture chosen last stays if two were chosen for the same place.
  const subject = `pictures of ${screenInFront()}`
  act('上传中..', fileUri, () => use(inTurn(subject, () => storePicture(kind, fileUri))))
}

async function storePicture(kind: PictureKind, fileUri: string): Promise<StoredPicture> {
  const { data } = await ovlUpload<{ data?: Partial<StoredPicture> | null }>({
    path: `/fundmobile/mobile/${controllers[kind]}`,
    files: [{ name: 'file', fileUri, fileName: 'file.jpg', type: 'image/jpg' }],
  })
  const { url, TXPath } = data ?? {}
  const address = url || TXPath
  // The reply's own message isn't shown, since it may say that the upload succeeded.
  if (!address) throw new Error(NETWORK_BUSYNESS)
  return { url: address, TXPath: TXPath || address }
}
