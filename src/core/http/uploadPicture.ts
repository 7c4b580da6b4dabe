import { act } from '../act'
import { inTurn } from '../inTurn'
import { ovlUpload } from './client'
import { NETWORK_BUSYNESS } from './errors'

/** Where the server keeps a picture: the path there, and the address that shows it. */
export type StoredPicture = { url: string; TXPath: string }

const controllers = {
  avatar: 'wdPicUploadController',
  personalStyle: 'wdPicUploadController?operateType=selfPic',
  certificate: 'plannerCredentialsFileUploadController',
}

const send = inTurn()

/** Sends a picture that has been chosen. The form or page that wanted it is told, even if it is covered by then. */
export function uploadPicture(
  kind: keyof typeof controllers,
  fileUri: string,
  onStored: (picture: StoredPicture) => void,
) {
  const upload = async () => {
    const request = {
      path: `/fundmobile/mobile/${controllers[kind]}`,
      files: [{ name: 'file', fileUri, fileName: 'file.jpg', type: 'image/jpg' }],
    }
    // Of two for the same place, the one chosen last stays.
    const { data } = await send(() => ovlUpload<{ data?: Partial<StoredPicture> | null }>(request))
    const { url, TXPath } = data ?? {}
    const address = url || TXPath
    // The message of an accepted upload would call it a success even without a picture.
    if (!address) throw new Error(NETWORK_BUSYNESS)
    onStored({ url: address, TXPath: TXPath || address })
  }
  act('上传中..', upload, undefined, { about: fileUri })
}
