import { askPermissionForPhotoWithTip } from '@/components/permissions/permissionManager'
import { files } from '@/platform/files'
import { mediaLibrary } from '@/platform/mediaLibrary'
import { withAppLoading } from '@/platform/overlay'
import { nativeShareLocalImage, type WXScene } from '@/platform/wechat'

/**
 * Puts a picture on a server into the phone's album. Settles only where saving is allowed: who has just refused needn't
 * be told that nothing was saved.
 */
export function downloadImageToAlbum({ imageUrl }: { imageUrl: string }): Promise<void> {
  return new Promise((resolve, reject) => {
    const save = async () => mediaLibrary.save(await downloadImage(imageUrl))
    const onGranted = () => void withAppLoading('保存中..', save).then(resolve, reject)
    askPermissionForPhotoWithTip({ onGranted }).catch(reject)
  })
}

/** Sends a picture on a server to WeChat. */
export async function downloadImageAndShare({ imageUrl, wxScene }: { imageUrl: string; wxScene: WXScene }) {
  const file = await withAppLoading('加载中..', () => downloadImage(imageUrl))
  await nativeShareLocalImage({ imageUrl: file, scene: wxScene })
}

const downloadImage = (url: string) => files.download(url, `picture.${pictureEnding(url)}`)

/** Albums and WeChat tell a picture's kind by its name. */
const pictureEnding = (url: string) => /\.(jpe?g|png)$/.exec(url.toLowerCase())?.[1] ?? 'png'
