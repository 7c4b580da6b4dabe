import { askPermissionForPhotoWithTip } from '@/components/permissions/permissionManager'
import { act } from '@/core/act'
import { NETWORK_BUSYNESS } from '@/core/http/errors'
import { toastError } from '@/core/http/toasts'
import { files } from '@/platform/files'
import { nativeToast } from '@/platform/host'
import { logger } from '@/platform/logger'
import { mediaLibrary } from '@/platform/mediaLibrary'
import { nativeShareLocalImage, type WXScene } from '@/platform/wechat'

/** Downloads or draws a picture, and returns its file on the phone. */
type TakePicture = () => Promise<string>

/** `failed` replaces the error's own message. */
type AlbumNotices = { saved: string; failed?: string }

/**
 * Saves a picture in the phone's album. Nothing is said after a refused permission. `picture` tells several pictures
 * apart.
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

/** Sends a picture to WeChat, which reports the result itself. */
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
    // The system's error message is in English, so it only goes to the log.
    logger('Album', 'not downloaded', error)
    throw new Error(NETWORK_BUSYNESS)
  }
}

/** Albums and WeChat recognise the type of a picture by the end of its name. */
const pictureEnding = (url: string) => /\.(jpe?g|png)$/.exec(url.toLowerCase())?.[1] ?? 'png'
