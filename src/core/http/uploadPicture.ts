import { act } from '../act'
import { screenInFront } from '../appNavigation'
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

/** The pictures that are going up, by the screen on which they were chosen. */
const uploads = new Map<string, Promise<void>>()

/** Ends with the last picture that was chosen on the screen in front; undefined when none is going up. */
export const pictureOnItsWay = () => uploads.get(screenInFront())

/** Sends a picture that has been chosen. The form or page that wanted it is told, even if it is covered by then. */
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
    // The message of an accepted upload would call it a success even without a picture.
    if (!address) throw new Error(NETWORK_BUSYNESS)
    onStored({ url: address, TXPath: TXPath || address })
  }
  act('上传中..', fileUri, () => {
    // Of two for the same place, the one chosen last stays.
    const stored = inTurn(`pictures of ${screen}`, upload)
    uploads.set(screen, stored)
    const end = () => uploads.get(screen) === stored && uploads.delete(screen)
    stored.then(end, end)
    return stored
  })
}
