import { ovlUpload } from './client'
import { NETWORK_BUSYNESS } from './errors'

/** Where the server keeps a picture: the path there, and the address that shows it. */
export type StoredPicture = { url: string; TXPath: string }

const controllers = {
  avatar: 'wdPicUploadController',
  personalStyle: 'wdPicUploadController?operateType=selfPic',
  certificate: 'plannerCredentialsFileUploadController',
}

export async function uploadPicture(kind: keyof typeof controllers, fileUri: string): Promise<StoredPicture> {
  const { data } = await ovlUpload<{ data?: Partial<StoredPicture> | null }>({
    path: `/fundmobile/mobile/${controllers[kind]}`,
    files: [{ name: 'file', fileUri, fileName: 'file.jpg', type: 'image/jpg' }],
  })
  const { url, TXPath } = data ?? {}
  // The message of an accepted upload would call it a success even without a picture.
  if (!url) throw new Error(NETWORK_BUSYNESS)
  return { url, TXPath: TXPath || url }
}
