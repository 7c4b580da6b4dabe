import { useQuery } from '@tanstack/react-query'
import { NETWORK_BUSYNESS } from '../http/errors'
import { QueryKeys } from '../query/queryKeys'
import { type Fields, requestData, text } from './requestData'

/** The shared material. Type "4" is the personal card. */
export type ShareIdRequest = { id: string; type: string }

/** Counts one more share of the material, and names it for the link. Only a card is shared without a name. */
export async function getShareId(request: ShareIdRequest): Promise<{ shareId: string }> {
  const material = [request.type, request.id].map(encodeURIComponent).join('/')
  const data = await requestData<Fields>(`/wd/shopManagerReport/shareReport/${material}`, request)
  const shareId = text(data?.SHARE_ID)
  if (!shareId && request.type !== '4') throw new Error(NETWORK_BUSYNESS)
  return { shareId }
}

export const useQueryShareId = (request: ShareIdRequest) =>
  useQuery({ queryKey: [QueryKeys.ShareReportId, request], queryFn: () => getShareId(request) })
