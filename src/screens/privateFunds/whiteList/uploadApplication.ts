import { isAccepted } from '@/core/http/client'
import { getOVLDomainByRedux } from '@/core/http/domains'
import { post } from '@/core/http/post'
import { parseReply, toRequestError } from '@/core/http/serverReply'
import { uploadBody } from '@/platform/http'

/** Sends the photo of the filled-in form. There is no time limit, as a photo may take long on a slow network. */
export async function uploadApplication(fileUri: string): Promise<void> {
  const { status, text } = await post({
    url: `${getOVLDomainByRedux()}/fundmobile/mobile/wdSimuWhiteListTestUploadApply`,
    headers: {},
    body: await uploadBody({}, [{ name: 'file', fileUri, fileName: 'file.jpg', type: 'image/jpg' }]),
  })
  const reply = parseReply(text)
  // A reply without a verdict means that the photo has arrived.
  const verdict = reply?.errorCode ?? reply?.status ?? reply?.RETURN ?? null
  const isRefusal = verdict !== null && !isAccepted(reply)
  if (status < 200 || status > 299 || isRefusal) throw toRequestError(reply)
}
