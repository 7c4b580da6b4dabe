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

/** The uploads that are still running, by the key of the screen on which the picture was chosen. */
const uploads = new Map<string, Promise<void>>()

/** Resolves when the last picture chosen on the screen in front is uploaded; undefined when no upload is running. */
export const pictureOnItsWay = () => uploads.get(screenInFront())

/** Uploads a chosen picture. `onStored` is called even if another screen covers the form by then. */
export function uploadPicture(
  kind: keyof typeof controllers,
  fileUri: string,
  onStored: (picture: StoredPicture) => void,
) {
  const screen = screenInFront()
  const upload = async () => {
    const files = [{ name: 'file', fileUri, fileName: 'file.jpg', type: 'image/jpg' }]
    const { data } = await ovlUpload<{ data?: Partial<StoredPicture> | null }>({
      path: `/fundmobile/mobile/${controllers[kind]}`,
      files,
    })
    const { url, TXPath } = data ?? {}
    const address = url || TXPath
    // The reply's own message isn't shown, since it may say that the upload succeeded.
    if (!address) throw new Error(NETWORK_BUSYNESS)
    onStored({ url: address, TXPath: TXPath || address })
  }
  act('上传中..', fileUri, () => {
    // One after the other, so that the picture chosen last stays if two were chosen for the same place.
    const stored = inTurn(`pictures of ${screen}`, upload)
    uploads.set(screen, stored)
    const end = () => uploads.get(screen) === stored && uploads.delete(screen)
    stored.then(end, end)
    return stored
  })
}
