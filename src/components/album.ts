import { files } from '@/platform/files'
import { mediaLibrary } from '@/platform/mediaLibrary'
import { withAppLoading } from '@/platform/overlay'
import { nativeShareLocalImage, type WXScene } from '@/platform/wechat'
import { askPermissionForPhotoWithTip } from './permissions/permissionManager'

/**
 * Puts a picture file of the phone into its album. Settles only where saving is allowed: who has just refused needn't be
 * told that nothing was saved.
 */
export const saveImageFileToAlbum = ({ imagePath }: { imagePath: string }) => saveWhenAllowed(async () => imagePath)

/** The same for a picture on a server. */
export const downloadImageToAlbum = ({ imageUrl }: { imageUrl: string }) =>
  saveWhenAllowed(() => downloadImage(imageUrl))

/** Sends a picture on a server to WeChat. */
export async function downloadImageAndShare({ imageUrl, wxScene }: { imageUrl: string; wxScene: WXScene }) {
  const file = await withAppLoading('加载中..', () => downloadImage(imageUrl))
  await nativeShareLocalImage({ imageUrl: file, scene: wxScene })
}

function saveWhenAllowed(makeFile: () => Promise<string>): Promise<void> {
  return new Promise((resolve, reject) => {
    const save = () => withAppLoading('保存中..', async () => mediaLibrary.save(await makeFile())).then(resolve, reject)
    askPermissionForPhotoWithTip({ onGranted: () => void save() }).catch(reject)
  })
}

const downloadImage = (url: string) => files.download(url, `picture.${pictureEnding(url)}`)

/** Albums and WeChat tell a picture's kind by its name. */
export const pictureEnding = (url: string) => /\.(jpe?g|png)$/.exec(url.toLowerCase())?.[1] ?? 'png'
