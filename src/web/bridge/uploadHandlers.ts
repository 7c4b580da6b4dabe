import { getOVLDomainByRedux } from '@/core/http/domains'
import { NETWORK_BUSYNESS } from '@/core/http/errors'
import { post } from '@/core/http/post'
import { nativeToast } from '@/platform/host'
import { uploadBody } from '@/platform/http'
import type { PickOptions } from '@/platform/imagePicker'
import { logger } from '@/platform/logger'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import type { BridgeContext } from './bridgeContext'
import { callInPage } from './bridgeScript'

/** Where the server keeps a picture, in the two forms that its pages know. */
type UploadedPicture = { url?: string; TXPath?: string }
type UploadReply = { errorCode?: unknown; message?: string; data?: UploadedPicture | null }

type Upload = {
  title: string
  options: PickOptions
  query: string
  /** The script that gives the page its answer; null when the reply names no picture. */
  answer: (picture: UploadedPicture) => string | null
}

const AVATAR: Upload = {
  title: '上传头像',
  options: { width: 156, height: 156, cropping: true },
  query: '',
  answer: ({ url }) => (url ? callInPage('window.Orvela.uploadAvatarCallback', url) : null),
}

const PHOTO: Upload = {
  title: '上传图片',
  options: { cropping: false },
  query: '?operateType=selfPic',
  answer: ({ TXPath = '', url = '' }) => (TXPath || url ? callInPage('window.uploadPhotoCallback', TXPath, url) : null),
}

export const handleUploadAvatar = (context: BridgeContext) => offerUpload(context, AVATAR)
export const handleUploadPhoto = (context: BridgeContext) => offerUpload(context, PHOTO)

function offerUpload({ photoActionSheetRef, webViewRef }: BridgeContext, upload: Upload) {
  const deliver = async (path: string) => {
    const answer = await uploadPicture(path, upload)
    if (answer) webViewRef.current?.runScript(answer)
  }
  photoActionSheetRef.current?.show({
    title: upload.title,
    options: upload.options,
    onPhotoSlected: (path) => {
      deliver(path).catch((error) => logger('WebViewBridge', 'picture not uploaded', error))
    },
  })
}

async function uploadPicture(path: string, { query, answer }: Upload): Promise<string | null> {
  showAppLoading({ message: '上传中..' })
  try {
    const { text } = await post({
      url: `${getOVLDomainByRedux()}/fundmobile/mobile/wdPicUploadController${query}`,
      headers: {},
      body: await uploadBody({}, [{ name: 'file', fileUri: path, fileName: 'file.jpg', type: 'image/jpg' }]),
    })
    const { errorCode, message, data }: UploadReply = JSON.parse(text)
    const isAccepted = errorCode === '1'
    const script = isAccepted ? answer(data ?? {}) : null
    // The message of an accepted upload would call it a success even without a picture.
    if (!script) nativeToast((!isAccepted && message) || NETWORK_BUSYNESS)
    return script
  } finally {
    dismissAppLoading()
  }
}
