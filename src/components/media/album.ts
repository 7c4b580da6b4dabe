import { askPermissionForPhotoWithTip } from '@/components/permissions/permissionManager'
import { act } from '@/core/act'
import { NETWORK_BUSYNESS } from '@/core/http/errors'
import { toastError } from '@/core/http/toasts'
import { files } from '@/platform/files'
import { nativeToast } from '@/platform/host'
import { logger } from '@/platform/logger'
import { mediaLibrary } from '@/platform/mediaLibrary'
import { nativeShareLocalImage, type WXScene } from '@/platform/wechat'

/** Fetches or draws a picture, and gives its file on the phone. */
type TakePicture = () => Promise<string>

/** `failed` stands in place of the error's own sentence. */
type AlbumNotices = { saved: string; failed?: string }

/**
 * Puts a picture into the phone's album. Who refuses the permission isn't told that nothing was saved. `picture` says
 * which of several it is.
 */
export function saveImageFileToAlbum(take: TakePicture, { saved, failed }: AlbumNotices, picture?: string) {
  const save = async () => {
    await mediaLibrary.save(await take())
    nativeToast(saved)
  }
  const onError = (error: unknown) => (failed ? nativeToast(failed) : toastError(error))
  void askPermissionForPhotoWithTip({ onGranted: () => act('保存中..', picture, save, undefined, { onError }) })
}

/** The same for a picture on a server. */
export function downloadImageToAlbum({ imageUrl, ...notices }: { imageUrl: string } & AlbumNotices) {
  saveImageFileToAlbum(() => downloadImage(imageUrl), notices, imageUrl)
}

/** Sends a picture to WeChat, which says by itself what became of it. */
export function shareImageFile(take: TakePicture, scene: WXScene, picture?: string) {
  const share = (imageUrl: string) => {
    nativeShareLocalImage({ imageUrl, scene }).catch((error) => logger('Album', 'not shared', error))
  }
  act('加载中..', { picture, scene }, take, share)
}

/** The same for a picture on a server. */
export function downloadImageAndShare({ imageUrl, wxScene }: { imageUrl: string; wxScene: WXScene }) {
  shareImageFile(() => downloadImage(imageUrl), wxScene, imageUrl)
}

async function downloadImage(url: string) {
  try {
    return await files.download(url, `picture.${pictureEnding(url)}`)
  } catch (error) {
    // The system says why in English.
    logger('Album', 'not downloaded', error)
    throw new Error(NETWORK_BUSYNESS)
  }
}

/** Albums and WeChat tell a picture's kind by its name. */
const pictureEnding = (url: string) => /\.(jpe?g|png)$/.exec(url.toLowerCase())?.[1] ?? 'png'
