import { act } from '../act'
import { ovlUpload } from './client'
import { NETWORK_BUSYNESS } from './errors'

/** Where the server keeps a picture: the path there, and the address that shows it. */
export type StoredPicture = { url: string; TXPath: string }

const controllers = {
  avatar: 'wdPicUploadController',
  personalStyle: 'wdPicUploadController?operateType=selfPic',
  certificate: 'plannerCredentialsFileUploadController',
}

/** Sends a picture that has been chosen. `onStored` is left out when the advisor has moved on meanwhile. */
export function uploadPicture(
  kind: keyof typeof controllers,
  fileUri: string,
  onStored: (picture: StoredPicture) => void,
) {
  const upload = async () => {
    const { data } = await ovlUpload<{ data?: Partial<StoredPicture> | null }>({
      path: `/fundmobile/mobile/${controllers[kind]}`,
      files: [{ name: 'file', fileUri, fileName: 'file.jpg', type: 'image/jpg' }],
    })
    const { url, TXPath } = data ?? {}
    const address = url || TXPath
    // The message of an accepted upload would call it a success even without a picture.
    if (!address) throw new Error(NETWORK_BUSYNESS)
    return { url: address, TXPath: TXPath || address }
  }
  act('上传中..', upload, onStored)
}
