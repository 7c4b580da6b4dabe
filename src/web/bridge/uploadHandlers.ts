/*
 * Lets the user choose a picture for the page, uploads it and hands the result to a callback in
 * the page. The handlers themselves only open the action sheet; the rest runs after a choice, and
 * the answer is dropped if the screen has gone by then.
 */
import { uploadPicture } from '@/core/http/uploadPicture'
import type { BridgeContext } from './bridgeContext'
import { callInPage } from './bridgeScript'

export function handleUploadAvatar({ photoActionSheetRef, webViewRef, isStillThere }: BridgeContext) {
  photoActionSheetRef.current?.show({
    title: '上传头像',
    options: { width: 156, height: 156, cropping: true },
    onPhotoSlected: (path) =>
      uploadPicture('avatar', path, async (upload) => {
        // A failed upload throws here, so the page's callback isn't called.
        const { url } = await upload
        if (isStillThere()) webViewRef.current?.runScript(callInPage('window.Orvela.uploadAvatarCallback', url))
      }),
  })
}

export function handleUploadPhoto({ photoActionSheetRef, webViewRef, isStillThere }: BridgeContext) {
  photoActionSheetRef.current?.show({
    title: '上传图片',
    options: { cropping: false },
    onPhotoSlected: (path) =>
      uploadPicture('personalStyle', path, async (upload) => {
        // The page's callback takes its arguments by position: TXPath first, then the address.
        const { TXPath, url } = await upload
        if (isStillThere()) webViewRef.current?.runScript(callInPage('window.uploadPhotoCallback', TXPath, url))
      }),
  })
}
