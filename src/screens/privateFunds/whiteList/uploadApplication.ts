import { isAccepted } from '@/core/http/client'
import { getOVLDomainByRedux } from '@/core/http/domains'
import { post } from '@/core/http/post'
import { parseReply, toRequestError } from '@/core/http/serverReply'
import { uploadBody } from '@/platform/http'

/**
 * Sends the photo of the form that was filled in. A photo takes as long as the network needs, so there is no time limit.
 */
export async function uploadApplication(fileUri: string): Promise<void> {
  const { status, text } = await post({
    url: `${getOVLDomainByRedux()}/fundmobile/mobile/wdSimuWhiteListTestUploadApply`,
    headers: {},
    body: await uploadBody({}, [{ name: 'file', fileUri, fileName: 'file.jpg', type: 'image/jpg' }]),
  })
  const reply = parseReply(text)
  // This server needn't say more than that it has the photo.
  const verdict = reply?.errorCode ?? reply?.status ?? reply?.RETURN ?? null
  const isRefusal = verdict !== null && !isAccepted(reply)
  if (status < 200 || status > 299 || isRefusal) throw toRequestError(reply)
}
